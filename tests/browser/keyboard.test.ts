import type { Post } from '../../demo/data/posts';
import { expect, test } from './demo';

test.use({ hasTouch: false, isMobile: false });

test('without a mouse: dialogs lie one above the other, one Escape closes one, and no key pressed twice answers them', async ({ page, demo }) => {
  await demo.data('members').change('anna', { acknowledgeAgb: null });
  await demo.data<Post>('posts').change('umfrage', { createdAt: new Date().toISOString() });
  await demo.signIn(page, 'anna');
  const dialog = page.getByRole('dialog');
  const { keyboard } = page;

  await expect(dialog).toBeFocused(); // its cross signs out
  await page.getByRole('button', { name: 'Zustimmen' }).press('Enter');
  await expect(dialog).toHaveCount(0);

  const options = page.getByRole('radiogroup').first().getByRole('radio');
  await options.first().press('ArrowUp');
  await expect(options.last()).toBeFocused();
  await keyboard.press('Tab');
  await expect(page.getByRole('button', { name: '24 Stimmen' })).toBeFocused(); // none was added on the way

  const more = page.getByRole('button', { name: 'Weitere Aktionen' }).first();
  await more.focus();
  await Promise.all([keyboard.down('Enter'), keyboard.up('Enter'), keyboard.down('Enter'), keyboard.up('Enter')]);
  const remove = dialog.getByRole('button', { name: 'Beitrag löschen' });
  await page.waitForTimeout(350);
  await expect(dialog.getByRole('button', { name: 'Beitrag bearbeiten' })).toBeFocused();
  await keyboard.press('Tab');
  await expect(remove).toBeFocused();
  await keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Beitrag löschen' })).toBeFocused();
  await keyboard.press('Escape');
  await expect(more).toBeFocused();

  const menu = page.getByRole('button', { name: 'Menü' }).first();
  await menu.press('Enter');
  await keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Über' })).toBeFocused();
  const signOut = page.getByRole('button', { name: 'Ausloggen' });
  await signOut.press('Enter');
  await expect(dialog).toBeFocused();
  await keyboard.press('Escape');
  await expect(signOut).toBeFocused();
  await keyboard.press('Escape');
  await expect(menu).toBeFocused();

  const picture = page.getByRole('button', { name: /^Bild/ }).first();
  await picture.press('Enter');
  await expect(dialog).toBeFocused();
  await keyboard.press('Escape');
  await expect(picture).toBeFocused();
});

test('without a mouse: what is cut off takes no focus, and the way back leads to the row where it began', async ({ page, demo }) => {
  const content = `${'Eine lange Geschichte. '.repeat(80)} https://example.org/ende`;
  await demo.data<Post>('posts').change('lang', { createdAt: new Date().toISOString(), content });
  await demo.signIn(page, 'anna');
  await expect(async () => { // a long post is cut off a moment after it is drawn
    await page.getByRole('button', { name: 'Weitere Aktionen' }).first().focus();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: 'Mehr lesen' }).first()).toBeFocused({ timeout: 500 });
  }).toPass();

  await page.getByRole('button', { name: 'Menü' }).press('Enter');
  await page.getByRole('button', { name: 'Suche' }).press('Enter');
  await page.getByRole('tab', { name: 'Stadt' }).press('Enter');
  const town = page.getByRole('button', { name: /^Essen/ });
  await town.press('Enter');
  await expect(page.getByRole('heading', { name: /^Essen/ })).toBeVisible();
  const back = page.getByRole('button', { name: 'Zurück' }).filter({ visible: true });
  await page.keyboard.press('Tab');
  await expect(back).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(town).toBeFocused();

  await page.goto(`${demo.address}/calendar/werkstatt`);
  await page.getByRole('button', { name: 'Gast eintragen' }).press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await expect(page.getByText('Dieses Feld wird benötigt.')).toHaveCount(0);
});

test('without a mouse: what is written comes before a list without end, and the focus stays where something is left to do', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const { keyboard } = page;
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeFocused();
  await expect(page.getByRole('textbox')).toBeVisible();
  await keyboard.press('Tab');
  await keyboard.press('Tab');
  await expect(page.getByRole('textbox')).toBeFocused();

  await page.getByRole('button', { name: 'Zusagen' }).first().press('Enter');
  await expect(page.getByRole('button', { name: 'Absagen' }).first()).toBeFocused();

  await page.getByRole('button', { name: 'Menü' }).press('Enter');
  await page.getByRole('button', { name: 'Veranstaltungen' }).press('Enter');
  await page.getByRole('button', { name: 'Hinzufügen' }).press('Enter');
  await page.getByRole('textbox', { name: 'Titel' }).fill('Lesekreis');
  const guest = page.getByRole('textbox', { name: 'Eingeladene externe Gäste' });
  await guest.fill('uli@example.org');
  await guest.press('Enter');
  await keyboard.type('ute@example.org');
  await expect(guest).toHaveValue('ute@example.org');
  await keyboard.press('Enter');
  await page.getByRole('button', { name: 'Speichern & Senden' }).press('Enter');
  await expect(page.getByRole('combobox', { name: 'Veranstalter' })).toBeFocused();
  await expect(page.getByText('Dieses Feld wird benötigt.').first()).toBeVisible();
  await keyboard.press('Tab');
  await expect(page.getByRole('button', { name: /^Beginn/ }).first()).toBeFocused();
});

test('without a mouse: whoever has removed a row or opened a folder goes on there, not at the top of the page', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const { keyboard } = page;
  const open = async (name: string) => {
    await page.getByRole('button', { name: 'Menü' }).filter({ visible: true }).press('Enter');
    await page.getByRole('button', { name }).press('Enter');
  };
  await open('Kontakte');
  await page.getByRole('button', { name: 'Entfernen: Annegret Roth' }).press('Enter');
  await page.getByRole('button', { name: 'Ja' }).press('Enter');
  await expect(page.getByText('Annegret Roth')).toHaveCount(0);
  await keyboard.press('Tab');
  await expect(page.getByRole('button', { name: /^Ayşe Kühn/ })).toBeFocused();

  await open('Dokumente');
  await page.getByRole('button', { name: /^Archiv/ }).press('Enter');
  await expect(page.getByText(/^\.\.\/Archiv/)).toBeVisible();
  await expect(page.getByText('Programm.pdf')).toBeVisible();
  await keyboard.press('Tab');
  await expect(page.locator('[data-row]:visible').first().getByRole('button').first()).toBeFocused();
});
