/*
 * Runs against another build of the app and checks two things: what its crash reports give away,
 * and where the way back leads after a registration. The reports are caught in the browser before
 * they leave it and kept as text, so that the tests can search them.
 */
import { expect, test } from './demo';

// An edition that reports crashes, and opens on the choice between the ways to register.
test.use({ folder: 'dist/web-marovintel' });

test('a crash report names the member signed in, nobody who has left, and no address: that of a mailed link is the key to an account', async ({ page, demo }) => {
  const reports: string[] = [];
  await page.route('https://crash.example.org/**', (route) => {
    // A request without a body counts as an empty report, so the number of reports stays right.
    reports.push(route.request().postData() ?? '');
    // The reports go to another origin, so the browser accepts the answer only with this header.
    return route.fulfill({ headers: { 'access-control-allow-origin': '*' } });
  });
  await demo.rule({ path: '/api/v2/post/like', status: 500 });
  await demo.rule({ path: '/api/v4/checkpasstoken/*', status: 500 });
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Like', exact: true }).first().click();
  await expect.poll(() => reports.join()).toContain('"userId":"anna"');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByText('Ausloggen').click();
  await page.getByRole('button', { name: 'Ja', exact: true }).click();

  // The reports from Anna's session may name her. Only those sent after she has left are searched
  // below, so the list starts anew.
  reports.length = 0;
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByPlaceholder('E-Mail-Adresse').fill('bert@example.org');
  await page.getByPlaceholder('Passwort').fill('falsch');
  await page.getByRole('button', { name: 'Login' }).click();
  // Waits for the report of the failed login before the page is left, so that the next one is
  // surely that of the password form.
  await expect.poll(() => reports.length).toBe(1);
  // The address carries both things that must stay out of the report: the key in its path and the
  // member in its query.
  await page.goto('/change-password/secret-key?email=anna%40example.org');
  await page.getByRole('textbox', { name: 'Neues Passwort' }).fill('Neu-12345');
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect.poll(() => reports.length).toBe(2);
  // Searches both reports at once, that of the login and that of the password form.
  expect(reports.join()).not.toMatch(/secret-key|anna/);
});

test('no way leads back to a form that has been sent', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Registrieren als Gast' }).click();
  const texts = { Vorname: 'Erika', Nachname: 'Neumann', 'E-Mail-Adresse': 'erika@example.org', 'E-Mail-Adresse wiederholen': 'erika@example.org', Postleitzahl: '10115', Wohnort: 'Berlin' };
  // The names are matched exactly, because the label of the e-mail field is also the beginning of
  // the one that repeats it.
  for (const [name, text] of Object.entries(texts)) await page.getByRole('textbox', { name, exact: true }).fill(text);
  await page.getByRole('button', { name: 'Passwort generieren' }).click();
  await page.getByRole('checkbox', { name: /^Ich stimme/ }).press(' ');
  await page.getByRole('button', { name: /^Interessiert an/ }).press('Enter');
  await page.getByRole('checkbox', { name: 'Regionalgruppe Rhein-Ruhr' }).press(' ');
  await page.getByRole('button', { name: 'Auswählen' }).press('Enter');
  await page.getByRole('button', { name: 'Registrieren', exact: true }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // From the login the way back has to skip the sent form and end at the choice between the ways
  // to register.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Registrieren als Gast' })).toBeVisible();
});
