import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import type { Account, DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';

async function openProfile(page: Page, demo: DemoAssociation, account: Account) {
  await demo.signIn(page, account);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).click();
}
const tab = (page: Page) => page.getByRole('tabpanel').filter({ visible: true });
const save = (page: Page) => tab(page).getByRole('button', { name: 'Speichern' }).click();
const answer = (page: Page, name = 'OK') => page.getByRole('button', { name, exact: true }).click();

test('basic data wait for a slow file and survive a refusal, and a new address asks once for its confirmation', async ({ page, demo }) => {
  await openProfile(page, demo, 'anna');
  const lastname = page.getByRole('textbox', { name: 'Nachname' });
  await lastname.fill('');
  await save(page);
  await expect(page.getByText('Dieses Feld wird benötigt.')).toBeVisible();
  expect(await demo.requests('/api/v2/profile/basic')).toEqual([]);
  await lastname.fill('Maier');
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('anna@neu.example.org');

  await demo.rule({ path: '/api/v4/upload/aws/document', delay: 700 });
  await demo.rule({ path: '/api/v2/profile/basic', status: 400, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await page.getByRole('button', { name: 'Dokumente zu dir hinzufügen' }).click();
  const picked = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Dokument auswählen' }).click();
  await (await picked).setFiles({ name: 'Vita.pdf', mimeType: 'application/pdf', buffer: Buffer.from('Hallo') });
  await save(page);
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await answer(page);
  await save(page);
  await expect(page.getByText('Neuer Wert: "anna@neu.example.org"')).toBeVisible();
  await answer(page);
  await expect(page.getByText('Bestätigung via Mail ausstehend')).toBeVisible();

  const stored = await demo.data<Member>('members').get('anna');
  expect(stored).toMatchObject({ lastname: 'Maier', email: 'anna@example.org', unverifiedFields: [{ field: 'email', shown: true }] });
  expect(stored.attachments?.pdf?.map(({ fileName }) => fileName)).toEqual(['Programm.pdf', 'Vita.pdf']);
  await save(page);
  await expect(page.getByText('Profil aktualisiert')).toBeVisible();
});
