import { expect, test } from './demo';

test('the app opens with the logo of its association', async ({ page, demo }) => {
  await demo.rule({ path: '/api/*', silent: true });
  await page.goto('/');
  await expect(page.getByText('Wird geladen...')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Plemora' })).toBeVisible();
});

test('whoever is signed in opens the app on the feed; each screen names the page, has the focus, and its header before its script', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true, level: 1 });
  await expect(heading('Neuigkeiten')).toBeFocused();
  await expect(page).toHaveTitle('Neuigkeiten – Plemora');

  let deliver = () => {};
  const arrival = new Promise<void>((resolve) => (deliver = resolve));
  await page.route('**/*.js', async (route) => {
    await arrival;
    await route.continue();
  });
  const menu = page.getByRole('button', { name: 'Menü' });
  await menu.click();
  await page.getByRole('button', { name: /^Kontakte/ }).click();
  await expect(heading('Kontakte')).toBeVisible();
  await expect(menu).toBeVisible();
  await expect(page.getByRole('searchbox')).toHaveCount(0);
  deliver();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await expect(heading('Kontakte')).toBeFocused();
  await expect(page).toHaveTitle('Kontakte – Plemora');

  await page.goBack();
  await expect(heading('Neuigkeiten')).toBeFocused();
  await expect(page).toHaveTitle('Neuigkeiten – Plemora');
});
