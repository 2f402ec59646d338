import type { Page } from '@playwright/test';
import type { Event } from '../../demo/data/events';
import { expect, test } from './demo';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const save = (page: Page) => button(page, 'Speichern & Senden');

async function openNew(page: Page) {
  await button(page, 'Menü').click();
  await button(page, 'Veranstaltungen').click();
  await button(page, 'Hinzufügen').click();
}

test('a refused new event costs nothing that was typed, and is sent again as it stands', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openNew(page);
  await page.getByRole('checkbox', { name: 'Teilnehmerzahl ist begrenzt' }).click();
  await save(page).click();
  await expect(field(page, 'Titel')).toBeFocused();
  await expect(field(page, 'Titel')).toBeInViewport();
  expect(await demo.requests('/api/events')).toHaveLength(0);

  await field(page, 'Titel').fill('Lampionfahrt');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Titelbild hinzufügen').click();
  await button(page, 'Foto/Video auswählen').click();
  await (await chooser).setFiles('demo/files/feeds/night.webp');
  await page.getByRole('combobox', { name: 'Veranstalter' }).fill('regio');
  await page.getByRole('option', { name: 'Regionalgruppe Berlin-Brandenburg' }).click();
  await field(page, 'Ort').fill('Urbanhafen');
  await button(page, 'Gruppenchat(s) wählen').click();
  await page.getByRole('checkbox', { name: 'Vorstand' }).click();
  await button(page, 'Auswählen').click();
  await field(page, 'Eingeladene externe Gäste').fill('gast@example.org');
  for (const title of ['Start', 'Ziel']) {
    await button(page, 'Programmpunkt hinzufügen').click();
    const part = page.locator('[id^="parts["][id$=".title"]').last();
    await part.fill(title);
    await page.locator('[id^="parts["][id$=".location"]').last().fill('Kai');
    await page.locator('[id^="parts["][id$=".description"]').last().fill('Mit Licht');
  }
  await page.getByRole('checkbox', { name: 'Teilnehmer', exact: true }).first().click();
  await button(page, 'Programmpunkt löschen').first().click();
  await expect(page.getByRole('checkbox', { name: 'Teilnehmer', exact: true })).not.toBeChecked();
  await field(page, 'Maximale Teilnehmeranzahl').fill('10,5');
  await save(page).click();
  await expect(page.getByText('Die Teilnehmerzahl muss eine ganze Zahl sein.')).toBeVisible();
  await button(page, 'OK').click();

  await field(page, 'Maximale Teilnehmeranzahl').fill('10');
  await save(page).dblclick();
  await expect(page.getByText('Veranstaltung erstellt')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('Lampionfahrt').filter({ visible: true })).toBeVisible();
  const made = (await demo.data<Event>('events').all()).filter(({ title }) => title === 'Lampionfahrt');
  expect(made).toMatchObject([{ participantsLimit: 10, invitedKreises: ['vorstand'], invitedMails: ['gast@example.org'], images: [{}], parts: [{ title: 'Ziel', maxMembers: 0 }] }]);
});
