import type { Locator, Page, Request } from '@playwright/test';
import type { Folder, StoredDocument } from '../../demo/data/documents';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';

const cannotShow = 'Diese Datei ist beschädigt, geschützt oder hat ein Format, das hier nicht angezeigt werden kann.';

const item = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });

async function choose(page: Page, name: string, action: string) {
  await item(page, name).getByRole('button', { name: /^Weitere Aktionen/ }).click();
  await page.getByRole('button', { name: action, exact: true }).click();
}

async function pick(page: Page, button: Locator, name: string) {
  await button.click();
  const picked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Dokument auswählen' }).click();
  await (await picked).setFiles({ name, mimeType: 'text/plain', buffer: Buffer.from('Hallo') });
}

test('a member makes a folder, files a document in it, renames and moves it, and reads another', async ({ page, demo }) => {
  await demo.data<Folder>('folders').change('satzung', { title: '' });
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();

  await demo.rule({ method: 'POST', path: '/api/folders/', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await page.getByRole('button', { name: 'Neuen Ordner erstellen' }).click();
  await page.getByRole('textbox').fill('Protokolle');
  await page.getByRole('button', { name: 'Erstellen', exact: true }).click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Erstellen', exact: true }).click();
  await item(page, 'Protokolle').getByRole('button', { name: 'Protokolle', exact: true }).click();
  await expect(page.getByText('../Protokolle')).toBeVisible();
  await expect(page.getByText('Hier sind (noch) keine Inhalte')).toBeVisible();

  await pick(page, page.getByTestId('header').getByRole('button', { name: 'Dokument hochladen' }), 'Notiz #1.txt');
  await page.getByRole('button', { name: 'Daten hochladen' }).click();
  await expect(item(page, 'Notiz #1.txt')).toContainText('Ich');

  await choose(page, 'Notiz #1.txt', 'Umbenennen');
  await page.getByRole('textbox').fill('Notiz 2.txt');
  await page.getByRole('button', { name: 'Umbenennen', exact: true }).click();
  await choose(page, 'Notiz 2.txt', 'Verschieben');
  await page.getByRole('button', { name: 'Ordner ohne Namen' }).click();
  await page.getByRole('button', { name: 'Verschieben', exact: true }).click();
  await expect(item(page, 'Notiz 2.txt')).toHaveCount(0);
  const [folder] = (await demo.data<Folder>('folders').all()).filter(({ title }) => title === 'Protokolle');
  expect(folder?.creator).toBe('anna');
  expect((await demo.data<StoredDocument>('documents').all()).find(({ filename }) => filename === 'Notiz 2.txt')).toMatchObject({ parent: 'satzung' });

  await page.goBack(); // one folder up
  await item(page, 'Leitfaden Regenwasser').getByRole('button').first().click();
  await expect(page.getByRole('dialog').locator('canvas').first()).toBeVisible();
  expect(await demo.data<StoredDocument>('documents').get('leitfaden')).toMatchObject({ seen: 1 });
});

test('a slow or failed answer neither loses nor undoes what the member does meanwhile', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();

  const panel = page.getByRole('dialog', { name: 'Dateien ausgewählt:' });
  const file = panel.getByRole('button', { name: 'Daten hochladen' });
  const filing = await holdBack(page, 'POST', '/api/v4/documents');
  await pick(page, page.getByTestId('header').getByRole('button', { name: 'Dokument hochladen' }), 'Erste.txt');
  await file.click();
  await pick(page, panel.getByRole('button', { name: 'Dokument hochladen' }), 'Zweite.txt');
  await expect(panel).toContainText('Zweite.txt');
  filing.letThrough();
  await expect(panel).not.toContainText('Erste.txt');
  await file.click();
  await expect(panel).toHaveCount(0);
  await expect(item(page, 'Erste.txt')).toHaveCount(1);
  await expect(item(page, 'Zweite.txt')).toHaveCount(1);

  const renaming = await holdBack(page, 'PATCH', '/api/folders/tagung');
  await choose(page, 'Jahrestagung', 'Ordner umbenennen');
  await page.getByRole('textbox').fill('Tagung');
  await page.getByRole('textbox').press('Enter');
  await expect(page.getByRole('textbox')).not.toBeEditable();
  renaming.letThrough();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const reading = await holdBack(page, 'PUT', '/api/v4/documents/leitfaden/seen');
  const isIt = (request: Request) => request.url().endsWith('/leitfaden/seen');
  const seen = Promise.race([page.waitForEvent('requestfinished', isIt), page.waitForEvent('requestfailed', isIt)]);
  await item(page, 'Leitfaden Regenwasser').getByRole('button').first().click();
  await item(page, 'Tagung').getByRole('button', { name: 'Tagung', exact: true }).click();
  await expect(item(page, 'Lageplan')).toBeVisible();
  reading.letThrough();
  await seen;
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(item(page, 'Leitfaden Regenwasser')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await demo.rule({ path: '/api/v4/documents/leitfaden/seen', silent: true });
  await item(page, 'Leitfaden Regenwasser').getByRole('button').first().click();
  await expect(page.getByRole('dialog')).toBeVisible({ timeout: 15_000 }); // sooner than that request is given up as a rule
  await page.getByRole('button', { name: 'Schließen' }).click();

  await choose(page, 'Leitfaden Regenwasser', 'Verschieben');
  const move = page.getByRole('dialog', { name: 'In Ordner verschieben' });
  await move.getByRole('button', { name: 'Tagung' }).click();
  await demo.rule({ method: 'GET', path: '/api/folders', status: 500 });
  await move.getByRole('button', { name: 'Verschieben' }).click();
  await expect(item(page, 'Leitfaden Regenwasser')).toHaveCount(0);
});

test('a folder and a document whose answers got lost are there once, also when they are sent again', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  const sendTwice = async (path: string, send: Locator) => {
    await loseAnswer(page, path);
    await send.click();
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await send.click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await page.getByRole('button', { name: 'Neuen Ordner erstellen' }).click();
  await page.getByRole('textbox').fill('Protokolle');
  await sendTwice('/api/folders/', page.getByRole('button', { name: 'Erstellen', exact: true }));
  await item(page, 'Protokolle').getByRole('button', { name: 'Protokolle', exact: true }).click();
  await pick(page, page.getByTestId('header').getByRole('button', { name: 'Dokument hochladen' }), 'Notiz.txt');
  await sendTwice('/api/v4/documents', page.getByRole('button', { name: 'Daten hochladen' }));
  await expect(item(page, 'Notiz.txt')).toHaveCount(1);
  expect((await demo.data<Folder>('folders').all()).filter(({ title }) => title === 'Protokolle')).toHaveLength(1);
  expect((await demo.data<StoredDocument>('documents').all()).filter(({ filename }) => filename === 'Notiz.txt')).toHaveLength(1);
});

test('a document that somebody else has deleted leaves the list with the reason', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  await expect(item(page, 'Gong.wav')).toBeVisible();
  await demo.data<StoredDocument>('documents').remove('gong');
  await item(page, 'Gong.wav').getByRole('button').first().click();
  await expect(page.getByText('Dieser Eintrag ist nicht mehr vorhanden.')).toBeVisible();
  await expect(item(page, 'Gong.wav')).toHaveCount(0);
});

test('a link opens its document once, and nothing that is no web address', async ({ page, demo }) => {
  const programme = `${demo.address}/files/documents/herbst/Programm.pdf`;
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/?redirect=${encodeURIComponent(programme)}`);
  await expect(page.getByRole('dialog').locator('canvas').first()).toBeVisible({ timeout: 30_000 }); // app and PDF viewer start together
  await page.getByRole('button', { name: 'Schließen' }).click();
  await expect(item(page, 'Satzung & Ordnungen')).toBeVisible();
  for (const row of ['Neuigkeiten', 'Dokumente']) {
    await page.getByRole('button', { name: 'Menü' }).click();
    await page.getByRole('button', { name: row }).click();
  }
  await expect(item(page, 'Satzung & Ordnungen')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.goto(`${demo.address}/?redirect=javascript:alert(1)`);
  await expect(item(page, 'Satzung & Ordnungen')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a link to strangers opens beside the app, where its address can be read', async ({ page, demo, context }) => {
  await context.route('https://evil.example/**', (route) => route.fulfill({ contentType: 'text/html', body: 'Deine Sitzung ist abgelaufen.' }));
  await demo.signIn(page, 'anna');
  for (const path of ['login', 'Satzung.pdf']) {
    await page.goto(`${demo.address}/documents?redirect=${encodeURIComponent(`https://evil.example/${path}`)}`);
    const question = page.getByRole('dialog', { name: 'evil.example' });
    await expect(question).toBeVisible();
    await expect(page.locator('iframe, canvas')).toHaveCount(0);
    const opened = page.waitForEvent('popup');
    await question.getByRole('button', { name: 'Klicken zum Öffnen' }).click();
    await expect(await opened).toHaveURL(`https://evil.example/${path}`);
    await expect(question).toHaveCount(0);
  }
});

