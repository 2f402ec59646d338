/** Ends when what was drawn last is on the screen. */
export const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** What can wait until then, such as a screen's first request. The returned function calls it off. */
export function oncePainted(act: () => void) {
  let isDue = true;
  void painted().then(() => isDue && act());
  return () => {
    isDue = false;
  };
}
