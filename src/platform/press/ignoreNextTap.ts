let over = 0;

/** The second half of a double tap must not press what has just opened. */
export function ignoreNextTap() {
  over = performance.now() + 300;
}

export const isIgnored = () => performance.now() < over;
