import { expect, test } from './demo';

test('the app opens with the logo of its association', async ({ page, demo }) => {
  await demo.rule({ path: '/api/*', silent: true });
  await page.goto('/');
  await expect(page.getByText('Wird geladen...')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Plemora' })).toBeVisible();
});

test('whoever is signed in opens the app on the feed', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await expect(page.getByText('Neuigkeiten').filter({ visible: true })).toBeVisible();
});
