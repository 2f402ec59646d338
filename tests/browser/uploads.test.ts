import { open, readFile, rm } from 'node:fs/promises';
import type { FileChooser, Page } from '@playwright/test';
import type { Media } from '../../src/state/media/media';
import { expect, test } from './demo';

test.use({ folder: 'dist/web-lists' }); // see pages/lists.tsx

const picture = (name: string) => `demo/files/feeds/${name}.webp`;

async function pick(page: Page, row: 'Foto/Video auswählen' | 'Dokument auswählen', files: Parameters<FileChooser['setFiles']>[0]) {
  await page.getByRole('button', { name: 'Anhänge' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: row }).click();
  await (await chooser).setFiles(files);
}

test.beforeEach(async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto('/?list=Attachments');
});

test('photos arrive small and in the order of their tiles, documents with or without their first page', async ({ page }) => {
  const remove = (name: string) => page.getByRole('button', { name: `Entfernen: ${name}`, exact: true }).first();
  await pick(page, 'Foto/Video auswählen', ['bridge', 'street', 'tower'].map(picture));
  const tall = await page.screenshot();
  await pick(page, 'Foto/Video auswählen', { name: 'tall.png', mimeType: 'image/png', buffer: tall });
  await pick(page, 'Dokument auswählen', { name: 'Kaputt.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7 damaged') });
  await pick(page, 'Dokument auswählen', 'demo/files/documents/herbst/Programm.pdf');
  const send = page.getByRole('button', { name: 'Senden' });
  await expect(send).toBeDisabled();
  await expect(send).toBeEnabled();

  const { x = 0, y = 0 } = (await remove('Bild 1').boundingBox()) ?? {};
  await remove('Bild 4').hover(); // a finger doesn't look where the tile's button begins
  await page.mouse.down();
  await page.waitForTimeout(500);
  await page.mouse.move(x + 20, y + 20, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText(/^\w+\.(webp|png)$/)).toHaveText(['tall.png', 'bridge.webp', 'street.webp', 'tower.webp']);
  await remove('Bild 2').click();
  await send.click();

  const { images, documents } = JSON.parse(await page.getByTestId('sent').innerText()) as Media;
  expect(images.map(({ fileName }) => fileName)).toEqual(['tall.png', 'street.webp', 'tower.webp']);
  expect(documents.map(({ fileName, thumb }) => [fileName, Boolean(thumb)])).toEqual([['Kaputt.pdf', false], ['Programm.pdf', true]]);
  const height = await page.evaluate(async (address) => (await createImageBitmap(await (await fetch(address)).blob())).height, images[0]?.url ?? '');
  expect(height).toBe(1600);
});

test('a file that is too large, refused or taken away leaves nothing behind', async ({ page, demo }, info) => {
  const send = page.getByRole('button', { name: 'Senden' });
  const close = () => page.getByRole('button', { name: 'OK', exact: true }).click();

  const film = info.outputPath('film.mp4');
  const file = await open(film, 'w');
  await file.truncate(2_048_000_001);
  await file.close();
  await pick(page, 'Foto/Video auswählen', film);
  await expect(page.getByText('Die maximale Dateigröße beträgt 2 GB!')).toBeVisible();
  await close();
  await rm(film);

  await demo.rule({ path: '/api/v4/upload/aws/image', status: 413, body: { message: 'Zu groß für uns.' } });
  await demo.rule({ path: '/api/v4/upload/aws/video', silent: true });
  await pick(page, 'Foto/Video auswählen', [picture('bridge'), 'demo/files/videos/mulde.mp4']);
  await expect(page.getByText('Zu groß für uns.')).toBeVisible();
  await close();
  await expect(page.getByRole('button', { name: /^Entfernen/ })).toHaveCount(2); // the film, as a tile and as a line
  await expect(send).toBeDisabled();
  await page.getByRole('button', { name: /^Entfernen/ }).first().click();
  await expect(send).toBeEnabled();
});

test('a photo that the browser can not show goes to nobody, and those picked with it do', async ({ page }) => {
  const heic = { name: 'IMG_1.HEIC', mimeType: 'image/heic', buffer: Buffer.from('ftypheic') };
  const photo = { name: 'park.webp', mimeType: 'image/webp', buffer: await readFile(picture('park')) };
  await pick(page, 'Foto/Video auswählen', [heic, photo]);
  await expect(page.getByText('Dieses Bild kann nicht gelesen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText(/^\S+\.(HEIC|webp)$/)).toHaveText(['park.webp']);
});

test('a film that tells no length shows none', async ({ page }) => {
  const film = await page.evaluate(async () => {
    const canvas = document.createElement('canvas');
    canvas.getContext('2d')?.fillRect(0, 0, 300, 150);
    const recorder = new MediaRecorder(canvas.captureStream(25), { mimeType: 'video/webm' });
    const recorded = new Promise<Blob>((resolve) => (recorder.ondataavailable = ({ data }) => resolve(data)));
    recorder.start();
    await new Promise((resolve) => setTimeout(resolve, 500));
    recorder.stop();
    return Array.from(new Uint8Array(await (await recorded).arrayBuffer()));
  });
  await pick(page, 'Foto/Video auswählen', { name: 'Aufnahme.webm', mimeType: 'video/webm', buffer: Buffer.from(film) });
  const video = page.locator('video').first();
  await expect.poll(() => video.evaluate(({ readyState }: HTMLVideoElement) => readyState)).toBeGreaterThan(0);
  await expect(page.getByText('NaN')).toHaveCount(0);
});
