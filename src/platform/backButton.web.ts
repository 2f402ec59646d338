import type { History } from './backButton';
import { isInApp, openLayers, standIn } from './openLayers';

export { closeByBackButton as takeBackButton } from './openLayers';

/** The browser's back button goes back inside the app, and leaves the page where the app has nothing to go back to. */
export function followBackButton({ canGoBack, goBack, onChange }: History) {
  const keepWayBack = () => {
    if (canGoBack() || openLayers.length > 0) standIn();
  };
  onChange(keepWayBack);
  window.addEventListener('popstate', () => {
    if (isInApp()) return;
    const closeLayer = openLayers.pop();
    if (closeLayer) closeLayer();
    else if (canGoBack()) goBack();
    else return window.history.back();
    keepWayBack();
  });
}
