import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import type { Account, DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { openPanel, openTab } from './tabs';

async function openProfile(page: Page, demo: DemoAssociation, account: Account) {
  await demo.signIn(page, account);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).last().click();
}
const save = (page: Page) => openPanel(page).getByRole('button', { name: 'Speichern' }).click();
const answer = (page: Page, name = 'OK') => page.getByRole('button', { name, exact: true }).click();

/** A tall one. */
async function choosePhoto(page: Page) {
  const drawn = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 240, height: 700 });
    canvas.getContext('2d')?.fillRect(0, 0, 200, 200);
    return canvas.toDataURL('image/png').split(',')[1] ?? '';
  });
  await openPanel(page).getByRole('button', { name: 'Foto hinzufügen' }).click();
  const picked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Foto/Video auswählen' }).click();
  await (await picked).setFiles({ name: 'ich.png', mimeType: 'image/png', buffer: Buffer.from(drawn, 'base64') });
}

const sizesOf = (page: Page, body: unknown) =>
  page.evaluate(async ({ fullphoto, photo }) => {
    const pictures = await Promise.all([fullphoto, photo].map(async (address) => createImageBitmap(await (await fetch(address)).blob())));
    return pictures.map(({ width, height }) => [width, height]);
  }, body as { fullphoto: string; photo: string });

/** As browsers do it: each text gives way to an element. */
const translatePage = (page: Page) =>
  page.evaluate(() => {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts) text.replaceWith(Object.assign(document.createElement('font'), { textContent: text.data }));
  });

test('another language keeps what is typed, and says in its own words what is missing', async ({ page, demo }) => {
  await openProfile(page, demo, 'anna');
  await page.getByRole('textbox', { name: 'PLZ' }).fill('10117');
  await page.getByRole('textbox', { name: 'Nachname' }).fill('');
  await save(page);
  await expect(page.getByText('Dieses Feld wird benötigt.')).toBeVisible();
  await translatePage(page);
  await page.getByRole('button', { name: /^Sprache/ }).click();
  await page.getByText('English (English)').click();
  await answer(page);
  await expect(page.getByText('This field is required')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'ZIP CODE' })).toHaveValue('10117');
});

test('basic data wait for a slow file and survive a refusal, and a new address asks once for its confirmation', async ({ page, demo }) => {
  await openProfile(page, demo, 'anna');
  const lastname = page.getByRole('textbox', { name: 'Nachname' });
  await lastname.fill('');
  await save(page);
  await expect(page.getByText('Dieses Feld wird benötigt.')).toBeVisible();
  expect(await demo.requests('/api/v2/profile/basic')).toEqual([]);
  await lastname.fill('Maier');
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('anna@neu.example.org');

  await demo.rule({ path: '/api/v4/upload/aws/document', delay: 700 });
  await demo.rule({ path: '/api/v2/profile/basic', status: 400, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await page.getByRole('button', { name: 'Dokumente zu dir hinzufügen' }).click();
  const picked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Dokument auswählen' }).click();
  await (await picked).setFiles({ name: 'Vita.pdf', mimeType: 'application/pdf', buffer: Buffer.from('Hallo') });
  await save(page);
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await answer(page);
  await save(page);
  await expect(page.getByText('Neuer Wert: "anna@neu.example.org"')).toBeVisible();
  await answer(page);
  await expect(page.getByText('Bestätigung via Mail ausstehend')).toBeVisible();

  const stored = await demo.data<Member>('members').get('anna');
  expect(stored).toMatchObject({ lastname: 'Maier', email: 'anna@example.org', unverifiedFields: [{ field: 'email', shown: true }] });
  expect(stored.attachments?.pdf?.map(({ fileName }) => fileName)).toEqual(['Programm.pdf', 'Vita.pdf']);
  await demo.rule({ path: '/api/v2/profile/me', status: 500, times: 1 });
  const reload = await holdBack(page, 'GET', '/api/v2/profile/me');
  await save(page);
  await expect(page.getByText('Profil aktualisiert')).toBeVisible();
  await answer(page);
  await lastname.click();
  const refusal = page.waitForResponse('**/api/v2/profile/me');
  reload.letThrough();
  await refusal;
  await save(page);
  await expect(page.getByText('Profil aktualisiert')).toBeVisible();
});

test('what was changed on another device shows in the profile, no save undoes it, and a change without an answer can be taken back', async ({ page, demo }) => {
  await openProfile(page, demo, 'anna');
  const place = page.getByRole('textbox', { name: 'Stadt' });
  await expect(place).toBeVisible();
  await page.getByRole('textbox', { name: 'PLZ' }).fill('10117');
  const members = demo.data<Member>('members');
  await demo.data('members').change('anna', { wohnort: 'Kiel', country: null });
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Über' }).click();
  await expect(place).toBeHidden();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).last().click();
  await expect(place).toHaveValue('Kiel');

  await members.change('anna', { wohnort: 'Husum' });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))); // the member comes back to the browser
  await expect(place).toHaveValue('Husum');
  await save(page);
  await expect(page.getByText('Profil aktualisiert')).toBeVisible();
  expect(await members.get('anna')).toMatchObject({ wohnort: 'Husum', postcode: '10117', country: 'Deutschland' });

  await answer(page);
  await place.fill('Kiel');
  await loseAnswer(page, '/api/v2/profile/basic');
  await demo.rule({ path: '/api/v2/profile/me', status: 500, times: 1 });
  await save(page);
  await answer(page);
  await place.fill('Husum');
  await save(page);
  await expect(page.getByText('Profil aktualisiert')).toBeVisible();
  expect((await members.get('anna')).wohnort).toBe('Husum');
});

