import type { Page } from '@playwright/test';
import type { Contact } from '../../demo/data/contacts';
import type { Member } from '../../demo/data/members';
import type { DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { tapTwice } from './tapTwice';

const row = (page: Page, name: string) => page.locator('[data-row]:visible').filter({ hasText: name });
const menuRow = (page: Page) => page.getByRole('button', { name: /^Kontakte/ });

test('contacts that are pulled down without an answer stay where they are', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await menuRow(page).click();
  const rows = page.locator('[data-row]:visible').filter({ has: page.getByRole('button', { name: /^Entfernen/ }) });
  await expect(rows.first()).toBeVisible();
  await demo.rule({ path: '/api/v2/contact/anna/1/20', status: 500, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 });
  await rows.first().hover({ trial: true }); // the page takes gestures by then
  await page.mouse.move(195, 250);
  await page.mouse.down();
  await page.mouse.move(195, 550, { steps: 5 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(rows.first()).toBeVisible();
});

test('whoever has said yes meanwhile stands among the contacts at the next visit', async ({ page, demo }) => {
  await demo.signIn(page, 'luna');
  const visit = async () => {
    await page.getByRole('button', { name: 'Menü' }).click();
    await menuRow(page).click();
  };
  await visit();
  await expect(row(page, 'Bert')).toBeVisible();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: /^Neuigkeiten/ }).click();
  await expect(row(page, 'Bert').getByRole('button', { name: /^Entfernen/ })).toHaveCount(0);
  await demo.data<Contact>('contacts').add({ members: ['luna', 'cem'] });
  await visit();
  await expect(row(page, 'Cem')).toBeVisible();
  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(menuRow(page)).toHaveText('Kontakte(2)');
});

test('a double-click opens a contact or a folder, and nothing of what it holds', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await menuRow(page).click();
  await row(page, 'Bert').getByRole('button').first().click(); // the next page opens at once
  await page.getByRole('button', { name: 'Zurück' }).click();
  await tapTwice(row(page, 'Cem').getByRole('button').first()); // his page has a button there
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(row(page, 'Cem')).toBeVisible();

  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  await tapTwice(page.getByRole('button', { name: /^Jahrestagung/ }));
  await expect(page.getByText('../Jahrestagung')).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByText('Hauptverzeichnis')).toBeVisible();
});

/** Anna's contacts, in the order of the list. */
async function contactsOfAnna(demo: DemoAssociation) {
  const known = new Set((await demo.data<Contact>('contacts').all()).flatMap(({ members }) => (members.includes('anna') ? members : [])));
  const members = (await demo.data<Member>('members').all()).filter(({ _id }) => _id !== 'anna' && known.has(_id));
  return members.map(({ name, lastname }) => `${name} ${lastname}`).sort((one, other) => one.localeCompare(other, 'de'));
}

test('a contact is found letter by letter, stays after a refused removal, and after a granted one nobody is skipped', async ({ page, demo }) => {
  const names = await contactsOfAnna(demo);
  const [first = '', last = ''] = [names[0], names.at(-1)];
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(menuRow(page)).toHaveText('Kontakte(45)');
  await menuRow(page).click();

  await demo.rule({ path: '/api/v2/contact/anna/1/20', delay: 500, times: 2 });
  const field = page.getByRole('searchbox');
  await field.pressSequentially('bert öz', { delay: 60 });
  await expect(field).toHaveValue('bert öz');
  await expect(row(page, 'Bert Özdemir-Lindqvist')).toBeVisible();
  await expect(row(page, first)).toHaveCount(0);
  const told = page.locator('[aria-live]', { hasText: 'keine Inhalte' }); // whoever only listens hears it too
  await expect(told).toHaveCount(0);
  await field.fill('niemand');
  await expect(told).toHaveCount(1);
  await page.getByRole('button', { name: 'Eingabe löschen' }).click();

  const remove = async () => {
    await row(page, first).getByRole('button', { name: /^Entfernen/ }).click();
    await page.getByRole('button', { name: 'Ja', exact: true }).click();
  };
  await demo.rule({ path: '/api/v2/contact/remove/*', status: 403, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 });
  await remove();
  await expect(page.getByText('Das geht gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await demo.rule({ path: '/api/v2/profile/me', status: 500 }); // what is done stays done, without a word
  await page.getByRole('button', { name: 'Ja', exact: true }).click();
  await expect(row(page, first)).toHaveCount(0);

  // The one after the first page has moved up into it.
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  await expect.poll(async () => {
    await page.mouse.wheel(0, 300);
    for (const text of await page.locator('[data-row]:visible').allInnerTexts()) names.filter((name) => text.includes(name)).forEach((name) => seen.add(name));
    return seen.has(last);
  }, { intervals: [100] }).toBe(true);
  expect(names.filter((name) => !seen.has(name))).toEqual([first]);

  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(menuRow(page)).toHaveText('Kontakte(44)');
});
