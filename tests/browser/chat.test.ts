import type { Page } from '@playwright/test';
import { expect, test } from './demo';
import { holdBack } from './holdBack';

const field = (page: Page) => page.getByRole('textbox', { name: 'Nachricht eingeben' });
const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });
const waiting = (page: Page) => page.getByRole('img', { name: 'Wird gesendet' });

async function send(page: Page, text: string) {
  await field(page).fill(text);
  await page.getByRole('button', { name: 'Senden' }).click();
}

async function openDialogs(page: Page) {
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: /^Private Nachrichten/ }).click();
}

async function openDialog(page: Page, partner: string) {
  await openDialogs(page);
  await row(page, partner).getByRole('button').first().click();
  await expect(row(page, 'Großartig, danke')).toBeVisible();
}

test('two members write to each other, and a refused message comes back', async ({ page, context, demo }) => {
  test.slow(); // two apps start
  const berts = await (await context.browser()!.newContext()).newPage();
  await demo.signIn(page, 'anna');
  await demo.signIn(berts, 'bert');
  await openDialog(page, 'Bert');
  await openDialog(berts, 'Anna');

  // A slow database: they stand there at once, and a lost connection neither loses nor doubles them.
  await demo.rule({ path: '/realtime/messages', method: 'PATCH', delay: 2000 });
  const written = ['Kommst du auch?', 'Um acht', 'am Bahnhof.'];
  for (const text of written) await send(page, text);
  await expect(waiting(page)).toHaveCount(3);
  await expect(field(page)).toBeFocused();
  await demo.realtime.cut();
  await expect(row(berts, 'am Bahnhof.')).toBeVisible({ timeout: 15_000 });
  await expect(waiting(page)).toHaveCount(0);
  for (const each of [page, berts]) {
    const texts = await each.locator('[data-row]:visible').allInnerTexts();
    expect(texts.slice(-3).map((text) => text.split('\n')[0])).toEqual(written);
  }
  await demo.removeRules();
  await send(berts, 'Bin unterwegs.');
  await expect(row(page, 'Bin unterwegs.')).toHaveCount(1);

  await demo.rule({ path: '/realtime/*', method: 'PATCH', status: 403, times: 1 });
  await send(page, 'Bis gleich!');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(field(page)).toHaveValue('Bis gleich!');
  await expect(row(page, 'Bis gleich!')).toHaveCount(0);
  await berts.context().close();
});

test('a message outlives the page that could not send it', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openDialog(page, 'Bert');
  await demo.rule({ path: '/realtime/messages', method: 'PATCH', silent: true });
  await send(page, 'Bis morgen!');
  await expect(waiting(page)).toBeVisible();
  await page.reload();
  await demo.removeRules();
  const arrived = async () => Object.values(await demo.realtime.read<Record<string, { msg?: string }>>('messages/rt-bert/rt-anna')).filter(({ msg }) => msg === 'Bis morgen!');
  await expect.poll(arrived, { timeout: 15_000 }).toHaveLength(1);
  await openDialog(page, 'Bert');
  await expect(row(page, 'Bis morgen!')).toHaveCount(1);
});

test('a dialog that could not be loaded says so below an own message too, until it is there', async ({ page, demo }) => {
  const photo = { url: `${demo.address}/files/feeds/ad-fair.webp` };
  await demo.realtime.write('messages/rt-anna/rt-bert/-Ozzzz', { time: Date.now(), type: 'receive', read: 0, attachments: { images: { 3: photo } } });
  await demo.rule({ path: '/realtime/messages/*', method: 'GET', status: 403 });
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/dialogs/bert`);
  const reason = page.getByRole('alert').filter({ hasText: 'Unbekannter Fehler' });
  await expect(reason).toBeVisible();
  await send(page, 'Bist du da?');
  await expect(row(page, 'Bist du da?')).toBeVisible();
  await expect(waiting(page)).toHaveCount(0);
  await expect(reason).toBeVisible();
  await demo.removeRules();
  await expect(row(page, 'Großartig, danke')).toBeVisible({ timeout: 20_000 });
  await expect(reason).toHaveCount(0);
  // Its first photos have been deleted.
  await expect(page.getByRole('button', { name: 'Bild 1/1' }).last()).toBeVisible();
});

test('a member finds somebody new to write to, and a guest writes from the feed', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await demo.rule({ path: '/api/v2/profileByuid', status: 400, body: { Status: 'Heute nicht.' } });
  await openDialogs(page);
  await expect(page.getByText('Heute nicht.')).toBeVisible();
  await demo.removeRules(); // it asks again by itself
  await expect(row(page, 'Bo Li')).toContainText('Medien', { timeout: 15_000 });
  await page.getByRole('button', { name: 'Hinzufügen' }).click();
  await page.getByRole('searchbox').pressSequentially('Cem');
  const profile = await holdBack(page, 'GET', '/api/v2/userprofile/cem');
  await page.getByRole('button', { name: "Nachricht senden: Cem O'Connor" }).click();
  await expect(page.getByRole('button', { name: /^Cem O'Connor/ })).toBeVisible();
  profile.letThrough();
  const newest = page.locator('[data-row]:visible').first();
  await demo.rule({ path: '/realtime/messages', method: 'PATCH', delay: 2000, times: 1 });
  await send(page, 'Hallo Cem!');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(newest).toContainText('Hallo Cem!');

  await newest.getByRole('button').click();
  await demo.rule({ path: '/realtime/messages', method: 'PATCH', delay: 2000, status: 403, times: 1 });
  await send(page, 'Bis bald!');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(newest).toContainText('Bis bald!');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(newest).toContainText('Hallo Cem!');

  await page.goto('about:blank'); // an open app would start anew at the change of members
  await demo.signIn(page, 'gabi');
  await page.getByText('Bo Li').first().click();
  await page.getByRole('button', { name: 'Nachricht', exact: true }).click();
  await send(page, 'Eine Frage zur Tagung');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(row(page, 'Bo Li')).toContainText('Eine Frage zur Tagung');
  await expect(page.getByRole('button', { name: 'Hinzufügen' })).toHaveCount(0);
});