test('a document whose pages the browser can not draw says so, and can be downloaded', async ({ page, demo }) => {
  await page.addInitScript(() => (HTMLCanvasElement.prototype.getContext = () => null)); // as on a phone that has no memory left
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  await item(page, 'Leitfaden Regenwasser').getByRole('button').first().click();
  const viewer = page.getByRole('dialog');
  await expect(viewer.getByRole('alert').first()).toHaveText(cannotShow);
  const download = page.waitForEvent('download');
  await viewer.getByRole('button', { name: 'Herunterladen' }).first().click();
  expect((await download).suggestedFilename()).toContain('.pdf');
});

test('photos and films of a kind that the browser can not show are offered for download, those that did not come asked for again', async ({ page, demo }) => {
  const lost = 'documents/fruehjahr/Programm.pdf';
  await demo.rule({ path: `/files/${lost}`, status: 503 });
  const files = [
    ['IMG_1.HEIC', 'image/heic', 'documents/herbst/Programm.pdf', cannotShow],
    ['IMG_2.MOV', 'video/quicktime', 'documents/herbst/Programm.pdf', cannotShow],
    ['IMG_3.JPG', 'image/jpeg', lost, 'Bitte Internetverbindung prüfen'],
    ['IMG_4.MP4', 'video/mp4', lost, 'Bitte Internetverbindung prüfen'],
  ] as const;
  for (const [filename, mimetype, path] of files) await demo.data<StoredDocument>('documents').add({ filename, mimetype, path });
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  for (const [filename, , , text] of files) {
    await item(page, filename).getByRole('button').first().click();
    await expect(page.getByRole('dialog')).toContainText(text);
    await page.getByRole('button', { name: 'Schließen' }).click();
  }
});
