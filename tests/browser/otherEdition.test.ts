import { expect, test } from './demo';

test.use({ folder: 'dist/web-tinrovel' });

test('another edition opens with its own name, logo and language', async ({ page, demo }) => {
  await demo.rule({ path: '/api/*', silent: true });
  await page.goto('/');
  await expect(page.getByText('Loading...')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Tinrovel' })).toBeVisible();
  await expect(page).toHaveTitle('Tinrovel');
});
