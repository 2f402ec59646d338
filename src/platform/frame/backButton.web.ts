import type { History } from './backButton';
import { isInApp, openLayers, standIn } from './openLayers';

export { closeByBackButton as takeBackButton } from './openLayers';

/** The browser's back button goes back inside the app, and leaves the page where the app has nothing to go back to. */
export function followBackButton({ canGoBack, goBack, onChange }: History) {
  let isAsked = false;
  const hasWayBack = () => canGoBack() || openLayers.length > 0;
  onChange(() => {
    if (hasWayBack()) standIn();
  });
  window.addEventListener('popstate', () => {
    if (!isInApp()) {
      isAsked = hasWayBack();
      // Safari's back button leaves out entries that no tap has led to. So the one that was left is taken again.
      if (isAsked) window.history.forward();
      else window.history.back();
    } else if (isAsked) {
      isAsked = false;
      const closeTop = openLayers.at(-1) ?? goBack; // which may stay open, and is asked again then
      closeTop();
    }
  });
}
