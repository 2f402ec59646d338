/** A dialog closes when Escape is released. Whoever has handled the key press takes its release, too. */
export const takeKeyUp = () =>
  window.addEventListener('keyup', (event) => event.key === 'Escape' && event.stopImmediatePropagation(), { capture: true, once: true });
