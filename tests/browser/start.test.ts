import { expect, test } from './demo';

test('the app opens with the logo of its association', async ({ page, demo }) => {
  await demo.rule({ path: '/api/*', delay: 60_000 });
  await page.goto('/');
  await expect(page.getByText('Wird geladen...')).toBeVisible();
});
