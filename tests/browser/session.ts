/*
 * Steps that several tests share for signing in and out through the page itself, as a member
 * would.
 */
import { expect, type Page } from '@playwright/test';

export const feed = (page: Page) => page.getByRole('heading', { name: 'Neuigkeiten' });

export async function signIn(page: Page, account: string) {
  await page.getByPlaceholder('E-Mail-Adresse').fill(`${account}@example.org`);
  await page.getByPlaceholder('Passwort').fill('Demo-1234');
  await page.getByRole('button', { name: 'Login' }).click();
  // Returns only when the feed stands, so callers can go on at once. A login that is meant to fail
  // can't use this.
  await expect(feed(page)).toBeVisible();
}

export async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menü' }).filter({ visible: true }).dblclick();
  await page.getByText('Ausloggen').click();
  await page.getByRole('button', { name: 'Ja', exact: true }).click();
}
