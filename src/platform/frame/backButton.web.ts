import type { History } from './backButton';
import { openLayers } from './openLayers';

export { closeByBackButton as takeBackButton } from './openLayers';

const isInApp = () => (window.history.state as { app?: boolean } | null)?.app === true;

/** One entry of the page's history stands in for all that the app can go back to; the address stays as it is. */
const standIn = () => {
  if (!isInApp()) window.history.pushState({ app: true }, '');
};

/** The browser's back button goes back inside the app, and leaves the page where the app has nothing to go back to. */
export function followBackButton({ canGoBack, goBack }: History) {
  // Back buttons leave out entries that a page adds by itself, so the first tap or key brings it.
  for (const act of ['click', 'keypress']) window.addEventListener(act, standIn, true);

  let isAsked = false;
  window.addEventListener('popstate', () => {
    if (!isInApp()) {
      isAsked = canGoBack() || openLayers.length > 0;
      if (isAsked) window.history.forward(); // the entry stands in for the next way back too
      else window.history.back();
    } else if (isAsked) {
      isAsked = false;
      const closeTop = openLayers.at(-1) ?? goBack; // which may stay open, and is asked again then
      closeTop();
    }
  });
}
