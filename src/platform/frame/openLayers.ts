/** How to close the open dialogs, the topmost last. The browser's back button closes them before it leaves a screen. */
export const openLayers: (() => void)[] = [];

export function closeByBackButton(close: () => void) {
  openLayers.push(close);
  return () => {
    const place = openLayers.indexOf(close);
    if (place >= 0) openLayers.splice(place, 1);
  };
}
