let over = 0;

/** The second half of a double tap is meant for what was there at the first one, not for what has just opened. */
export function ignoreNextTap() {
  over = performance.now() + 300;
}

export const isIgnored = () => performance.now() < over;
