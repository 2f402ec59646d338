/** The ways to close what lies over a page, the topmost last. The browser's back button takes them before it leaves a screen. */
export const openLayers: (() => void)[] = [];

export const isInApp = () => (window.history.state as { app?: boolean } | null)?.app === true;

/** One entry of the page's history stands in for all that the app can go back to; the address stays as it is. */
export const standIn = () => {
  if (!isInApp()) window.history.pushState({ app: true }, '');
};

export function closeByBackButton(close: () => void) {
  openLayers.push(close);
  standIn();
  return () => {
    const place = openLayers.indexOf(close);
    if (place >= 0) openLayers.splice(place, 1);
  };
}
