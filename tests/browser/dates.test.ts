import type { Page } from '@playwright/test';
import type { Event } from '../../demo/data/events';
import type { Member } from '../../demo/data/members';
import { expect, test } from './demo';
import { openPanel } from './tabs';

const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });

async function open(page: Page, entry: string | RegExp) {
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: entry, disabled: false }).last().click();
}

test('a message grows older while it is looked at', async ({ page, demo }) => {
  await page.clock.install();
  await demo.signIn(page, 'anna');
  await open(page, /^Private Nachrichten/);
  await row(page, 'Bert').getByRole('button').first().click();
  await page.getByRole('textbox', { name: 'Nachricht eingeben' }).fill('Kommst du auch?');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(row(page, 'Kommst du auch?')).toContainText('jetzt');
  await page.clock.fastForward('02:00');
  await expect(row(page, 'Kommst du auch?')).toContainText('vor 2 Minuten');
});

test('a calendar that is open over New Year moves on to the new day, also with an event that never ends', async ({ page, demo }) => {
  const events = demo.data<Event>('events');
  await events.add({ title: 'Silvesterball', startDate: '2026-12-31T21:00:00.000Z', endDate: '2027-01-01T02:00:00.000Z', hideEndDate: true });
  await events.add({ title: 'Ausstellung', startDate: '2026-12-30T09:00:00.000Z', endDate: '9999-12-31T22:59:59.000Z', hideEndDate: true });
  await page.clock.install({ time: '2026-12-31T22:58:00.000Z' });
  await demo.signIn(page, 'anna');
  await open(page, 'Veranstaltungen');
  await expect(page.getByRole('radio', { name: /^31. Dezember 2026/ })).toBeChecked();
  await expect(row(page, 'Silvesterball')).toContainText('Beginn:22:00');

  await page.clock.fastForward('05:00');
  await expect(page.getByRole('radio', { name: /^01. Januar 2027/ })).toBeChecked();
  await expect(row(page, 'Silvesterball')).toContainText('31.12.2026 um 22:00');
  await page.getByRole('tab', { name: 'Agenda' }).click();
  await expect(row(page, 'Ausstellung').first()).toContainText('30.12.2026 um 10:00');
});

test.describe('in New Zealand', () => {
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('a birthday is the day that was chosen', async ({ page, demo }) => {
    await demo.signIn(page, 'anna');
    await open(page, 'Profil');
    await page.getByRole('button', { name: 'Geburtsdatum: 17. Mai 1986' }).click();
    await page.getByRole('combobox', { name: 'Tag' }).selectOption('1');
    await page.getByRole('dialog').getByRole('button', { name: 'Speichern' }).click();
    await openPanel(page).getByRole('button', { name: 'Speichern' }).click();
    await expect(page.getByText('Profil aktualisiert')).toBeVisible();
    expect((await demo.data<Member>('members').get('anna')).birthday).toBe('1986-05-01T12:00:00.000Z');
    await expect(page.getByRole('button', { name: 'Geburtsdatum: 01. Mai 1986' })).toBeVisible();
  });
});
