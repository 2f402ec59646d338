import type { Page } from '@playwright/test';
import type { Folder, StoredDocument } from '../../demo/data/documents';
import { expect, test } from './demo';

const item = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });

async function choose(page: Page, name: string, action: string) {
  await item(page, name).getByRole('button', { name: /^Weitere Aktionen/ }).click();
  await page.getByRole('button', { name: action, exact: true }).click();
}

test('a member makes a folder, files a document in it, renames and moves it, and reads another', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();

  await demo.rule({ method: 'POST', path: '/api/folders/', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await page.getByRole('button', { name: 'Neuen Ordner erstellen' }).click();
  await page.getByRole('textbox').fill('Protokolle');
  await page.getByRole('button', { name: 'Erstellen', exact: true }).click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Erstellen', exact: true }).click();
  await item(page, 'Protokolle').getByRole('button', { name: 'Protokolle', exact: true }).click();
  await expect(page.getByText('../Protokolle')).toBeVisible();
  await expect(page.getByText('Hier sind (noch) keine Inhalte')).toBeVisible();

  await page.getByTestId('header').getByRole('button', { name: 'Anhänge' }).click();
  const picked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Dokument auswählen' }).click();
  await (await picked).setFiles({ name: 'Notiz #1.txt', mimeType: 'text/plain', buffer: Buffer.from('Hallo') });
  await page.getByRole('button', { name: 'Daten hochladen' }).click();
  await expect(item(page, 'Notiz #1.txt')).toContainText('Ich');

  await choose(page, 'Notiz #1.txt', 'Umbenennen');
  await page.getByRole('textbox').fill('Notiz 2.txt');
  await page.getByRole('button', { name: 'Umbenennen', exact: true }).click();
  await choose(page, 'Notiz 2.txt', 'Verschieben');
  await page.getByRole('button', { name: 'Satzung & Ordnungen' }).click();
  await page.getByRole('button', { name: 'Verschieben', exact: true }).click();
  await expect(item(page, 'Notiz 2.txt')).toHaveCount(0);
  const [folder] = (await demo.data<Folder>('folders').all()).filter(({ title }) => title === 'Protokolle');
  expect(folder?.creator).toBe('anna');
  expect((await demo.data<StoredDocument>('documents').all()).find(({ filename }) => filename === 'Notiz 2.txt')).toMatchObject({ parent: 'satzung' });

  await page.getByRole('button', { name: 'Zurück' }).click();
  await item(page, 'Leitfaden Regenwasser').getByRole('button').first().click();
  await expect(page.getByRole('dialog').locator('canvas').first()).toBeVisible();
  expect(await demo.data<StoredDocument>('documents').get('leitfaden')).toMatchObject({ seen: 1 });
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
