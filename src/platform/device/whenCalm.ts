/** Runs `act` after so many milliseconds. The returned function calls it off. */
export function whenCalm(act: () => void, delay: number) {
  const timer = setTimeout(act, delay);
  return () => clearTimeout(timer);
}
