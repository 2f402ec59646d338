/** Puts the keyboard into what has just opened. Returns what gives it back. */
export function moveFocus(id: string) {
  const opener = document.activeElement;
  document.getElementById(id)?.focus({ preventScroll: true });
  return () => {
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}
