import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import type { Zorvel } from '../../demo/data/zorvel';
import { expect, test } from './demo';
import { holdBack } from './holdBack';
import { signIn, signOut } from './session';
import { tapTwice } from './tapTwice';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openUnit(page: Page, name: string) {
  await button(page, 'Menü').click();
  await button(page, 'Suche').click();
  await page.getByRole('tab', { name: 'Gruppe' }).click();
  await button(page, new RegExp(`^${name}`)).last().click();
}

async function openPhotos(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Foto hinzufügen').click();
  await button(page, /^Foto auswählen|^Foto\/Video auswählen/).click();
  return chooser;
}

test('who administers a unit changes its texts, photos and members, and nothing typed or picked is lost', async ({ page, demo }) => {
  const berlin = () => demo.data<Zorvel>('zorvel').get('berlin');
  const before = await berlin();
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();

  // Each letter is saved, and the answers come late.
  await demo.rule({ method: 'PATCH', path: '/api/zorvel/berlin', delay: 150 });
  const city = page.getByRole('textbox', { name: 'Stadt' });
  await page.getByRole('textbox', { name: 'PLZ' }).fill('12345');
  await city.fill('');
  await city.pressSequentially('Bernau', { delay: 40 });
  await expect(city).toHaveValue('Bernau');
  await city.press('Tab');
  await expect(page.getByText('Änderungen gespeichert!')).toBeVisible();
  await expect.poll(async () => (await berlin()).geo?.location).toEqual({ ...before.geo?.location, zipCode: '12345', city: 'Bernau' });

  const description = page.getByRole('textbox', { name: 'Info' });
  await description.click();
  await description.press('Control+End');
  await button(page, 'Fett').click();
  await page.keyboard.type(' Immer.');
  await demo.removeRules();

  await demo.rule({ path: '/api/v4/upload/*', delay: 800 });
  await (await openPhotos(page)).setFiles('demo/files/feeds/lake.webp');
  await button(page, 'Speichern').click();
  await expect(button(page, 'Bearbeiten')).toBeVisible();
  await expect.poll(async () => (await berlin()).photo?.length).toBe(4);
  const after = await berlin();
  expect(after.photo?.slice(0, 3)).toEqual(before.photo);
  expect(after.description).toMatch(/ohne Anmeldung\.<strong> Immer\.<\/strong><\/p>$/);

  await button(page, 'Bearbeiten').click();
  await button(page, 'Entfernen: Bild 4').click();
  await (await openPhotos(page)).setFiles('demo/files/feeds/bridge.webp');
  await expect.poll(async () => (await berlin()).photo).toEqual([...(before.photo ?? []), expect.objectContaining({ url: expect.stringMatching(/bridge/) })]);

  await button(page, 'Hinzufügen: Mitglieder').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Bo Li');
  const bo = page.getByRole('checkbox', { name: /^Bo Li/ });
  await demo.rule({ path: '/api/zorvel/berlin/add-member/bo', status: 403, body: { Boolean: false, Status: 'Bo möchte nicht.' }, times: 1 });
  await bo.click();
  await expect(page.getByText('Bo möchte nicht.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(bo).not.toBeChecked();
  await bo.click();
  await expect(bo).toBeChecked();
  await page.getByRole('dialog').getByRole('button', { name: 'Auswählen' }).click();
  await demo.rule({ path: '/api/zorvel/berlin/remove-member/bo', status: 200, body: { Boolean: true, Data: false, Status: 'Bo bleibt.' }, times: 1 });
  await button(page, 'Entfernen: Bo Li').press('Enter');
  await expect(page.getByText('Bo bleibt.')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Entfernen: Bo Li').press('Enter');
  await expect(button(page, 'Entfernen: Bo Li')).toHaveCount(0);
  expect((await demo.data<Member>('members').get('bo')).zorv?.map(({ _id }) => _id)).toEqual(['rhein-ruhr']);
});

test('a double tap takes one member out of a unit, and not the next one, who moves up', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  await tapTwice(button(page, 'Entfernen: Annegret Roth'));
  await button(page, 'Entfernen: Luna').click();
  await expect(button(page, 'Entfernen: Luna')).toHaveCount(0);
  const removals = (await demo.requests()).filter(({ path }) => path.includes('/remove-member/'));
  expect(removals.map(({ path }) => path.split('/').at(-1))).toEqual([expect.stringMatching(/^annegret-roth/), 'luna']);
});

test('what was typed last is stored, also when the page closes before the first answer', async ({ page, demo }) => {
  const berlin = () => demo.data<Zorvel>('zorvel').get('berlin');
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  await demo.rule({ method: 'PATCH', path: '/api/zorvel/berlin', silent: true, times: 1 });
  await page.getByRole('textbox', { name: 'PLZ' }).fill('10827');
  const place = page.getByRole('textbox', { name: 'Treffpunkt' });
  await place.fill('');
  await place.pressSequentially('Gasthaus zur Post');
  await page.goto('about:blank');
  await expect.poll(berlin).toMatchObject({ locationName: 'Gasthaus zur Post', geo: { location: { zipCode: '10827' } } });
});

test('photos and address of others stay, and a photo that is refused is saved with the next try', async ({ page, demo }) => {
  const unit = demo.data<Zorvel>('zorvel');
  const names = async () => (await unit.get('berlin')).photo?.map((each) => (typeof each === 'string' ? each : each.url)?.split('/').pop());
  const before = (await unit.get('berlin')).photo ?? [];
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  await unit.change('berlin', { photo: [...before, `${demo.address}/files/feeds/night.webp`], geo: { location: { city: 'Potsdam' } } });
  await page.getByRole('textbox', { name: 'PLZ' }).fill('12345');
  await expect.poll(async () => (await unit.get('berlin')).geo?.location).toEqual({ city: 'Potsdam', zipCode: '12345' });

  const photos = await openPhotos(page);
  await demo.rule({ method: 'PATCH', path: '/api/zorvel/berlin', status: 500, body: { Boolean: false, Status: 'Gerade nicht.' } });
  await photos.setFiles('demo/files/feeds/lake.webp');
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await demo.removeRules();
  await button(page, 'OK').click();
  await button(page, 'Speichern').click();
  await expect.poll(async () => (await names())?.length).toBe(before.length + 2);
  expect(await names()).toContain('night.webp');

  // One that is removed while its own save is on its way goes after it.
  await button(page, 'Bearbeiten').click();
  const save = await holdBack(page, 'PATCH', '/api/zorvel/berlin');
  await (await openPhotos(page)).setFiles('demo/files/feeds/bridge.webp');
  await save.isAsked;
  await page.getByRole('button', { name: 'Entfernen: Bild 6' }).click();
  const saves = async () => (await demo.requests('/api/zorvel/berlin')).filter(({ method }) => method === 'PATCH').length;
  const sent = await saves();
  save.letThrough();
  await expect.poll(saves).toBe(sent + 2);
  await expect.poll(async () => (await names())?.length).toBe(before.length + 2);
});

test('who signs out while editing leaves the rest unsaved: neither do photos go, nor does the next member save it', async ({ page, demo }) => {
  const unit = demo.data<Zorvel>('zorvel');
  const before = await unit.change('berlin', { admins: ['anna', 'cem'] });
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  const first = await holdBack(page, 'PATCH', '/api/zorvel/berlin');
  await page.getByRole('textbox', { name: 'Stadt' }).pressSequentially('++');
  await first.isAsked;
  await signOut(page);
  await signIn(page, 'cem');
  const answer = page.waitForResponse('**/api/zorvel/berlin');
  first.letThrough();
  await answer;
  await page.waitForTimeout(300); // nothing happens
  expect(await unit.get('berlin')).toEqual({ ...before, geo: { location: { ...before.geo?.location, city: '++Berlin' } } });
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a letter typed into a description changes nothing that others have put there', async ({ page, demo }) => {
  const centred = '<div style="text-align: center;">Wir <span style="color: red;">freuen</span> uns<sup>1</sup> <img alt="Logo" src="data:image/gif;base64,R0lGODlhAQABAAAAACw=" width="20"></div>';
  const lists = '<ul class="x"><li>Chor<ul><li>Alt</li></ul></li><li><font color="#ff0000">Tanz</font></li></ul><p><a href="https://example.org/a?b=1&amp;c=2">Programm</a><br>und mehr</p>';
  const table = '<table border="1"><tbody><tr><td data-day="1">Montag</td></tr></tbody></table><iframe src="https://example.org/film"></iframe>';
  const stored = async () => (await demo.data<Zorvel>('zorvel').get('berlin')).description;
  await demo.data<Zorvel>('zorvel').change('berlin', { description: `<h2 id="a">Moin</h2>${centred}${lists}${table}<p>Bis bald</p>` });
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  const [above, below] = [page.getByRole('textbox', { name: 'Info' }).first(), page.getByRole('textbox', { name: 'Info' }).last()];
  await expect(page.frameLocator('iframe').getByText('Montag')).toBeVisible();
  await above.getByText('Moin').click();
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  await above.getByText('Tanz').click();
  await page.keyboard.press('Tab');
  await below.click();
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  await button(page, 'Speichern').click();
  await expect.poll(stored).toBe(`<h2 id="a">Moin!</h2>${centred}${lists}${table}<p>Bis bald!</p>`);

  await button(page, 'Bearbeiten').click();
  await page.getByRole('button', { name: 'Entfernen', exact: true }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(stored).toBe(`<h2 id="a">Moin!</h2>${centred}${lists}<p>Bis bald!</p>`);
});

test('members change what the unit leaves to them, and a refused text stays in its field', async ({ page, demo }) => {
  const stored = (await demo.data<Zorvel>('zorvel').get('hamburg')).description;
  await demo.signIn(page, 'cem');
  await openUnit(page, 'Regionalgruppe Hamburg');
  await button(page, 'Bearbeiten').click();
  await expect(page.getByRole('textbox', { name: 'E-Mail-Adresse' })).toHaveCount(0);
  const description = page.getByRole('textbox', { name: 'Info' });
  await demo.rule({ method: 'PATCH', path: '/api/zorvel/hamburg', status: 500, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await description.fill('Moin!');
  await button(page, 'Speichern').click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(description).toHaveText('Moin!');
  expect((await demo.data<Zorvel>('zorvel').get('hamburg')).description).toBe(stored);

  // The next visit finds it, and sends it.
  await button(page, 'Menü').click();
  await button(page, 'Neuigkeiten').click();
  await openUnit(page, 'Regionalgruppe Hamburg');
  await button(page, 'Bearbeiten').click();
  await expect(description).toHaveText('Moin!');
  await button(page, 'Speichern').click();
  await expect.poll(async () => (await demo.data<Zorvel>('zorvel').get('hamburg')).description).toContain('Moin!');

  // Left by the menu, while the text still has the focus.
  await button(page, 'Bearbeiten').click();
  await description.click();
  await page.keyboard.type('Ahoi!');
  await button(page, 'Menü').click();
  await button(page, 'Neuigkeiten').click();
  await expect.poll(async () => (await demo.data<Zorvel>('zorvel').get('hamburg')).description).toContain('Ahoi!');

  await openUnit(page, 'Regionalgruppe Rhein-Ruhr');
  await expect(page.getByText('Planen, wo die Städte').or(page.getByText('rhein-ruhr@example.org')).first()).toBeVisible();
  await expect(button(page, 'Bearbeiten')).toHaveCount(0);
});

test('a text that is refused each time is told of once, and not sent again by the message itself', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openUnit(page, 'Regionalgruppe Berlin');
  await button(page, 'Bearbeiten').click();
  await demo.rule({ method: 'PATCH', path: '/api/zorvel/berlin', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' } });
  const city = page.getByRole('textbox', { name: 'Stadt' });
  await city.fill('Bernau');
  await city.press('Tab');
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  const before = (await demo.requests('/api/zorvel/berlin')).length;
  await button(page, 'OK').click();
  await page.waitForTimeout(500); // nothing happens
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await demo.requests('/api/zorvel/berlin')).toHaveLength(before);
});

test('who takes himself out of a unit changes nothing there any more', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await openUnit(page, 'Regionalgruppe Hamburg');
  await button(page, 'Bearbeiten').click();
  await button(page, "Entfernen: Cem O'Connor").press('Enter');
  await expect(button(page, 'Speichern')).toHaveCount(0);
  await expect(button(page, 'Bearbeiten')).toHaveCount(0);
});
