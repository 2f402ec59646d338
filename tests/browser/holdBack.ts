import type { Page } from '@playwright/test';

/** Keeps such requests from the association until `letThrough` is called; a `*` stands for a part of the path. `isAsked` ends with the first one. */
export async function holdBack(page: Page, method: string, path: string) {
  let letThrough = () => {};
  let tell = () => {};
  const isOver = new Promise<void>((resolve) => (letThrough = resolve));
  const isAsked = new Promise<void>((resolve) => (tell = resolve));
  await page.route(`**${path}`, async (route) => {
    if (route.request().method() === method) {
      tell();
      await isOver;
    }
    await route.fallback();
  });
  return { isAsked, letThrough };
}
