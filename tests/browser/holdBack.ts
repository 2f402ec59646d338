import type { Page } from '@playwright/test';

/** Keeps such requests from the association until `letThrough` is called. `isAsked` ends with the first one. */
export async function holdBack(page: Page, method: string, path: string) {
  let letThrough = () => {};
  const isOver = new Promise<void>((resolve) => (letThrough = resolve));
  const isAsked = page.waitForRequest((request) => request.method() === method && new URL(request.url()).pathname === path);
  await page.route(`**${path}`, async (route) => {
    if (route.request().method() === method) await isOver;
    await route.fallback();
  });
  return { isAsked, letThrough };
}