test('half a position stands there whatever is looked at and saved elsewhere, is saved with its own tab alone, and another one can go', async ({ page, demo }) => {
  await openProfile(page, demo, 'anna');
  await openTab(page, 'Beruf');
  await openPanel(page).getByRole('button', { name: 'Hinzufügen: Weitere Tätigkeit' }).click();
  await openPanel(page).getByRole('textbox', { name: 'Firma' }).last().fill('Baumschule');

  await demo.rule({ path: '/api/v2/userprofile/*', silent: true }); // of no concern to the own profile
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: /^Profil: Anna/ }).click();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).last().click();
  await openTab(page, 'Basis');
  await openPanel(page).getByRole('button', { name: 'Passwort ändern' }).click();
  await page.getByRole('textbox', { name: 'Aktuelles Passwort' }).fill('Demo-1234');
  await answer(page, 'Abbrechen');

  await choosePhoto(page);
  await answer(page, 'Abbrechen');
  await choosePhoto(page);
  await answer(page, 'Fertig');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const [photo, ...others] = await demo.requests('/api/v2/profile/avatar');
  expect(others).toEqual([]);
  expect(await sizesOf(page, photo?.body)).toEqual([[240, 700], [300, 300]]);
  const transparent = expect.stringMatching(/^data:image\/png;/);
  expect(photo?.body).toMatchObject({ fullphoto: transparent, photo: transparent });

  await openTab(page, 'Interessen');
  await openPanel(page).getByRole('button', { name: 'Hinzufügen: Interessen' }).click();
  await openPanel(page).getByRole('textbox', { name: 'Interessen' }).last().fill('Obstbäume');
  await save(page);
  await answer(page);
  const stored = () => demo.data<Member>('members').get('anna');
  expect(await stored()).toMatchObject({ interessen: [{}, {}, { titel: 'Obstbäume' }], beruf: { length: 3 } });

  await openTab(page, 'Beruf');
  await expect(openPanel(page).getByRole('textbox', { name: 'Firma' }).last()).toHaveValue('Baumschule');
  await expect(openPanel(page).getByRole('button', { name: 'Speichern' })).toBeDisabled();
  await openPanel(page).getByRole('textbox', { name: 'Beruf', exact: true }).last().fill('Gärtnermeisterin');
  await save(page);
  await answer(page);
  expect(await stored()).toMatchObject({ interessen: { length: 3 }, beruf: [{}, {}, {}, { name: 'Gärtnermeisterin', company: 'Baumschule' }] });

  await openPanel(page).getByRole('button', { name: 'Hinzufügen: Weitere Tätigkeit' }).click();
  await openPanel(page).getByRole('textbox', { name: 'Beruf', exact: true }).last().fill('Försterin');
  await openPanel(page).getByRole('button', { name: 'Entfernen: Werkstudentin' }).click();
  await answer(page);
  await expect(openPanel(page).getByRole('button', { name: 'Entfernen: Werkstudentin' })).toHaveCount(0);
  await save(page);
  await answer(page);
  expect(await stored()).toMatchObject({ beruf: [{}, { name: 'Gärtnerin' }, { name: 'Gärtnermeisterin' }, { name: 'Försterin' }] });
});

