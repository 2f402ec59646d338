/** How to close the open dialogs, the topmost last. The browser's back button closes them before it leaves a screen. */
export const openLayers = new Set<() => void>();

export function closeByBackButton(close: () => void) {
  openLayers.add(close);
  return () => void openLayers.delete(close);
}
