import type { Page } from '@playwright/test';
import type { Comment } from '../../demo/data/comments';
import type { Post } from '../../demo/data/posts';
import type { Account, DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';

const heading = (page: Page, count: number) => page.getByRole('heading', { name: `Kommentare (${count})` });

/** Opens the comments of this post from its card, which it brings to the top of the feed. */
async function openComments(page: Page, demo: DemoAssociation, account: Account, id: string, count: number) {
  await demo.data<Post>('posts').change(id, { createdAt: new Date().toISOString() });
  await demo.signIn(page, account);
  await page.getByRole('button', { name: `Kommentare (${count})` }).click();
  await expect(heading(page, count)).toBeVisible();
}

const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });
const field = (page: Page) => page.getByRole('textbox');
const send = (page: Page) => page.getByRole('button', { name: 'Senden' });
const ok = (page: Page) => page.getByRole('button', { name: 'OK', exact: true });

test('a comment goes out with its photo, comes back when it is refused, and counts on the card', async ({ page, demo }) => {
  await openComments(page, demo, 'cem', 'lang', 60);
  await expect(row(page, 'Gilt das auch').getByRole('button', { name: 'Entfernen' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Entfernen' })).toHaveCount(1); // the others are written by others
  const upload = await holdBack(page, 'POST', '/api/v4/upload/aws/image');
  await pickPhoto(page, 'Anhänge', 'demo/files/feeds/bridge.webp');
  await field(page).fill('So sieht es bei uns aus.');
  await expect(send(page)).toBeDisabled();
  upload.letThrough();

  await demo.rule({ path: '/api/v2/post/comment', method: 'POST', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  const comment = await holdBack(page, 'POST', '/api/v2/post/comment');
  await send(page).click();
  await expect(field(page)).toHaveValue('');
  comment.letThrough();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await ok(page).click();
  await expect(field(page)).toHaveValue('So sieht es bei uns aus.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Kommentare (60)' }).click();
  await send(page).click();

  await expect(heading(page, 61)).toBeVisible();
  const first = page.locator('[data-row]:visible').first();
  await expect(first).toContainText('So sieht es bei uns aus.');
  await expect(first).toBeInViewport({ ratio: 1 });
  await expect(first.getByRole('button', { name: /^Bild/ })).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByRole('button', { name: 'Kommentare (61)' })).toBeVisible();
});

test('a comment stands there once when its answer got lost and it is sent again', async ({ page, demo }) => {
  const begin = Date.now();
  await openComments(page, demo, 'anna', 'umfrage', 6);
  const sendTwice = async (text: string, path = '/api/v2/post/comment') => {
    await loseAnswer(page, path);
    await field(page).fill(text);
    await send(page).click();
    await ok(page).click();
    await expect(field(page)).toHaveValue(text);
    await send(page).click();
    await expect(row(page, text)).toHaveCount(1);
    await expect(field(page)).toHaveValue('');
  };
  await sendTwice('Bin dabei!');
  await row(page, 'Bin dabei!').getByRole('button', { name: 'Antworten' }).click();
  await sendTwice('Ich auch.');
  await expect(heading(page, 8)).toBeVisible();
  await page.goto('/calendar/radtour');
  await expect(heading(page, 1)).toBeVisible();
  await sendTwice('Ich bringe Kuchen mit.', '/api/events/radtour/comment');
  const written = (await demo.data<Comment>('comments').all()).filter(({ commenter, time }) => commenter === 'anna' && Date.parse(time) > begin);
  expect(written.map(({ content }) => content)).toEqual(['Bin dabei!', 'Ich auch.', 'Ich bringe Kuchen mit.']);
});

test('a device whose clock is an hour fast tells ages as all others do, and sends no comment twice either', async ({ page, demo }) => {
  await page.clock.install({ time: Date.now() + 60 * 60_000 });
  await openComments(page, demo, 'anna', 'umfrage', 6);
  await expect(page.getByText(/^Kommentiert vor \d+ Minuten/).last()).toBeVisible();
  await loseAnswer(page, '/api/v2/post/comment');
  await field(page).fill('Bin dabei!');
  await send(page).click();
  await ok(page).click();
  await send(page).click();
  await expect(row(page, 'Bin dabei!')).toContainText('jetzt');
  expect((await demo.data<Comment>('comments').all()).filter(({ content }) => content === 'Bin dabei!')).toHaveLength(1);
});

test('the same words once more are another comment, which is sent again when it was refused', async ({ page, demo }) => {
  await openComments(page, demo, 'anna', 'umfrage', 6);
  const write = async (text: string) => {
    await field(page).fill(text);
    await send(page).click();
  };
  const writeTwice = async (text: string, path: string) => {
    await write(text);
    await expect(row(page, text)).toHaveCount(1);
    await demo.rule({ path, status: 403, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
    await write(text);
    await ok(page).click();
    await send(page).click();
    await expect(row(page, text)).toHaveCount(2);
  };
  await writeTwice('Bin dabei!', '/api/v2/post/comment');
  await page.goto('/calendar/radtour');
  await expect(heading(page, 1)).toBeVisible();
  await writeTwice('Ich auch!', '/api/events/radtour/comment');
});

test('a reply stands first among the others, of which the rest is shown on request', async ({ page, demo }) => {
  await openComments(page, demo, 'anna', 'lang', 60);
  const answered = row(page, 'Punkt 3 hängt').getByRole('button', { name: 'Antworten' });
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(answered).toBeInViewport({ ratio: 1, timeout: 200 });
  }).toPass();
  await answered.click();
  await expect(page.getByText('Antworten an Bo Li')).toBeVisible();
  await field(page).fill('Bei mir auch!');
  await send(page).click();
  await expect(page.getByText('Antworten an Bo Li')).toBeHidden();
  await expect(row(page, 'Bei mir auch!')).toBeVisible();

  const rest = page.getByRole('button', { name: 'Zeige weitere (8) Antworten' });
  await rest.click();
  await expect(rest).toBeHidden();
  await expect(page.getByRole('button', { name: /^Zeige weitere \(22\)/ })).toBeAttached(); // those to another comment stay as they were
  expect((await demo.requests()).filter(({ path }) => path.startsWith('/api/v2/comments/zustimmung/replies'))).toHaveLength(1);
});

test('comments that are pulled down come anew, and stay when there is no answer', async ({ page, demo }) => {
  await openComments(page, demo, 'anna', 'umfrage', 6);
  await expect(row(page, 'Bei uns ist es die Pflege')).toBeVisible();
  await demo.data<Comment>('comments').remove('pflege');
  const pull = async () => {
    await send(page).hover({ trial: true }); // the page takes gestures by then
    await page.mouse.move(195, 250);
    await page.mouse.down();
    await page.mouse.move(195, 550, { steps: 5 });
    await page.mouse.up();
  };
  await pull();
  await expect(row(page, 'Bei uns ist es die Pflege')).toHaveCount(0);
  await demo.rule({ path: '/api/v2/comments/umfrage/1/*', status: 500, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await pull();
  await expect(page.getByRole('dialog')).toContainText('Gerade nicht.');
  await ok(page).click();
  await expect(row(page, 'Geld. Immer Geld.')).toBeVisible();
  await demo.data<Comment>('comments').remove('geld');
  await page.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect(row(page, 'Geld. Immer Geld.')).toHaveCount(0);
});

test('a poll that was begun for a comment outlasts a look at the feed, and a reply, which has none', async ({ page, demo }) => {
  await openComments(page, demo, 'anna', 'umfrage', 6);
  const offer = page.getByRole('button', { name: 'Umfrage', exact: true });
  const question = page.getByRole('textbox', { name: 'Frage' });
  const openPoll = async () => {
    await page.getByRole('button', { name: 'Anhänge' }).click();
    await offer.click();
  };
  await openPoll();
  await question.fill('Wer kommt mit?');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.locator('[data-row="umfrage"]').getByRole('button', { name: /^Kommentare/ }).click();
  await openPoll();
  await expect(question).toHaveValue('Wer kommt mit?');
  await page.getByRole('textbox', { name: 'Option 1' }).fill('Ich');
  await page.getByRole('textbox', { name: 'Option 2' }).fill('Nicht ich');
  await page.getByRole('button', { name: 'Speichern' }).click();
  await expect(offer).toBeVisible();
  await row(page, 'Bei uns ist es die Pflege').getByRole('button', { name: 'Antworten' }).click();
  await expect(offer).toBeHidden();
  await field(page).fill('Bei uns auch.');
  await send(page).click();
  await expect(row(page, 'Bei uns auch.')).toBeVisible();
  await expect(offer).toBeVisible();
  await send(page).click();
  await expect(row(page, 'Wer kommt mit?')).toBeVisible();
});

test('an administrator deletes a comment with its replies, once the server has agreed', async ({ page, demo }) => {
  const remove = row(page, 'Bei uns ist es die Pflege').getByRole('button', { name: 'Entfernen' });
  await openComments(page, demo, 'anna', 'umfrage', 6);
  await demo.rule({ path: '/api/v2/post/comment/pflege', status: 403, body: { Boolean: false, Status: 'Gesperrt.' }, times: 1 });
  await remove.click();
  await ok(page).click();
  await expect(page.getByText('Gesperrt.')).toBeVisible();
  await ok(page).click();
  await remove.click();
  await page.getByRole('button', { name: 'Abbrechen' }).click();
  await remove.click();
  await ok(page).click();
  await expect(heading(page, 1)).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByRole('button', { name: 'Kommentare (1)' })).toBeVisible();
  expect((await demo.data<Comment>('comments').all()).filter(({ commentableId }) => commentableId === 'umfrage')).toHaveLength(1);
});

test('an answer to a comment that was deleted meanwhile stays in its field, and the comment leaves the list', async ({ page, demo }) => {
  await openComments(page, demo, 'anna', 'umfrage', 6);
  await row(page, 'Geld. Immer Geld.').getByRole('button', { name: 'Antworten' }).click();
  await field(page).fill('Stimmt.');
  await demo.data<Comment>('comments').remove('geld');
  await send(page).click();
  await ok(page).click();
  await expect(row(page, 'Geld. Immer Geld.')).toHaveCount(0);
  await expect(field(page)).toHaveValue('Stimmt.');
});

test('a comment on a post that was deleted meanwhile stays in its field, and the post leaves the feed', async ({ page, demo }) => {
  await openComments(page, demo, 'cem', 'lang', 60);
  await field(page).fill('Das sehe ich auch so.');
  await demo.data<Post>('posts').remove('lang');
  await send(page).click();
  await expect(page.getByText('Dieser Eintrag ist nicht mehr vorhanden.')).toBeVisible();
  await ok(page).click();
  await expect(field(page)).toHaveValue('Das sehe ich auch so.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Kommentare (60)' })).toHaveCount(0);
});