test('a wrong login code can be corrected, a mistaken entry, the only study and one of two equal positions taken back, and interests stay the texts that they were', async ({ page, demo }) => {
  await demo.data<Member>('members').change('cem', { beruf: [{ name: 'Koch' }, { name: 'Kellner' }, { name: 'Kellner' }], additionalBeruf: [] });
  await openProfile(page, demo, 'cem');
  await openTab(page, 'Gruppe');
  const add = async () => {
    await openPanel(page).getByRole('button', { name: 'Hinzufügen: Gruppe' }).click();
    await answer(page, 'Existierenden Eintrag hinzufügen');
  };
  await add();
  await openPanel(page).getByRole('button', { name: 'Entfernen: Gruppe' }).click();
  await add();
  await openPanel(page).getByRole('button', { name: 'Gruppe', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Regionalgruppe Rhein-Ruhr' }).click();
  await answer(page, 'Auswählen');
  const code = openPanel(page).getByRole('textbox', { name: '(optional)' });
  await code.fill('FALSCH');
  await save(page);
  await expect(page.getByText('"Regionalgruppe Rhein-Ruhr"')).toBeVisible();
  await answer(page);
  await expect(code).toHaveValue('FALSCH');
  await code.fill('DEMO');
  await save(page);
  await expect(page.getByText('Dein Profil wurde gespeichert.')).toBeVisible();
  await answer(page);
  await expect(code).toHaveCount(0);

  await openTab(page, 'Ausbildung');
  const degree = openPanel(page).getByRole('combobox');
  await degree.fill('mas');
  await page.getByRole('option', { name: 'Master' }).click();
  await save(page);
  await answer(page);
  const stored = () => demo.data<Member>('members').get('cem');
  expect(await stored()).toMatchObject({ education: [{ abschluss: 'Master' }], zorv: [{}, {}, { _id: 'rhein-ruhr', verified: 1 }] });
  await degree.fill('');
  await save(page);
  await answer(page);
  expect((await stored()).education).toEqual([]);

  await openTab(page, 'Interessen');
  const interest = openPanel(page).getByRole('textbox', { name: 'Interessen' }).last();
  await expect(interest).toHaveValue('Wandern');
  const addInterest = async (text: string) => {
    await openPanel(page).getByRole('button', { name: 'Hinzufügen: Interessen' }).click();
    await interest.fill(text);
    await save(page);
    await answer(page);
  };
  await addInterest('Obstbäume');
  expect((await stored()).interessen).toEqual(['Fotografie', 'Wandern', 'Obstbäume']);
  await interest.fill('');
  await save(page);
  await answer(page);
  await openPanel(page).getByRole('button', { name: 'Entfernen:', exact: true }).click();
  await addInterest('Pilze');
  expect((await stored()).interessen).toEqual(['Fotografie', 'Wandern', 'Pilze']);

  await openTab(page, 'Beruf');
  await openPanel(page).getByRole('button', { name: 'Entfernen: Kellner' }).first().click();
  await answer(page);
  await expect(page.getByText('Dein Profil wurde gespeichert.')).toBeVisible();
  await answer(page);
  await openPanel(page).getByRole('button', { name: 'Hinzufügen: Weitere Tätigkeit' }).click();
  await openPanel(page).getByRole('textbox', { name: 'Beruf', exact: true }).last().fill('Gärtner');
  await save(page);
  await answer(page);
  expect((await stored()).beruf).toMatchObject([{ name: 'Koch' }, { name: 'Kellner' }, { name: 'Gärtner' }]);

  await openPanel(page).getByRole('textbox', { name: 'Beruf', exact: true }).last().fill('Florist');
  await loseAnswer(page, '/api/v4/profile', 'POST');
  const saving = await holdBack(page, 'POST', '/api/v4/profile');
  await save(page);
  await saving.isAsked;
  await demo.rule({ path: '/api/v2/profile/me', status: 500, times: 1 }); // the line is still dead
  saving.letThrough();
  await answer(page);
  expect((await stored()).beruf).toMatchObject([{}, {}, { name: 'Florist' }]);
  await openPanel(page).getByRole('textbox', { name: 'Beruf', exact: true }).last().fill('Gärtner');
  await save(page);
  await answer(page);
  expect((await stored()).beruf).toMatchObject([{ name: 'Koch' }, { name: 'Kellner' }, { name: 'Gärtner' }]);
});

test('a profile that could not be loaded says so until it is there', async ({ page, demo }) => {
  await demo.rule({ path: '/api/v2/profile/me', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' } });
  await demo.signIn(page, 'anna');
  await answer(page);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).click();
  await expect(openPanel(page).getByText('Gerade nicht.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await demo.removeRules(); // it asks again by itself
  await expect(page.getByRole('textbox', { name: 'Nachname' })).toHaveValue('Müller');
});
