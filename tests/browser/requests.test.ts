import type { Page } from '@playwright/test';
import type { Contact } from '../../demo/data/contacts';
import type { Notification } from '../../demo/data/notifications';
import type { Post } from '../../demo/data/posts';
import type { Report } from '../../demo/data/reports';
import { expect, test } from './demo';
import { holdBack } from './holdBack';
import { openPanel, openTab } from './tabs';

const row = (page: Page, name: string) => page.locator('[data-row]:visible').filter({ hasText: name });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const refusal = { status: 403, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 };

async function readRefusal(page: Page) {
  await expect(page.getByText('Das geht gerade nicht.')).toBeVisible();
  await press(page, 'OK');
}

test('a request that could not be declined is back in the inbox, and an accepted one is a contact', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await press(page, 'Menü');
  await press(page, /^Kontakte/);
  await expect(row(page, 'Bert')).toBeVisible();
  await press(page, 'Menü');
  await press(page, /^Kontaktanfragen/);
  await row(page, 'Bo Li').getByRole('button').click();
  await expect(page.getByText('Grüße aus Köln!')).toBeVisible();
  await demo.rule({ path: '/api/v2/contact/decline/bo', ...refusal });
  const declining = await holdBack(page, 'POST', '/api/v2/contact/decline/bo');
  await press(page, 'Ablehnen');
  await expect(row(page, 'Luna')).toBeVisible();
  await expect(row(page, 'Bo Li')).toHaveCount(0);
  declining.letThrough();
  await readRefusal(page);

  await row(page, 'Bo Li').getByRole('button').click();
  await page.getByRole('button', { name: 'Annehmen' }).dblclick();
  await row(page, 'Maximiliane').getByRole('button').click();
  await press(page, 'Abbrechen');
  await expect(row(page, 'Luna')).toBeVisible();
  await expect(row(page, 'Gesendet')).toHaveCount(0);
  await press(page, 'Menü');
  const contacts = page.getByRole('button', { name: /^Kontakte/ });
  await expect(contacts).toHaveText('Kontakte(46)');
  await contacts.click();
  await expect(row(page, 'Bo Li')).toBeVisible();
});

test('who asks while the inbox is open stands in it, as the menu says', async ({ page, demo }) => {
  const notices = demo.data<Notification>('notifications');
  const isRequest = ({ type }: Notification) => type === 'contact-request';
  await demo.signIn(page, 'anna');
  await press(page, 'Menü');
  await press(page, /^Kontaktanfragen/);
  await expect(row(page, 'Luna')).toBeVisible();
  await expect.poll(async () => (await notices.all()).some(isRequest)).toBe(false);
  await demo.data('requests').add({ sender: 'cem', receiver: 'anna' });
  await notices.add({ receiver: 'anna', type: 'contact-request', entity: 'cem' });
  await expect(row(page, 'Cem')).toBeVisible();
});

test('whoever has left a report is left alone when its answer comes', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await press(page, 'Menü');
  await press(page, /^Kontakte/);
  const text = page.getByRole('textbox').filter({ visible: true });
  const report = async (name: string, reason: string) => {
    await row(page, name).getByRole('button').first().click();
    await press(page, 'Benutzer melden/blockieren');
    await page.getByRole('checkbox', { name: 'Der Benutzer sendet Spam im Chat.' }).click();
    await text.fill(reason);
  };
  await report('Bert', 'Seit gestern.');
  const sending = await holdBack(page, 'POST', '/api/v2/report/bert');
  const answer = page.waitForResponse(/report\/bert/);
  await press(page, 'Senden');
  await press(page, 'Zurück');
  await press(page, 'Zurück');
  await report('Cem', 'Schon lange.');
  sending.letThrough();
  await answer;
  await page.waitForTimeout(500); // nothing happens
  await expect(text).toHaveValue('Schon lange.');
});

test('a refused report stays as it was typed, and ends at a page that asks for the contact once', async ({ page, demo }) => {
  await demo.data<Post>('posts').change('lang', { sender: 'luna', createdAt: new Date().toISOString() });
  await demo.signIn(page, 'cem');
  await press(page, 'Kommentare (60)');
  await page.getByRole('button', { name: 'Benutzer melden' }).first().click();
  await page.getByRole('checkbox', { name: 'Der Benutzer sendet Spam im Chat.' }).click();
  await page.getByRole('checkbox', { name: 'Der Benutzer ist kein Mitglied mehr.' }).click();
  await page.getByRole('textbox').fill('Seit gestern.');
  await demo.rule({ path: '/api/v2/report/luna', ...refusal });
  await press(page, 'Senden');
  await readRefusal(page);
  await press(page, 'Senden');

  const ask = page.getByRole('button', { name: 'Als Kontakt hinzufügen' });
  await expect(ask).toBeVisible();
  expect(await demo.data<Report>('reports').all()).toMatchObject([{ member: 'luna', reasons: [4, 0], message: 'Seit gestern.' }]);
  await demo.rule({ path: '/api/v2/contact/request/luna', delay: 300 });
  await ask.dblclick();
  await expect(page.getByText('Anfrage erfolgreich gesendet')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Kontaktanfrage bereits gesendet' })).toBeDisabled();
  expect(await demo.requests('/api/v2/contact/request/luna')).toHaveLength(1);
  await press(page, 'Zurück');
  await expect(page.getByRole('heading', { name: 'Kommentare (60)' })).toBeVisible();
});

test('who was asked or let go on another device is shown so after the next try', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await press(page, 'Menü');
  await press(page, /^Kontakte/);
  await expect(row(page, 'Bert')).toBeVisible();
  const contacts = await demo.data<Contact>('contacts').all();
  for (const { _id, members } of contacts) if (members.includes('anna') && members.includes('bert')) await demo.data<Contact>('contacts').remove(_id);
  await row(page, 'Bert').getByRole('button', { name: /^Entfernen/ }).click();
  await press(page, 'Ja');
  await expect(row(page, 'Bert')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await press(page, 'Menü');
  await press(page, 'Suche');
  await openTab(page, 'Name');
  await openPanel(page).getByRole('searchbox').fill('Bert');
  await openPanel(page).locator('[data-row]').filter({ hasText: 'Bert' }).first().getByRole('button').first().click();
  const ask = page.getByRole('button', { name: 'Als Kontakt hinzufügen' }).filter({ visible: true });
  await expect(ask).toBeVisible();
  await demo.data('requests').add({ sender: 'anna', receiver: 'bert' });
  await ask.click();
  await expect(page.getByText('Deine Anfrage ist schon unterwegs.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Kontaktanfrage bereits gesendet' })).toBeDisabled();
});
