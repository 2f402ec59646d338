import type { Locator } from '@playwright/test';

/** A double tap, whose second half falls on whatever has taken the place of the first one's target. Where that took too long, it was none. */
export async function tapTwice(target: Locator) {
  await target.click({ trial: true }); // waits until it takes a tap
  await target.evaluate(async (first) => {
    const { x, y, width, height } = first.getBoundingClientRect();
    const tap = () => document.elementFromPoint(x + width / 2, y + height / 2)?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    const start = performance.now();
    tap();
    const since = () => performance.now() - start;
    while (since() < 150 || first.checkVisibility({ visibilityProperty: true })) await new Promise(requestAnimationFrame);
    if (since() < 250) tap();
  });
}
