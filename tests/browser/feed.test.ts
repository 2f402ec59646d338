import type { Page } from '@playwright/test';
import { formerMember } from '../../demo/data/members';
import type { Post } from '../../demo/data/posts';
import { expect, test } from './demo';
import { holdBack } from './holdBack';

/** The card that shows this text. */
const card = (page: Page, text: string) => page.locator('[data-row]').filter({ hasText: text });
const like = (page: Page, text: string) => card(page, text).getByRole('button', { name: 'Like', exact: true });

async function scroll(page: Page, distance: number, until: () => Promise<boolean>) {
  await page.mouse.move(195, 500);
  await expect.poll(async () => {
    await page.mouse.wheel(0, distance);
    return until();
  }).toBe(true);
}

async function choose(page: Page, text: string, action: string) {
  await card(page, text).getByRole('button', { name: 'Weitere Aktionen' }).click();
  await page.getByRole('button', { name: action }).click();
}

const park = 'Der neue Stadtteilpark';
const poll = 'Für den Leitfaden brauchen wir';

test('a like is still there after scrolling far away and back, and can be taken back', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await like(page, park).click();
  await expect(card(page, park).getByRole('button', { name: 'Likes (28)' })).toBeVisible();
  await scroll(page, 3000, async () => (await card(page, park).count()) === 0);
  await scroll(page, -3000, () => like(page, park).isVisible());
  await expect(like(page, park)).toHaveAttribute('aria-pressed', 'true');

  await like(page, park).click();
  await expect(card(page, park).getByRole('button', { name: 'Likes (27)' })).toBeVisible();
  await expect.poll(async () => (await demo.requests('/api/v2/post/unlike')).map(({ body }) => body)).toEqual([{ unliked_user: 'anna', post_id: 'hallo' }]);
});

test('a refused like is taken back, with the reason', async ({ page, demo }) => {
  await demo.rule({ path: '/api/v2/post/like', status: 403, body: { Boolean: false, Status: 'Dieser Beitrag ist geschlossen.' } });
  const liking = await holdBack(page, 'POST', '/api/v2/post/like');
  await demo.signIn(page, 'anna');
  await like(page, park).click();
  await expect(like(page, park)).toHaveAttribute('aria-pressed', 'true');
  liking.letThrough();
  await expect(page.getByText('Dieser Beitrag ist geschlossen.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(like(page, park)).toHaveAttribute('aria-pressed', 'false');
});

test('whoever asks on a slow line who likes a post sees that the list is coming, and can like it meanwhile', async ({ page, demo }) => {
  const list = await holdBack(page, 'GET', '/LikesModal-*.js');
  await demo.signIn(page, 'anna');
  await card(page, park).getByRole('button', { name: 'Likes (27)' }).click();
  await expect(card(page, park).getByRole('progressbar')).toBeVisible();
  await like(page, park).click();
  list.letThrough();
  await expect(page.getByRole('dialog', { name: 'Likes (28)' })).toBeVisible();
});

test('an administrator pins a post for a week and unpins it', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await choose(page, poll, '1 Woche');
  const first = page.locator('[data-row]').first();
  await expect(first).toContainText(poll);
  await expect(first).toContainText('Angepinnt.');
  const { pinnedUntil = '' } = await demo.data<Post>('posts').get('umfrage');
  expect((Date.parse(pinnedUntil) - Date.now()) / 86_400_000).toBeCloseTo(7, 1);

  await choose(page, poll, 'Nicht mehr anpinnen');
  await expect(first).not.toContainText('Angepinnt.');
  await expect(first).toContainText(poll);
});

test('a post is hidden from guests when the server has agreed, and deleted when its author insists', async ({ page, demo }) => {
  await demo.rule({ path: '/api/v2/post/umfrage', method: 'PUT', status: 403, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 });
  await demo.signIn(page, 'anna');
  await choose(page, poll, 'Für Gäste verbergen');
  await expect(page.getByText('Das geht gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  const edited = `${poll} noch Fotos.`;
  await demo.data<Post>('posts').change('umfrage', { content: edited });
  await choose(page, poll, 'Für Gäste verbergen');
  await expect(page.getByText('Der Beitrag ist jetzt für Gäste nicht mehr sichtbar.')).toBeVisible();
  expect(await demo.data<Post>('posts').get('umfrage')).toMatchObject({ content: edited, showToGuests: 'no' });
  await page.getByRole('button', { name: 'OK' }).click();

  await choose(page, poll, 'Beitrag löschen');
  await page.getByRole('button', { name: 'Abbrechen' }).click();
  await choose(page, poll, 'Beitrag löschen');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(card(page, poll)).toHaveCount(0);
  expect((await demo.data<Post>('posts').all()).map(({ _id }) => _id)).not.toContain('umfrage');
});

test('pulling down shows what is new and marks it as seen', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await expect(card(page, park)).toBeVisible();
  await demo.data<Post>('posts').add({ content: 'Gerade eben geschrieben.', sender: formerMember, liked_users: [formerMember] });
  const asked = async (path: string) => (await demo.requests(path)).length;
  const pages = await asked('/api/v2/post/news/1/5');
  await page.mouse.move(195, 150);
  await page.mouse.down();
  await page.mouse.move(195, 450, { steps: 5 });
  await page.mouse.up();
  await expect(card(page, 'Gerade eben geschrieben.')).toBeVisible();
  expect(await asked('/api/v2/post/news/1/5')).toBe(pages + 1);
  expect(await asked('/api/notifications/new-post/seen')).toBe(2);
});

test("a guest reaches the end of the feed once, and doesn't see who likes a post", async ({ page, demo }) => {
  await demo.signIn(page, 'gabi');
  await card(page, park).getByRole('button', { name: /Likes/ }).click();
  await expect(page.getByText('Die Liste der Likes sind nur für Mitglieder einsehbar.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  const end = page.getByText('Ältere Beiträge sind nur für Mitglieder einsehbar.');
  await scroll(page, 800, () => end.isVisible());
  const heightsLeft = await page.locator('[data-rows]').filter({ hasText: 'Kommentare' }).evaluate(({ parentElement }) => {
    const { scrollHeight = 0, scrollTop = 0, clientHeight = 1 } = parentElement?.parentElement ?? {};
    return (scrollHeight - scrollTop) / clientHeight - 1;
  });
  expect(heightsLeft).toBeLessThan(0.9);
  await page.getByRole('button', { name: 'OK' }).click();
  await scroll(page, -3000, () => card(page, park).isVisible());
  await page.mouse.wheel(0, 20_000);
  await page.waitForTimeout(1000);
  await expect(end).toBeHidden();
});

test('a page that fails is asked for again when the network is back, and the feed goes on where it stopped', async ({ page, demo, context }) => {
  const third = '/api/v2/post/news/3/5';
  await demo.rule({ path: third, status: 500 });
  const fetchedAhead = page.waitForResponse(/EventScreen/);
  await demo.signIn(page, 'anna');
  await scroll(page, 1500, () => page.getByRole('button', { name: 'Aktualisieren' }).isVisible());
  await page.waitForTimeout(1000);
  expect(await demo.requests(third)).toHaveLength(1);

  await demo.removeRules();
  await (await fetchedAhead).finished();
  await expect.poll(() => demo.requests('/api/v2/profileByuid')).toHaveLength(1); // the last thing that a launch asks for
  await context.setOffline(true);
  await expect(page.getByText('Bitte Internetverbindung prüfen.').first()).toBeVisible();
  await context.setOffline(false);
  await scroll(page, 700, () => card(page, 'Feierabend-Radtour').isVisible());
  expect(await demo.requests(third)).toHaveLength(2);
});
