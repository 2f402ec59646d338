import type { History } from './backButton';

/**
 * The browser's back button goes back inside the app, and leaves the page where the app has nothing to go back to.
 * One entry of the page's history stands in for all of the app's; the address stays as it is.
 */
export function followBackButton({ canGoBack, goBack, onChange }: History) {
  const isOurs = () => (window.history.state as { app?: boolean } | null)?.app === true;
  const standIn = () => {
    if (canGoBack() && !isOurs()) window.history.pushState({ app: true }, '');
  };
  onChange(standIn);
  window.addEventListener('popstate', () => {
    if (isOurs()) return;
    if (!canGoBack()) return window.history.back();
    goBack();
    standIn();
  });
}
