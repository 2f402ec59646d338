import type { Page } from '@playwright/test';
import { expect, test } from './demo';

const field = (page: Page) => page.getByRole('textbox', { name: 'Nachricht eingeben' });
const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });

async function openDialog(page: Page, partner: string) {
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: /^Private Nachrichten/ }).click();
  await row(page, partner).getByRole('button').first().click();
  await expect(row(page, 'Großartig, danke')).toBeVisible();
}

test('two members write to each other, and a refused message comes back', async ({ page, context, demo }) => {
  const berts = await (await context.browser()!.newContext()).newPage();
  await demo.signIn(page, 'anna');
  await demo.signIn(berts, 'bert');
  await openDialog(page, 'Bert');
  await openDialog(berts, 'Anna');
  await field(page).fill('Kommst du auch?');
  await field(page).press('Tab');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(row(berts, 'Kommst du auch?')).toHaveCount(1);
  await field(berts).fill('Bin unterwegs.');
  await berts.getByRole('button', { name: 'Senden' }).click();
  await expect(row(page, 'Bin unterwegs.')).toHaveCount(1);
  await expect(row(page, 'Kommst du auch?')).toHaveCount(1);

  await demo.rule({ path: '/realtime/*', method: 'PATCH', status: 403, times: 1 });
  await field(page).fill('Bis gleich!');
  await page.getByRole('button', { name: 'Senden' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(field(page)).toHaveValue('Bis gleich!');
  await expect(row(page, 'Bis gleich!')).toHaveCount(0);
  await berts.context().close();
});
