import type { Page } from '@playwright/test';
import { expect, test } from './demo';
import { holdBack, messagesOf } from './holdBack';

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
  const messages = await messagesOf(page);
  const berts = await (await context.browser()!.newContext()).newPage();
  await demo.signIn(page, 'anna');
  await demo.signIn(berts, 'bert');
  await openDialog(page, 'Bert');
  await openDialog(berts, 'Anna');

  // They stand there at once, and answers that are lost with the connection neither lose nor double them.
  const letAnswersThrough = messages.holdBack('answers');
  const written = ['Kommst du auch?', 'Um acht', 'am Bahnhof.'];
  for (const text of written) await send(page, text);
  await expect(waiting(page)).toHaveCount(3);
  await expect(field(page)).toBeFocused();
  await expect(row(berts, 'am Bahnhof.')).toBeVisible();
  const unread = async () => Object.values(await demo.realtime.read<object>('messages/rt-bert/rt-anna')).filter(({ read }) => read === 0);
  await expect.poll(unread).toEqual([]);
  await berts.getByRole('button', { name: 'Zurück' }).click();
  const connections = messages.connections();
  await demo.realtime.cut();
  await expect.poll(messages.connections).toBeGreaterThan(connections);
  letAnswersThrough();
  await expect(waiting(page)).toHaveCount(0);
  expect(await unread()).toEqual([]);
  await row(berts, 'Anna').getByRole('button').first().click();
  for (const each of [page, berts]) {
    await expect(row(each, 'am Bahnhof.')).toBeVisible();
    const texts = await each.locator('[data-row]:visible').allInnerTexts();
    expect(texts.slice(-3)).toEqual(written.map((text) => expect.stringContaining(text)));
  }

  // One that was long on its way is the newest when it arrives.
  const letThrough = messages.holdBack();
  await send(page, 'Ich komme später.');
  await send(berts, 'Bin unterwegs.');
  await expect(row(page, 'Bin unterwegs.')).toHaveCount(1);
  // Whoever only listens hears it come, and by whom it is.
  await expect(page.locator('[aria-live]', { hasText: /^Bert Özdemir-Lindqvist: Bin unterwegs\.$/ })).toHaveCount(1);
  await expect(row(page, 'Bin unterwegs.').getByText('Bert Özdemir-Lindqvist', { exact: true })).toHaveCount(1);
  letThrough();
  await expect(waiting(page)).toHaveCount(0);
  for (const each of [page, berts]) await expect(each.locator('[data-row]:visible').last()).toContainText('Ich komme später.');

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
  await expect(field(page)).toHaveValue(''); // where it would be sent again
});

test('nobody hears an old message as if it came just now, below which only own ones stand', async ({ page, demo }) => {
  const own = Array.from({ length: 6 }, (_none, i) => [`own${i}`, { msg: 'Noch da?', time: Date.now() + i, type: 'send', read: 0 }] as const);
  for (const [key, message] of own) await demo.realtime.write(`messages/rt-anna/rt-bert/${key}`, message);
  await demo.signIn(page, 'anna');
  await openDialog(page, 'Bert');
  await expect(page.locator('[aria-live]', { hasText: /^Bert/ })).toHaveCount(0);
});

test('of two tabs one delivers a message, and the other does when that one is closed', async ({ page, context, demo }) => {
  const messages = await messagesOf(page);
  await demo.signIn(page, 'anna');
  await openDialog(page, 'Bert');
  const letThrough = messages.holdBack();
  await send(page, 'Bis morgen!');
  const other = await context.newPage();
  await other.goto(demo.address);
  await openDialog(other, 'Bert');
  await expect(waiting(other)).toBeVisible();
  letThrough();
  for (const tab of [page, other]) {
    await expect(waiting(tab)).toHaveCount(0);
    await expect(row(tab, 'Bis morgen!')).toHaveCount(1);
  }
  const pushes = () => demo.requests('/api/v2/message/notification');
  await expect.poll(pushes).toHaveLength(1);

  messages.holdBack();
  await send(page, 'Um neun?');
  await other.reload();
  await openDialog(other, 'Bert');
  await expect(waiting(other)).toBeVisible();
  await page.close();
  await expect(waiting(other)).toHaveCount(0);
  await expect.poll(pushes).toHaveLength(2);
  expect(Object.values(await demo.realtime.read<object>('messages/rt-bert/rt-anna')).filter(({ msg }) => msg === 'Um neun?')).toHaveLength(1);
});

