/** A dialog closes when Escape is let go: what has answered the key already keeps the rest of it. */
export const takeKeyUp = () =>
  window.addEventListener('keyup', (event) => event.key === 'Escape' && event.stopImmediatePropagation(), { capture: true, once: true });
