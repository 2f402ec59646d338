import type { Page } from '@playwright/test';
import { expect, test } from './demo';

const cluster = (page: Page, count: number) => page.getByRole('button', { name: `${count} Nutzer` });
const box = (page: Page, name: RegExp | string) => page.getByRole('checkbox', { name });

async function openMap(page: Page) {
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Karte' }).click();
}

test('a member finds those of one town on the map and comes back to the same view', async ({ page, demo }) => {
  await demo.rule({ path: '/files/map/*', status: 500 });
  await demo.signIn(page, 'anna');
  await openMap(page);
  await expect(box(page, 'Nicht erneut anzeigen')).toBeChecked();
  await page.getByRole('button', { name: 'Verstanden' }).click();

  await page.getByRole('button', { name: 'Auswählen' }).click();
  await box(page, 'Alle').click();
  await box(page, 'Regionalgruppe Mitteldeutschland').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Auswählen' }).click();
  await cluster(page, 8).click();
  await cluster(page, 2).click();
  await expect(page.getByRole('button', { name: 'Vergrößern' })).toBeDisabled();
  const before = await cluster(page, 2).boundingBox();
  await cluster(page, 2).press('Enter');
  const members = page.getByRole('dialog').locator('[data-row]');
  await expect(members).toHaveCount(2);
  await expect(members.first()).toContainText('99084 Erfurt');
  await members.first().getByRole('button').click();
  await expect(page.getByText('Erfurt').last()).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(cluster(page, 2)).toBeVisible();
  expect(await cluster(page, 2).boundingBox()).toEqual(before);
});

test('a map that could not be loaded says so; who hides is gone from it, and stays so', async ({ page, demo }) => {
  await demo.rule({ path: '/api/map', status: 503, body: { Boolean: false, Status: 'Die Karte macht Pause.' }, times: 1 });
  await demo.signIn(page, 'cem');
  await openMap(page);
  await page.getByRole('button', { name: 'Verstanden' }).click();
  await expect(page.getByText('Die Karte macht Pause.')).toBeVisible();
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  const shown = async () => {
    const names = await page.getByRole('button', { name: /^\d+ Nutzer$/ }).evaluateAll((marks) => marks.map((mark) => Number.parseInt(mark.getAttribute('title') ?? '', 10)));
    return names.reduce((sum, count) => sum + count, 0);
  };
  await expect.poll(shown).toBeGreaterThan(40);
  const all = await shown();
  await page.getByRole('button', { name: 'Datenschutzhinweis' }).click();
  await box(page, /^Mich nicht/).click();
  await expect(box(page, /^Mich nicht/)).toBeChecked();
  await page.getByRole('button', { name: 'Verstanden' }).click();
  await expect.poll(shown).toBe(all - 1);

  await page.reload();
  await openMap(page);
  await page.getByRole('button', { name: 'Datenschutzhinweis' }).click();
  await expect(box(page, /^Mich nicht/)).toBeChecked();
});

test('a map that was open before speaks the language that was chosen since', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openMap(page);
  await page.getByRole('button', { name: 'Verstanden' }).click();
  await expect(page.getByRole('button', { name: /^\d+ Nutzer$/ }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true }).click();
  await page.getByRole('button', { name: /^Sprache/ }).click();
  await page.getByRole('button', { name: 'English (English)' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Map' }).click();
  await expect(page.getByRole('button', { name: /^\d+ Users$/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Zoom in' })).toBeVisible();
});
