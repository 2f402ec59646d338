import type { Page } from '@playwright/test';
import type { DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { holdBack } from './holdBack';
import { openPanel, openTab } from './tabs';

const row = (page: Page, name?: string | RegExp) => openPanel(page).locator('[data-row]:visible').filter({ hasText: name });
const field = (page: Page) => openPanel(page).getByRole('searchbox').and(page.locator(':visible'));
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).and(page.locator(':visible:not([inert] *)')).click();
const back = (page: Page) => press(page, 'Zurück');

async function openSearch(page: Page, demo: DemoAssociation) {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Suche' }).click();
}

test('a text is looked for everywhere, and only the last one is answered', async ({ page, demo }) => {
  const asked = async () => (await demo.requests('/api/v4/search/global')).map(({ query }) => query.query);
  for (let number = 1; number <= 7; number += 1) await demo.data('members').add({ _id: `q${number}`, name: 'Quirin', lastname: `Plan ${number}` });
  await openSearch(page, demo);
  await field(page).pressSequentially('pl', { delay: 50 });
  await expect(page.getByText('Gib mindestens 3 Zeichen ein')).toBeVisible();
  await demo.rule({ path: '/api/v4/search/global', delay: 2500, times: 1 });
  await field(page).press('a');
  await expect.poll(asked).toEqual(['pla']);
  await field(page).press('n');
  await expect(row(page, 'Stadtplanerin')).toBeVisible();
  expect(await asked()).toEqual(['pla', 'plan']);

  await demo.rule({ path: '/api/v4/search/global', status: 403, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 });
  await field(page).fill('quirin');
  await expect(openPanel(page).getByText('Das geht gerade nicht.')).toBeVisible();
  await expect(row(page)).toHaveCount(0);
  await openPanel(page).getByRole('button', { name: 'Aktualisieren' }).click();

  // A group goes on with the text that its hits answer, and is found again as it was left.
  const people = row(page, 'Quirin Plan');
  await expect(people).toHaveCount(5);
  await field(page).fill('qu');
  await openPanel(page).getByRole('button', { name: 'Weitere laden' }).click();
  await expect(people).toHaveCount(7);
  await expect(openPanel(page).getByRole('button', { name: 'Weitere laden' })).toHaveCount(0);
  await people.last().getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Nachricht senden' })).toBeVisible();
  await back(page);
  await expect(people).toHaveCount(7);
  await openPanel(page).getByRole('button', { name: 'Eingabe löschen' }).click();
  await expect(page.getByText('Gib irgendeinen Suchbegriff ein')).toBeVisible();
});

test('members are found by what they share, and each list keeps its own question', async ({ page, demo }) => {
  await openSearch(page, demo);
  await openTab(page, 'Firma');
  await field(page).fill('söhne');
  await expect(row(page)).toHaveCount(1);
  const [, count] = (await row(page).innerText()).split('\n');
  await row(page).getByRole('button').click();
  await expect(page.getByRole('heading', { name: `Büro für Freiraum Lindqvist & Söhne (${count})` })).toBeVisible();
  await expect(row(page)).toHaveCount(Number(count));

  // The same kind of list, opened elsewhere, leaves this one as it is.
  await openTab(page, 'Alles');
  await field(page).fill('Stadt Potsdam');
  await row(page, 'Stadt Potsdam').first().getByRole('button').click();
  await expect(page.getByRole('heading', { name: /^Stadt Potsdam/ })).toBeVisible();
  for (let step = 0; step < 8; step += 1) await page.getByRole('button', { name: 'Nächster Tab' }).click();
  await expect(openPanel(page).getByRole('heading', { name: /^Büro für Freiraum/ })).toBeVisible();
  await back(page);
  await expect(field(page)).toHaveValue('söhne');

  // From a member's page to all who share an interest, and on to all interests.
  await openTab(page, 'Name');
  await field(page).fill('anna mü');
  await expect(row(page)).toHaveCount(1);
  for (const name of ['Menü', /^Private Nachrichten/, 'Hinzufügen']) await press(page, name);
  const partners = page.locator('[data-row]:visible:not([inert] *)');
  await page.locator('[role=searchbox]:visible:not([inert] *)').fill('bert öz');
  await expect(partners).toHaveText([/^Bert Özdemir/]);
  await back(page);
  for (const name of ['Menü', 'Suche']) await press(page, name);
  await row(page, 'Anna Müller').getByRole('button').first().click();
  const photo = await holdBack(page, 'GET', '/avatars/full/*');
  await page.getByRole('button', { name: 'Bild Anna Müller' }).click();
  await photo.isAsked;
  await page.getByRole('link', { name: 'Radverkehr' }).click();
  await expect(row(page, 'Anna Müller')).toBeVisible();
  photo.letThrough();
  await back(page);
  await expect(row(page, 'Chorgesang')).toBeVisible();
  await expect(tab(page, 'Interessen')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('dialog')).toHaveCount(0); // her large photo, which came when she had gone on
});

test('a country is found by its name in the language of the member', async ({ page, demo }) => {
  await demo.data('members').change('anna', { language: 'ENG' });
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Search' }).click();
  await openTab(page, 'Country');
  await expect(row(page)).toHaveCount(3);
  await field(page).fill('switz');
  await expect(row(page)).toHaveText([/^Switzerland/]);
});
