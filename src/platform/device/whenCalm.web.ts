const pause = 1000;
const mostPatience = 10_000;

let lastActive = -pause;
for (const sign of ['scroll', 'pointerdown']) document.addEventListener(sign, () => (lastActive = performance.now()), { capture: true, passive: true });

/**
 * Runs `act` after so many milliseconds, or later if somebody is scrolling and tapping: the page would stutter. The returned function
 * calls it off.
 */
export function whenCalm(act: () => void, delay: number) {
  const latest = performance.now() + delay + mostPatience;
  const check = () => {
    const now = performance.now();
    const rest = Math.min(lastActive + pause, latest) - now;
    if (rest > 0) timer = setTimeout(check, rest);
    else act();
  };
  let timer = setTimeout(check, delay);
  return () => clearTimeout(timer);
}
