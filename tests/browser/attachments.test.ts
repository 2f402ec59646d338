import type { Page } from '@playwright/test';
import type { Post } from '../../demo/data/posts';
import type { DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { handleFirst, holdBack } from './holdBack';

/** Opens the feed with the files of this post at its top. */
async function openFeedWith(id: string, demo: DemoAssociation, page: Page) {
  const posts = demo.data<Post>('posts');
  const { images, videos, documents } = await posts.get(id);
  await posts.change('hallo', { images, videos, documents });
  await posts.remove(id);
  await demo.signIn(page, 'anna');
}

async function swipe(page: Page, distance: number) {
  await page.mouse.move(195 - distance / 2, 400);
  await page.mouse.down();
  await page.mouse.move(195 + distance / 2, 405, { steps: 5 });
  await page.mouse.up();
}

test('all seven pictures of a post can be seen, from the one that was tapped', async ({ page, demo }) => {
  await openFeedWith('galerie', demo, page);
  await page.getByRole('button', { name: 'Bild 5/7' }).filter({ hasText: '+2' }).click();
  const picture = (number: number) => page.getByRole('img', { name: `Bild ${number}/7` });
  await picture(5).hover(); // waits until the second half of a double tap would have come
  await swipe(page, -250); // more than half the page: turns it however slowly
  await expect(picture(6)).toBeVisible();
  await page.keyboard.press('ArrowRight');
  await expect(picture(7)).toBeVisible();

  await picture(7).dblclick();
  await swipe(page, 150); // moves the zoomed picture
  await expect(picture(7)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
});

test('two documents of one name show their own pages, though the reader came late, and are downloaded whole', async ({ page, demo }) => {
  await handleFirst(page, '/pdf.worker*', (route) => route.abort()); // a tunnel
  await openFeedWith('programme', demo, page);
  await page.getByRole('button', { name: 'Programm.pdf' }).first().click();
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect(page.locator('canvas').first()).toContainText('Programm Frühjahr');
  await page.getByRole('button', { name: 'Schließen' }).click();
  for (const [place, title] of ['Programm Frühjahr', 'Programm Herbst'].entries()) {
    await page.getByRole('button', { name: 'Programm.pdf' }).nth(place).click();
    await expect(page.locator('canvas').first()).toContainText(title);
    await page.getByRole('button', { name: 'Schließen' }).click();
  }

  await page.getByRole('button', { name: 'Programm.pdf' }).first().click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Herunterladen' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  expect((await download).suggestedFilename()).toBe('Programm.pdf');
});

test('a document that is gone is neither shown nor saved', async ({ page, demo }) => {
  await openFeedWith('programme', demo, page);
  await demo.rule({ path: '/files/documents/*', status: 404 });
  await page.getByRole('button', { name: 'Programm.pdf' }).first().click();
  await expect(page.getByRole('button', { name: 'Aktualisieren' })).toBeVisible();
  await page.getByRole('button', { name: 'Herunterladen' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText('Unbekannter Fehler')).toBeVisible();
});

test('a video is loaded when it is tapped, and one that fails shows its picture again', async ({ page, demo }) => {
  await openFeedWith('film', demo, page);
  const poster = page.getByRole('button', { name: 'Video abspielen 0.16MB' });
  await expect(poster).toBeVisible();
  const requests = async () => (await demo.requests('/files/videos/mulde.mp4')).map(({ method }) => method);
  expect(await requests()).toEqual(['HEAD']);

  await demo.rule({ path: '/files/videos/mulde.mp4', status: 404, times: 1 });
  const film = await holdBack(page, 'GET', '/files/videos/mulde.mp4');
  await poster.click();
  await expect(page.locator('video')).toHaveCount(1);
  film.letThrough();
  await expect(page.locator('video')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Herunterladen' })).toBeVisible(); // another app may play what this browser can't
  await poster.click();
  await expect(poster).toHaveCount(0);
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
});
