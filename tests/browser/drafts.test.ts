import type { Page } from '@playwright/test';
import type { Kreis } from '../../demo/data/kreise';
import type { Zorvel } from '../../demo/data/zorvel';
import type { DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });
const post = (page: Page) => field(page, 'Schreibe hier eine Nachricht');

async function signIn(page: Page, account: string) {
  await page.getByPlaceholder('E-Mail-Adresse').fill(`${account}@example.org`);
  await page.getByPlaceholder('Passwort').fill('Demo-1234');
  await button(page, 'Login').click();
  await expect(post(page)).toBeVisible();
}

async function signOut(page: Page) {
  await button(page, 'Menü').click();
  await page.getByText('Ausloggen').click();
  await button(page, 'Ja').click();
}

/** The session is over when this path is asked for. */
async function expire(page: Page, demo: DemoAssociation, path: string, send: () => Promise<unknown>) {
  await demo.rule({ path, status: 401, body: { Boolean: false } });
  await send();
  await expect(page.getByText('Error 401. Bitte loggen Sie sich erneut ein.')).toBeVisible();
  await demo.removeRules();
  await button(page, 'OK').click();
}

test('a post that an expired session has refused waits for the same member, and is gone once he signs out', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await post(page).fill('Zwanzig Minuten Arbeit');
  await pickPhoto(page, 'Anhänge', 'demo/files/feeds/thumb/bridge.webp');
  await button(page, 'Senden').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('checkbox', { name: /^Junge Planer/ }).click();
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await expire(page, demo, '/api/v4/post', () => button(page, 'Ja').click());

  await page.reload();
  await signIn(page, 'cem');
  await expect(post(page)).toHaveValue('Zwanzig Minuten Arbeit');
  await expect(button(page, /^Entfernen/)).toBeVisible(); // the photo
  await signOut(page);
  await signIn(page, 'cem');
  await expect(post(page)).toHaveValue('');
  await page.reload();
  await expect(post(page)).toHaveValue('');
});

test('a photo alone is there after a reload, and of one that was still going up the member is told', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await pickPhoto(page, 'Anhänge', 'demo/files/feeds/thumb/bridge.webp');
  await expect(button(page, 'Senden')).toBeEnabled();
  const upload = await holdBack(page, 'POST', '/api/v4/upload/aws/image*');
  await pickPhoto(page, 'Anhänge', 'demo/files/feeds/night.webp');
  await upload.isAsked;
  await page.reload();
  upload.letThrough();
  await expect(page.getByText(/^Beim Schließen waren noch nicht alle Dateien hochgeladen/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, /^Entfernen/)).toHaveCount(1);
});

test('a new event outlives an expired session and a reload, with its picture', async ({ page, demo }) => {
  const open = async () => {
    await button(page, 'Menü').click();
    await button(page, 'Veranstaltungen').click();
    await button(page, 'Hinzufügen').click();
  };
  await demo.signIn(page, 'anna');
  await open();
  await field(page, 'Titel').fill('Lampionfahrt');
  await pickPhoto(page, 'Titelbild hinzufügen', 'demo/files/feeds/night.webp');
  await button(page, 'Gruppenchat(s) wählen').click();
  await page.getByRole('checkbox', { name: 'Vorstand' }).click();
  await button(page, 'Auswählen').click();
  await page.getByRole('combobox', { name: 'Veranstalter' }).fill('Wir');
  await field(page, 'Ort').fill('Urbanhafen');
  await expire(page, demo, '/api/events', () => button(page, 'Speichern & Senden').click());
  await signIn(page, 'anna');
  await open();
  await expect(field(page, 'Titel')).toHaveValue('Lampionfahrt');
  await expect(button(page, 'Titelbild ändern')).toBeVisible();
  await page.reload();
  await open();
  await expect(field(page, 'Ort')).toHaveValue('Urbanhafen');
  await expect(button(page, 'Titelbild ändern')).toBeVisible();
});

