import { expect, test } from './demo';

test('each mailed link opens its screen by an id alone, and back lies what it belongs to', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  for (const [link, text, behind] of [
    ['posts-details/hallo', /sein erstes Unwetter hinter sich/, 'Neuigkeiten'],
    ['calendar/stammtisch', 'Stammtisch Elbe', 'Veranstaltungen'],
    ['dialogs/bert', 'Bert Özdemir-Lindqvist', 'Private Nachrichten'],
    ['profile-details/bert', /^Bert Özdemir-Lindqvist/, 'Neuigkeiten'],
  ] as const) {
    await page.goto(`/${link}`);
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await expect(page).toHaveURL('/'); // where a reload starts
    await page.getByRole('button', { name: 'Zurück' }).click();
    await expect(page.getByRole('button', { name: 'Menü' })).toBeVisible();
    await expect(page.getByRole('heading', { name: behind, level: 1 })).toBeVisible();
  }
  await page.goto('/requests');
  await page.getByRole('button', { name: /^Luna/ }).click();
  await page.goBack(); // while the request's screen is still on its way
  await expect(page.getByText('Empfangen', { exact: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Neuigkeiten', level: 1 })).toBeVisible();
});

test('a link to what is gone says so once, on the page', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  for (const link of ['posts-details', 'calendar', 'profile-details']) {
    await page.goto(`/${link}/gone`);
    await expect(page.getByText('Dieser Eintrag ist nicht mehr vorhanden.')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
});

test('no address has a hyphen at the end of a line: it would be read as a part of it', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await expect(page.getByText('anna@example.org')).toHaveCSS('hyphens', 'none'); // this browser may have no dictionary to divide words by
  await page.goto('/posts-details/lang');
  await expect(page.getByRole('link', { name: 'beteiligung@example.org' })).toHaveCSS('hyphens', 'none');
  await page.goto('/profile-details/bert');
  await expect(page.getByText('bert@example.org')).toHaveCSS('hyphens', 'none');
});
