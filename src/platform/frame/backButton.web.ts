import type { History } from './backButton';

/** How to close the open dialogs, the topmost last. The browser's back button closes them before it leaves a screen. */
const openLayers = new Set<() => void>();

export function takeBackButton(close: () => void) {
  openLayers.add(close);
  return () => void openLayers.delete(close);
}

const isInApp = () => (window.history.state as { app?: boolean } | null)?.app === true;

/** Adds one entry to the browser's history, for all that the app can go back to. The address stays the same. */
const standIn = () => {
  if (!isInApp()) window.history.pushState({ app: true }, '');
};

/** The browser's back button goes back inside the app, and leaves the page where the app has nothing to go back to. */
export function followBackButton({ canGoBack, goBack }: History) {
  // Back buttons skip entries that a page adds by itself. So the first tap or key adds it.
  for (const act of ['click', 'keypress']) window.addEventListener(act, standIn, true);

  let isAsked = false;
  window.addEventListener('popstate', () => {
    if (!isInApp()) {
      isAsked = canGoBack() || openLayers.size > 0;
      if (isAsked) window.history.forward(); // for the next way back
      else window.history.back();
    } else if (isAsked) {
      isAsked = false;
      const closeTop = [...openLayers].at(-1) ?? goBack; // a dialog may stay open, and is asked again next time
      closeTop();
    }
  });
}
