import type { Page } from '@playwright/test';
import { expect, test } from './demo';

test.use({ folder: 'dist/web-lists' }); // the lists alone, see pages/lists.tsx

const rows = (page: Page) => page.getByTestId('row').allInnerTexts();

test('a search above a long list keeps its focus and its text while answers come, and each answer is read from its top', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Entry 0', { exact: true })).toBeInViewport();
  const list = page.locator('[data-rows]').locator('..');
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, 3000));
    await expect(page.getByText('Entry 90', { exact: true })).toBeInViewport({ timeout: 100 });
  }).toPass();
  await list.evaluate((element) => element.scrollTo(0, 40)); // the field is still in view
  await page.getByRole('searchbox').pressSequentially('499', { delay: 150 });
  await expect(page.getByText('Entry 4990', { exact: true })).toBeInViewport();
  await expect(page.getByRole('searchbox')).toBeFocused();
  await expect(page.getByRole('searchbox')).toHaveValue('499');
  expect(await list.evaluate((element) => element.scrollTop)).toBe(0);
  await page.waitForTimeout(900); // the answers to "4" and "49" are slower
  expect((await rows(page))[0]).toBe('Entry 499');
});
