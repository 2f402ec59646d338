import type { Page } from '@playwright/test';

/** `opener` is the button that offers camera and gallery. */
export async function pickPhoto(page: Page, opener: string, file: string) {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  const chooser = page.waitForEvent('filechooser');
  await press(opener);
  await press('Foto/Video auswählen');
  await (await chooser).setFiles(file);
}