test('a message is announced once, though a second tab hears late that the first one has sent it', async ({ page, context, demo }) => {
  const messages = await messagesOf(page);
  await demo.signIn(page, 'anna');
  await openDialog(page, 'Bert');
  const letThrough = messages.holdBack();
  await send(page, 'Bis morgen!');
  const other = await context.newPage();
  await other.addInitScript(() => {
    const { getItem } = Storage.prototype;
    const isMeant = (key: string | null) => key?.endsWith('unsentMessages');
    let known: string | null;
    Storage.prototype.getItem = function (key) {
      return isMeant(key) ? (known ??= getItem.call(this, key)) : getItem.call(this, key);
    };
    addEventListener('storage', ({ key }) => isMeant(key) && setTimeout(() => (Storage.prototype.getItem = getItem), 300));
  });
  await other.goto(demo.address);
  await openDialog(other, 'Bert');
  await expect(waiting(other)).toBeVisible();
  letThrough();
  await expect(waiting(other)).toHaveCount(0);
  await send(other, 'Um neun?');
  const announced = async () => (await demo.requests('/api/v2/message/notification')).map(({ body }) => (body as { msg_content: string }).msg_content);
  await expect.poll(async () => (await announced()).at(-1)).toBe('Um neun?');
  expect(await announced()).toEqual(['Bis morgen!', 'Um neun?']);
});

test('the way back to the dialogs reads nothing but what is new, and after a lost connection nothing is missing', async ({ page, demo }) => {
  let received = 0;
  page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => (received += payload.length)));
  const write = (text: string) => demo.realtime.write(`messages/rt-anna/rt-cem/${text}`, { msg: text, time: Date.now(), type: 'receive', read: 0 });
  const leave = async () => {
    await page.getByRole('button', { name: 'Menü', exact: true }).click();
    await page.getByRole('button', { name: /^Neuigkeiten/ }).click();
  };
  await demo.signIn(page, 'anna');
  await openDialogs(page);
  await expect(row(page, 'Bo Li')).toBeVisible();
  await leave();
  const before = received;
  await write('Neu');
  await openDialogs(page);
  await expect(row(page, "Cem O'Connor")).toContainText('Neu');
  expect(received - before).toBeLessThan(500);

  await leave();
  await demo.realtime.cut();
  await write('Inzwischen');
  await openDialogs(page);
  await expect(row(page, "Cem O'Connor")).toContainText('Inzwischen');

  // The list stays open.
  await demo.realtime.write('messages/rt-anna/rt-gabi/neu', { msg: 'Darf ich etwas fragen?', time: Date.now(), type: 'receive', read: 0 });
  await demo.data('notifications').add({ type: 'message', entity: 'gabi' });
  await expect(row(page, 'Gabi')).toContainText('Darf ich etwas fragen?');
});

test('who signs out hears which messages were not sent, and leaves none in the browser', async ({ page, demo }) => {
  const messages = await messagesOf(page);
  await demo.signIn(page, 'anna');
  await openDialog(page, 'Bert');
  messages.holdBack();
  for (const text of ['Ganz unter uns', 'Ja?']) await send(page, text);
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: 'Ausloggen' }).click();
  const question = page.getByRole('dialog', { name: 'Ausloggen' });
  await expect(question).toContainText('Noch nicht gesendete Chatnachrichten: 2');
  await question.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByRole('textbox', { name: 'Passwort' })).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Ganz unter uns');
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
  const messages = await messagesOf(page);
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
  const letFirstThrough = messages.holdBack();
  await send(page, 'Hallo Cem!');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(newest).toContainText('Hallo Cem!');
  letFirstThrough();

  await newest.getByRole('button').click();
  await expect(waiting(page)).toHaveCount(0);
  const letSecondThrough = messages.holdBack();
  await demo.rule({ path: '/realtime/messages', method: 'PATCH', status: 403, times: 1 });
  await send(page, 'Bis bald!');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(newest).toContainText('Bis bald!');
  letSecondThrough();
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
