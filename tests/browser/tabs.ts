import { expect, type Page } from '@playwright/test';

/** What the open tab shows. Those beside it are built already. */
export const openPanel = (page: Page) => page.locator('div:not([inert]) > [role="tabpanel"]');

/** A moment after the tap, keys and taps still reach the tab that was open before. */
export async function openTab(page: Page, name: string) {
  await page.getByRole('tab', { name, exact: true }).click();
  const place = (await page.getByRole('tab').allInnerTexts()).indexOf(name);
  await expect(page.locator('[role="tabpanel"]').nth(place).and(openPanel(page))).toHaveCount(1);
}
