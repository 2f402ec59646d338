/** Resolves when the last changes are on the screen. */
export const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** For what can wait until then, such as a screen's first request. The returned function calls it off. */
export function oncePainted(act: () => void) {
  let isDue = true;
  void painted().then(() => isDue && act());
  return () => {
    isDue = false;
  };
}
