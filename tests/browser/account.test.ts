import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

async function openForm(page: Page, way: string | RegExp) {
  await page.goto('/');
  await press(page, 'Registrieren');
  await press(page, way);
}

const acceptTerms = (page: Page) => page.getByRole('checkbox', { name: /^Ich stimme/ }).press(' ');

async function fillForm(page: Page, email: string) {
  const texts = { Vorname: 'Erika', Nachname: "O'Neill", 'E-Mail-Adresse': email, 'E-Mail-Adresse wiederholen': `${email} `, Postleitzahl: '10115', Wohnort: 'Berlin' };
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
  await press(page, 'Passwort generieren');
  await acceptTerms(page);
}

const submit = (page: Page) => page.getByRole('button', { name: 'Registrieren', exact: true }).last();

test('who has an invitation code is in at once, and finds the form again as it was left', async ({ page, demo }) => {
  await openForm(page, /Mit Einladungscode/);
  await fillForm(page, 'erika+app@example.org');
  await field(page, 'Einladungscode').fill('falsch');
  await submit(page).click();
  await expect(page.getByText('Diesen Einladungscode kennen wir nicht.')).toBeVisible();
  await press(page, 'OK');

  await press(page, 'Zurück');
  await press(page, /Mit Einladungscode/);
  await press(page, 'Passwort generieren');
  await acceptTerms(page);
  await demo.rule({ path: '/api/v2/register', delay: 500 });
  await field(page, 'Einladungscode').fill('DEMO');
  await submit(page).dblclick();
  await expect(page.getByText('Vielen Dank für die Registrierung!')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
  expect((await demo.requests('/api/v2/register')).map(({ status }) => status)).toEqual([400, 200]);
  expect((await demo.requests('/api/check-email'))[0]).toMatchObject({ query: { email: 'erika+app@example.org' } });
});

test('who looks for the code in another app finds the form again, though the page has begun anew, and the next one does not', async ({ page }) => {
  await openForm(page, /Mit Einladungscode/);
  await fillForm(page, 'erika@example.org');
  await openForm(page, /Mit Einladungscode/);
  await expect(field(page, 'Nachname')).toHaveValue("O'Neill");
  await expect(field(page, 'Passwort festlegen')).toHaveValue('');

  await page.goto('/');
  await field(page, 'E-Mail-Adresse').fill('bert@example.org');
  await field(page, 'Passwort').fill('Demo-1234');
  await press(page, 'Login');
  await press(page, 'Menü');
  await press(page, 'Ausloggen');
  await press(page, 'Ja');
  await openForm(page, /Mit Einladungscode/);
  await expect(field(page, 'Nachname')).toHaveValue('');
});

test('who has begun as a member goes on as a guest with what he has typed, and the units that guests may choose', async ({ page }) => {
  await openForm(page, /Ohne Einladungscode/);
  await fillForm(page, 'erika@example.org');
  await press(page, 'Mitgliedschaft: Mitgliedschaft');
  for (const unit of ['Regionalgruppe Rhein-Ruhr', 'Junge Planerinnen und Planer']) await page.getByRole('checkbox', { name: unit }).click();
  await press(page, 'Auswählen');
  await press(page, 'Zurück');
  await press(page, 'Registrieren als Gast');
  await expect(field(page, 'Nachname')).toHaveValue("O'Neill");
  await expect(page.getByRole('button', { name: /^Entfernen: / })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Entfernen: Regionalgruppe Rhein-Ruhr' })).toBeVisible();
});

test('who has registered before is led to the sign-in', async ({ page }) => {
  await openForm(page, /Ohne Einladungscode/);
  await field(page, 'E-Mail-Adresse').fill('anna@example.org');
  await field(page, 'Nachname').click();
  await press(page, 'Zum Login');
  await expect(field(page, 'E-Mail-Adresse')).toHaveValue('anna@example.org');
});

test('a guest asks again for units that could not be loaded', async ({ page, demo }) => {
  await page.goto('/');
  await press(page, 'Registrieren');
  await demo.rule({ path: '/api/zorvel-names', status: 500, times: 1 });
  await press(page, 'Registrieren als Gast');
  const check = await holdBack(page, 'GET', '/api/check-email*');
  await fillForm(page, 'gast@example.org');
  await press(page, 'Aktualisieren');
  const units = page.getByRole('button', { name: 'Interessiert an: Interessiert an' });
  await units.press('Enter');
  await page.getByRole('checkbox', { name: 'Regionalgruppe Rhein-Ruhr' }).press(' ');
  await page.getByRole('button', { name: 'Auswählen' }).press('Enter');
  await expect(units).toBeFocused();
  await submit(page).click();
  await expect(page.getByText('Dein Gast-Account ist jetzt aktiv, du kannst dich einloggen.')).toBeVisible();
  const answer = page.waitForResponse('**/api/check-email*');
  check.letThrough(); // by now the address is taken
  await answer;
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expect(field(page, 'E-Mail-Adresse')).toHaveValue('gast@example.org');

  const [sent] = await demo.requests('/api/register');
  expect(sent?.body).toMatchObject({ isGuest: true, zorv: [{ _id: 'rhein-ruhr', zorvelname: 'Regionalgruppe Rhein-Ruhr' }] });
});

test('who is quick waits for the units to choose from; where there are none to be had, the registration goes out without', async ({ page, demo }) => {
  const units = await holdBack(page, 'GET', '/api/zorvel-names*');
  await openForm(page, /Ohne Einladungscode/);
  await fillForm(page, 'erika.@example.org');
  await submit(page).click();
  units.letThrough();
  await expect(page.getByText('Dieses Feld wird benötigt.')).toBeVisible();

  await demo.rule({ path: '/api/zorvel-names', status: 500 });
  await openForm(page, /Ohne Einladungscode/);
  await expect(page.getByRole('button', { name: 'Aktualisieren' })).toBeVisible();
  await press(page, 'Passwort generieren');
  const password = await field(page, 'Passwort festlegen').inputValue();
  await acceptTerms(page);
  await submit(page).click();
  await expect(page.getByText('Vielen Dank für Ihre Registrierung!')).toBeVisible();
  expect((await demo.requests('/api/register')).map(({ body }) => body)).toMatchObject([{ zorv: [] }]);
  await press(page, 'OK');

  // Once the association has let her in, no address is too odd for the sign-in.
  const members = demo.data<Member>('members');
  const erika = (await members.all()).find(({ email }) => email === 'erika.@example.org');
  await members.change(erika?._id ?? '', { active: true });
  await field(page, 'Passwort').fill(password);
  await press(page, 'Login');
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
});

for (const [way, path, done] of [
  [/Mit Einladungscode/, '/api/v2/register', 'Vielen Dank für die Registrierung!'],
  ['Registrieren als Gast', '/api/register', 'Dein Gast-Account ist jetzt aktiv, du kannst dich einloggen.'],
] as const)
  test(`a registration whose answer got lost is done at the second try: ${path}`, async ({ page, demo }) => {
    await demo.rule({ path: '/api/zorvel-names', body: { Boolean: true, Data: [] } });
    await openForm(page, way);
    await fillForm(page, 'erika@example.org');
    if (path === '/api/v2/register') await field(page, 'Einladungscode').fill('DEMO');
    await loseAnswer(page, path);
    await submit(page).click();
    await expect(page.getByText('Bitte Internetverbindung prüfen.')).toBeVisible();
    await press(page, 'OK');
    await submit(page).click();
    await expect(page.getByText(done)).toBeVisible();
    expect(await demo.requests(path)).toHaveLength(1);
  });

test('a forgotten password is replaced by way of a mail; holding the Enter key asks once', async ({ page, demo }) => {
  const pressTwice = async (name: string, path: string) => {
    const request = await holdBack(page, 'POST', path);
    const button = page.getByRole('button', { name, exact: true });
    await button.press('Enter');
    await button.press('Enter');
    request.letThrough();
  };
  await page.goto('/');
  await press(page, 'Login');
  await expect(page.getByText('Bitte Passwort eingeben')).toBeVisible();
  await field(page, 'E-Mail-Adresse').fill('anna@exmple.org');
  await page.getByText('Passwort vergessen?').click();
  await field(page, 'E-Mail-Adresse').last().fill('anna@example.org');
  await pressTwice('Senden', '/api/v4/forgotpass');
  await expect(page.getByText(/wurde ein Link an sie geschickt/)).toBeVisible();
  await press(page, 'OK');
  await expect(field(page, 'E-Mail-Adresse')).toHaveValue('anna@example.org');

  const [mail] = await demo.mails();
  await page.goto(mail?.link ?? '');
  await field(page, 'Neues Passwort').fill('Neu-123');
  await expect(page.getByRole('button', { name: 'Aktualisieren' })).toBeDisabled();
  await field(page, 'Neues Passwort').fill('Neu-12345');
  await pressTwice('Aktualisieren', '/api/v4/checkpasstoken/*');
  await expect(page.getByText('Dein neues Passwort ist gespeichert.')).toBeVisible();
  const sent = async () => (await demo.requests()).filter(({ method, path }) => method === 'POST' && path.startsWith('/api')).map(({ path }) => path);
  await expect.poll(sent).toEqual(['/api/v4/forgotpass', expect.stringContaining('/api/v4/checkpasstoken/'), '/api/login']);
});

test('an account is deleted once, and not while the association refuses', async ({ page, demo }) => {
  await demo.rule({ method: 'DELETE', path: '/api/v2/profile', status: 400, body: { Boolean: false, Status: 'Bitte erst die Leitung abgeben.' }, delay: 300, times: 1 });
  await demo.signIn(page, 'bert');
  await press(page, 'Menü');
  await press(page, 'Über');
  await press(page, 'Account löschen?');
  await page.getByRole('textbox', { name: /^Grund/ }).fill('Umzug');
  await page.getByRole('button', { name: 'Account löschen', exact: true }).dblclick();
  await expect(page.getByText('Bitte erst die Leitung abgeben.')).toBeVisible();
  await press(page, 'OK');

  await press(page, 'Account löschen');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  const sent = (await demo.requests('/api/v2/profile')).filter(({ method }) => method === 'DELETE');
  expect(sent.map(({ status, body }) => [status, body])).toEqual([[400, { feedback: 'Umzug' }], [200, { feedback: 'Umzug' }]]);
});

test('who has deleted his account hears so, though the answer got lost', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await press(page, 'Menü');
  await press(page, 'Über');
  await press(page, 'Account löschen?');
  await loseAnswer(page, '/api/v2/profile');
  await press(page, 'Account löschen');
  await expect(page.getByText('Der Account ist gelöscht.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('HTML of the association shows as a whole, and its links open beside the app', async ({ page, demo }) => {
  const address = `${demo.address}/api/config`;
  const wide = `<table width="900"><tr><td height="500">Kontakt<td align="right"><a href="/demo">fort</a> <a href="${address}">Büro</a></table>`;
  await demo.reset({ settings: { info_section_data: wide } });
  await demo.signIn(page, 'bert');
  await press(page, 'Menü');
  await press(page, 'Über');
  const frame = page.locator('iframe').last();
  const hidden = () => frame.evaluate(({ contentDocument }: HTMLIFrameElement) => {
    const root = contentDocument!.documentElement;
    return [root.scrollWidth - root.clientWidth, root.scrollHeight - root.clientHeight];
  });
  await expect.poll(hidden).toEqual([0, 0]);
  const link = frame.contentFrame().getByRole('link');
  await expect(link).toHaveText('Büro');
  const opened = page.waitForEvent('popup');
  await link.click();
  await expect(await opened).toHaveURL(address);
});
