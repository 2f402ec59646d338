/*
 * Checks the launch of the app and the loading of its screens, whose scripts arrive separately.
 * The tests hold back, empty or measure these scripts on their way to the browser, and watch what
 * the page shows meanwhile.
 */
import { gzipSync } from 'node:zlib';
import { expect, test } from './demo';

test('the app opens with the logo of its association', async ({ page, demo }) => {
  // Without answers from the server the app stays in its loading state, which would otherwise pass
  // too quickly to be seen.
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
    // Scripts requested from here on wait for the same promise. Calling deliver resolves it and
    // lets all of them go, later ones included.
    await arrival;
    await route.continue();
  });
  const menu = page.getByRole('button', { name: 'Menü' });
  await menu.click();
  await page.getByRole('button', { name: /^Kontakte/ }).click();
  await expect(heading('Kontakte')).toBeVisible();
  await expect(menu).toBeVisible();
  // The header is there while the content still lacks its script. This has to be checked before
  // deliver is called.
  await expect(page.getByRole('searchbox')).toHaveCount(0);
  deliver();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await expect(heading('Kontakte')).toBeFocused();
  await expect(page).toHaveTitle('Kontakte – Plemora');

  await page.goBack();
  await expect(heading('Neuigkeiten')).toBeFocused();
  await expect(page).toHaveTitle('Neuigkeiten – Plemora');
});

test('a screen whose script is gone comes with the new version of the page, where stands what was being written', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const text = page.getByRole('textbox');
  const openDocuments = async () => {
    await page.getByRole('button', { name: 'Menü', exact: true }).click();
    await page.getByRole('button', { name: 'Dokumente' }).click();
  };
  await text.fill('Begonnen');
  let isGone = true;
  // An empty script loads without error but brings no screen, as after an update that has removed
  // the old file.
  await page.route('**/DocumentsScreen-*.js', (route) => (isGone ? route.fulfill({ contentType: 'text/javascript', body: '' }) : route.fallback()));
  const newVersion = '<body><script src="/new.js"></script></body>';
  // Only a look at the page from within the app gets the new version, which names another script.
  // The reload that follows is a navigation and gets the real page.
  await page.route(demo.address, (route) => (isGone && !route.request().isNavigationRequest() ? route.fulfill({ body: newVersion }) : route.fallback()));
  // Awaited only after the click, but set up before it, so that a quick reload isn't missed.
  const opened = page.waitForEvent('load');
  await openDocuments();
  await opened;
  isGone = false;
  await expect(text).toHaveValue('Begonnen');
  await openDocuments();
  await expect(page.getByRole('button', { name: 'Satzung & Ordnungen', exact: true })).toBeVisible();
});

test('the first screen needs little script', async ({ page }) => {
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (/\.js$/.test(response.url()) && !response.url().includes('ResponseModal')) scripts.push(response.body()); // that one comes right after
  });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // Each script is compressed on its own, as it would be for the transfer, and the sizes are added
  // up. The limit of 280 KiB equals 286720 bytes.
  const bytes = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
  expect(bytes / 1024).toBeLessThanOrEqual(280);
});
