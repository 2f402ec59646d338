import https from 'node:https';
import type { AddressInfo } from 'node:net';
import { expect, test as base } from './demo';
import { selfSigned } from './selfSigned';

/** The association behind https, as members have it. The first connection to its realtime database gets lost. */
const test = base.extend<{ front: { address: string; sockets: () => number } }>({
  ignoreHTTPSErrors: true,
  front: async ({ demo: { server } }, provide) => {
    let sockets = 0;
    const front = https.createServer(selfSigned());
    front.on('request', (request, response) => server.emit('request', request, response));
    front.on('upgrade', (request, socket, head) => (sockets++ ? server.emit('upgrade', request, socket, head) : socket.destroy()));
    await new Promise<void>((resolve) => front.listen(0, '127.0.0.1', resolve));
    await provide({ address: `https://127.0.0.1:${(front.address() as AddressInfo).port}`, sockets: () => sockets });
    front.close();
    front.closeAllConnections();
  },
});

test('private messages go on by sockets after a lost connection', async ({ page, demo, front }) => {
  // Behind https, the sign-in to the database has an address of its own.
  await page.route(/^https:\/\/\w+\.googleapis\.com\//, async (route) =>
    route.fulfill({ response: await route.fetch({ url: route.request().url().replace('https:/', demo.address) }) }));

  await page.goto(front.address);
  await page.getByRole('textbox', { name: 'E-Mail-Adresse' }).fill('anna@example.org');
  await page.getByRole('textbox', { name: 'Passwort' }).fill('Demo-1234');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: /^Private Nachrichten/ }).click();
  await page.locator('[data-row]:visible').filter({ hasText: 'Bert' }).getByRole('button').first().click();
  await page.getByRole('textbox', { name: 'Nachricht eingeben' }).fill('Kommst du auch?');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect.poll(async () => JSON.stringify(await demo.realtime.read('messages/rt-bert/rt-anna'))).toContain('Kommst du auch?');
  await demo.realtime.write('messages/rt-anna/rt-bert/answer', { msg: 'Na klar!', time: Date.now(), type: 'receive', read: 0 });
  await expect(page.getByRole('main').getByText('Na klar!', { exact: true })).toBeVisible();
  expect(front.sockets()).toBeGreaterThan(1);
});