test('what an administrator changes about a circle outlives a look at a member and a reload, and goes when he says so', async ({ page, demo }) => {
  const open = async () => {
    await button(page, 'Menü').click();
    await button(page, /^Gruppenchats/).click();
    await row(page, 'Schwammstadt').getByRole('button').click();
    await button(page, 'Mitglieder').last().click();
  };
  await demo.signIn(page, 'anna');
  await open();
  await button(page, 'Bearbeiten').click();
  await field(page, 'Beschreibung').fill('Neu');
  await row(page, 'Bert').first().getByRole('button').first().click();
  await button(page, 'Zurück').click();
  await expect(field(page, 'Beschreibung')).toHaveValue('Neu');
  await page.reload();
  await open();
  await expect(field(page, 'Beschreibung')).toHaveValue('Neu');
  await button(page, 'Speichern').click();
  await expect(field(page, 'Beschreibung')).toHaveCount(0);
  expect(await demo.data<Kreis>('kreise').get('schwammstadt')).toMatchObject({ description: 'Neu' });

  await button(page, 'Bearbeiten').click();
  await field(page, 'Beschreibung').fill('Noch neuer');
  await button(page, 'Zurück').click();
  await button(page, 'Abbrechen').click();
  await expect(field(page, 'Beschreibung')).toHaveValue('Noch neuer');
  await button(page, 'Zurück').click();
  await button(page, 'Nicht speichern').click();
  await button(page, 'Mitglieder').last().click();
  await expect(button(page, 'Bearbeiten')).toBeVisible();
});

test('a poll that was begun is there again after Escape and a reload, until its cross gives it up', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  const open = async () => {
    await button(page, 'Anhänge').click();
    await button(page, 'Umfrage').click();
  };
  await open();
  await field(page, 'Frage').fill('Wie viele Bäume?');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.reload();
  await open();
  await expect(field(page, 'Frage')).toHaveValue('Wie viele Bäume?');
  await button(page, 'Schließen').click();
  await open();
  await expect(field(page, 'Frage')).toHaveValue('');

  // A new one replaces the saved one, and the changes of that.
  const save = async (question: string) => {
    for (const [name, text] of [['Frage', question], ['Option 1', 'Ja'], ['Option 2', 'Nein']] as const) await field(page, name).fill(text);
    await button(page, 'Speichern').click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await save('Reicht das?');
  await button(page, 'Umfrage').click();
  await field(page, 'Frage').fill('Reicht das wirklich?');
  await page.keyboard.press('Escape');
  await button(page, 'Anhänge').click();
  await button(page, 'Umfrage').last().click();
  await save('Kommt ihr?');
});

test("a unit's text that was still on its way when the page closed is there at the next visit", async ({ page, demo }) => {
  const open = async () => {
    await button(page, 'Menü').click();
    await button(page, 'Suche').click();
    await page.getByRole('tab', { name: 'Gruppe' }).click();
    await button(page, /^Regionalgruppe Berlin/).last().click();
    await button(page, 'Bearbeiten').click();
  };
  await demo.signIn(page, 'anna');
  await open();
  const save = await holdBack(page, 'PATCH', '/api/zorvel/berlin');
  await field(page, 'Treffpunkt:').fill('Gasthaus');
  await field(page, 'Treffpunkt:').pressSequentially(' zur Post');
  await save.isAsked;
  await page.reload();
  save.letThrough();
  await open();
  await expect(field(page, 'Treffpunkt:')).toHaveValue('Gasthaus zur Post');
  await button(page, 'Speichern').click();
  const unit = demo.data<Zorvel>('zorvel');
  await expect.poll(async () => (await unit.get('berlin')).locationName).toBe('Gasthaus zur Post');

  // It has arrived, but the answer hasn't. What somebody else writes after that stays.
  await button(page, 'Bearbeiten').click();
  await loseAnswer(page, '/api/zorvel/berlin', 'PATCH');
  await field(page, 'Treffpunkt:').fill('Gasthaus zum Hirsch');
  await expect.poll(async () => (await unit.get('berlin')).locationName).toBe('Gasthaus zum Hirsch');
  await page.reload();
  await unit.change('berlin', { locationName: 'Bibliothek' });
  await open();
  await expect(field(page, 'Treffpunkt:')).toHaveValue('Bibliothek');
  await button(page, 'Speichern').click();
  await expect(button(page, 'Bearbeiten')).toBeVisible();
  expect((await unit.get('berlin')).locationName).toBe('Bibliothek');
});
