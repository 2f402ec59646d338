import type { Page } from '@playwright/test';
import { image } from '../../demo/data/attachments';
import type { Member } from '../../demo/data/members';
import type { Post } from '../../demo/data/posts';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';

const card = (page: Page, text: string | RegExp) => page.locator('[data-row]:visible').filter({ hasText: text });
const photo = 'demo/files/feeds/thumb/bridge.webp';

test('a post with a photo and a quiz goes out once, and comes back whole when it is refused', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  const field = page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' });
  await field.fill('Frisch gepflanzt!');
  await pickPhoto(page, 'Anhänge', photo);
  await page.getByRole('button', { name: 'Anhänge' }).click();
  await page.getByRole('button', { name: 'Umfrage', exact: true }).click();
  await page.getByRole('textbox', { name: 'Frage' }).fill('Wie viele Bäume?');
  await page.getByRole('button', { name: /Antwortmöglichkeiten/ }).click();
  await page.getByRole('button', { name: 'Quiz', exact: true }).click();
  await page.getByRole('textbox', { name: 'Option 1' }).fill('Zehn');
  await page.getByRole('textbox', { name: 'Option 2' }).fill('Zwölf');
  await page.getByRole('button', { name: 'Speichern' }).click({ delay: 250 }); // the list of kinds goes meanwhile
  await expect(page.getByText('Bitte die korrekte Antwort markieren.')).toBeVisible();
  await page.getByRole('radio', { name: 'Option 2' }).click();
  await page.getByRole('button', { name: 'Speichern' }).click();
  await page.setViewportSize({ width: 320, height: 300 }); // a keyboard opens on a small phone
  await expect(field).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 390, height: 844 });

  await demo.rule({ path: '/api/v4/post', status: 403, body: { Boolean: false, Status: 'Heute nicht.' }, times: 1 });
  const send = async () => {
    await page.getByRole('button', { name: 'Senden' }).click();
    const circle = page.getByRole('checkbox', { name: /^Junge Planer/ });
    if (!(await circle.isChecked())) await circle.click(); // the last choice is still there
    await page.getByRole('dialog').getByRole('button', { name: 'Senden' }).click();
    await page.getByRole('button', { name: 'Ja', exact: true }).click();
  };
  await send();
  await expect(page.getByText('Heute nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(field).toHaveValue('Frisch gepflanzt!');
  await loseAnswer(page, '/api/v4/post');
  await send();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(field).toHaveValue('Frisch gepflanzt!');
  await send();
  await expect(card(page, 'Frisch gepflanzt!')).toContainText('Wie viele Bäume?');
  await expect(field).toHaveValue('');
  const created = (await demo.data<Post>('posts').all()).filter(({ content }) => content === 'Frisch gepflanzt!');
  expect(created).toHaveLength(1);
  expect(created[0]).toMatchObject({ sender: 'cem', post_type: 'nachwuchs', images: [{ fileName: 'bridge.webp' }], questions: [{ type: 'quiz', isAnonym: true }] });
});

/** To one circle alone, up to the question that comes next. */
async function sendTo(page: Page, circle: RegExp) {
  const dialog = page.getByRole('dialog');
  const wanted = dialog.getByRole('checkbox', { name: circle });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(wanted).toBeVisible();
  for (const chosen of await dialog.getByRole('checkbox', { checked: true }).all()) await chosen.click();
  await wanted.click();
  await dialog.getByRole('button', { name: 'Senden' }).click();
}

test('whoever closes a question before a post has gone out can choose other circles', async ({ page, demo }) => {
  await demo.data<Member>('members').change('cem', { subjectSuggestion: 'optional' });
  await demo.signIn(page, 'cem');
  const dialog = page.getByRole('dialog');
  await page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' }).fill('Nur für uns');
  await sendTo(page, /^Rad/);
  await dialog.getByRole('button', { name: 'Generieren' }).last().click();
  await dialog.getByRole('button', { name: 'Standard-Betreff' }).click();
  await expect(dialog.getByRole('textbox')).toHaveValue(/Rad/);
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await expect(dialog.getByRole('button', { name: 'Nein', exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await sendTo(page, /^Junge Planer/);
  await expect(dialog.getByRole('textbox')).toHaveValue(''); // it named the other circle
  await dialog.getByRole('textbox').fill('Treffen');
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await dialog.getByRole('button', { name: 'Nein', exact: true }).click();
  await expect(card(page, 'Nur für uns')).toBeVisible();
  expect((await demo.data<Post>('posts').all()).filter(({ content }) => content === 'Nur für uns')).toMatchObject([{ post_type: 'nachwuchs', subject: 'Treffen' }]);
});

test('a subject that is closed while it is still suggested forgets the circles, and names the next ones where none is suggested', async ({ page, demo }) => {
  await demo.rule({ path: '/api/v2/post/subject', status: 500 });
  await demo.signIn(page, 'anna');
  const dialog = page.getByRole('dialog');
  const subject = await holdBack(page, 'POST', '/api/v2/post/subject');
  await page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' }).fill('Nur für den Vorstand');
  await sendTo(page, /^Schwammstadt/);
  await expect(page.getByRole('heading', { name: 'Betreff zu deinem Beitrag' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await sendTo(page, /^Vorstand/);
  subject.letThrough();
  await dialog.getByRole('button', { name: 'Passt' }).click();
  await dialog.getByRole('button', { name: 'Nein', exact: true }).click();
  await expect(card(page, 'Nur für den Vorstand')).toBeVisible();
  expect((await demo.data<Post>('posts').all()).filter(({ content }) => content === 'Nur für den Vorstand')).toMatchObject([{ post_type: 'vorstand', subject: 'Beitrag an “Vorstand”' }]);
});

test('the same words once more are another post, which is sent again when it was refused', async ({ page, demo }) => {
  await demo.reset({ settings: { newsfeed_popup: false, disable_guest_function: true } });
  await demo.signIn(page, 'cem');
  const write = async () => {
    await page.getByRole('textbox').fill('Danke!');
    await page.getByRole('button', { name: 'Senden' }).click();
  };
  await write();
  await expect(card(page, 'Danke!')).toHaveCount(1);
  await demo.rule({ path: '/api/v4/post', status: 403, body: { Boolean: false, Status: 'Heute nicht.' }, times: 1 });
  await write();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(card(page, 'Danke!')).toHaveCount(2);
});

async function edit(page: Page, text: string) {
  await card(page, text).getByRole('button', { name: 'Weitere Aktionen' }).click();
  await page.getByRole('button', { name: 'Beitrag bearbeiten' }).click();
  await expect(page.getByText('Bearbeitungsmodus')).toBeVisible();
}

test('a corrected post keeps its votes and stays hidden, and what was begun meanwhile stays', async ({ page, demo }) => {
  const poll = 'Für den Leitfaden brauchen wir';
  const before = await demo.data<Post>('posts').get('umfrage');
  await demo.signIn(page, 'anna');
  await page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' }).fill('Angefangen');
  await edit(page, poll);
  const field = page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' });
  await field.fill(`${poll} euch.`);
  await demo.data<Post>('posts').change('umfrage', { showToGuests: 'no' }); // on another device
  await page.getByRole('button', { name: 'Senden' }).dblclick(); // the second tap doesn't send what was begun
  await expect(card(page, `${poll} euch.`)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(field).toHaveValue('Angefangen');
  const after = await demo.data<Post>('posts').get('umfrage');
  expect(after).toMatchObject({ questions: before.questions, showToGuests: 'no' });
});

test('a post on its way keeps the next one waiting. Without an answer it stays apart from that, and is there once in the end', async ({ page, demo }) => {
  await loseAnswer(page, '/api/v4/post');
  const first = await holdBack(page, 'POST', '/api/v4/post');
  await demo.data<Member>('members').change('cem', { subjectSuggestion: 'standard' });
  await demo.signIn(page, 'cem');
  const dialog = page.getByRole('dialog');
  const field = page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' });
  const button = page.getByRole('button', { name: 'Senden' });
  const send = async () => {
    await button.click();
    const circle = dialog.getByRole('checkbox', { name: /^Junge Planer/ });
    if (!(await circle.isChecked())) await circle.click(); // the last choice is still there
    await dialog.getByRole('button', { name: 'Senden' }).click();
    await dialog.getByRole('button', { name: 'Passt' }).click();
    await dialog.getByRole('button', { name: 'Ja', exact: true }).click();
  };
  await field.fill('Erster');
  await send();
  await field.fill('Zweiter');
  await expect(button).toHaveAttribute('aria-busy', 'true');
  await button.click();
  first.letThrough();
  await expect(page.getByText(/Internetverbindung/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toBeHidden();
  await expect(field).toHaveValue('Zweiter');
  await expect(page.getByText('Noch nicht gesendet: Erster')).toBeVisible();
  await send();
  await expect(card(page, 'Zweiter').getByText('Zweiter')).toBeInViewport({ ratio: 1 });

  await expect(field).toHaveValue('Erster');
  await send();
  await expect(field).toHaveValue('');
  const posts = await demo.data<Post>('posts').all();
  const sent = posts.filter(({ content = '' }) => ['Erster', 'Zweiter'].includes(content));
  expect(sent.map(({ subject }) => subject)).toEqual(['Erster …', 'Zweiter …']);
});

test('a post never goes to everybody because its circles could not be loaded', async ({ page, demo }) => {
  await demo.rule({ path: '/api/v2/kreise/newsfeed-list', status: 500, body: { Boolean: false, Status: 'Gerade nicht.' } });
  await demo.signIn(page, 'anna');
  await page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' }).fill('Nur für uns');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await demo.removeRules();
  await demo.rule({ path: '/api/v2/post/subject', status: 500 });
  await page.getByRole('button', { name: 'Senden' }).click();
  const dialog = page.getByRole('dialog');
  await page.setViewportSize({ width: 320, height: 350 }); // a small phone, with its keyboard open
  for (const name of [/^Schwammstadt/, /^Vorstand/]) await dialog.getByRole('checkbox', { name }).click();
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await expect(dialog.getByRole('textbox')).toHaveValue(/Schwammstadt.* \+1/);

  await demo.data('kreise').remove('schwammstadt');
  await dialog.getByRole('button', { name: 'Passt' }).click();
  await dialog.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByText('Dieser Eintrag ist nicht mehr vorhanden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(dialog.getByRole('checkbox', { name: /^Vorstand/ })).toBeVisible();
  await expect(dialog.getByRole('checkbox', { name: /^Schwammstadt/ })).toHaveCount(0);
});

test('an edit goes on from the change before it, and outlasts a refresh that no longer holds the post', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await edit(page, 'Für den Leitfaden brauchen wir');
  const field = page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' });
  await field.fill('Für den Leitfaden: danke!');
  await demo.rule({ path: '/api/v2/post/umfrage', method: 'PUT', delay: 4000, times: 1 });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(field).toHaveValue('');
  await edit(page, 'Für den Leitfaden');
  await expect(field).toHaveValue('Für den Leitfaden: danke!');

  await demo.data<Post>('posts').change('umfrage', { createdAt: '2001-01-01T12:00:00.000Z' });
  await expect(async () => {
    await page.mouse.move(195, 150);
    await page.mouse.wheel(0, -3000);
    await page.mouse.down();
    await page.mouse.move(195, 450, { steps: 5 });
    await page.mouse.up();
    await expect(card(page, 'Für den Leitfaden')).toHaveCount(0, { timeout: 2000 });
  }).toPass();
  await expect(page.getByText('Bearbeitungsmodus')).toBeVisible();
  await expect(field).toHaveValue('Für den Leitfaden: danke!');
});

test('an edit goes on from what was changed on another device', async ({ page, demo }) => {
  const posts = demo.data<Post>('posts');
  await posts.change('umfrage', { content: 'Für den Leitfaden brauchen wir noch Fotos. '.repeat(9) });
  await demo.signIn(page, 'anna');
  const readOn = card(page, /Leitfaden|Berichtigt/).getByRole('button', { name: 'Mehr lesen' });
  await expect(readOn).toBeVisible();
  await posts.change('umfrage', { content: 'Berichtigt', showToGuests: 'no' });
  await card(page, 'Für den Leitfaden').getByRole('button', { name: 'Weitere Aktionen' }).click();
  await expect(page.getByText('Berichtigt')).toBeAttached();
  await expect(readOn).toHaveCount(0);
  await page.getByRole('button', { name: 'Beitrag bearbeiten' }).click();
  const field = page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' });
  await expect(field).toHaveValue('Berichtigt');
  await posts.change('umfrage', { images: [image('lake'), image('bridge')] });
  await field.fill('Berichtigt und ergänzt');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(card(page, 'Berichtigt und ergänzt')).toBeVisible();
  expect(await posts.get('umfrage')).toMatchObject({ content: 'Berichtigt und ergänzt', showToGuests: 'no', images: [{}, {}] });

  // What is taken back after a lost answer is taken back for everybody.
  await edit(page, 'Berichtigt');
  await loseAnswer(page, '/api/v2/post/umfrage', 'PUT');
  await field.fill('Doch nicht');
  await page.getByRole('button', { name: 'Senden' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await field.fill('Berichtigt und ergänzt');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect.poll(() => posts.get('umfrage')).toMatchObject({ content: 'Berichtigt und ergänzt', images: [{}, {}] });

  // What was taken out there doesn't come back.
  await demo.data('posts').change('umfrage', { images: null });
  await edit(page, 'Berichtigt');
  await field.fill('Ohne Bilder');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(card(page, 'Ohne Bilder')).toBeVisible();
  await expect(card(page, 'Ohne Bilder').getByRole('img', { name: /lake|bridge/ })).toHaveCount(0);
  expect((await posts.get('umfrage')).images ?? []).toEqual([]);
});

test('late suggestions replace no own words, neither in the subject nor in what is published elsewhere', async ({ page, demo }) => {
  const circles = [{ _id: 'schwammstadt', name: 'Schwammstadt', isTicked: false }, { _id: 'vorstand', name: 'Vorstand', isTicked: true }];
  await demo.rule({ path: '/api/v2/kreise/newsfeed-list', body: { data: circles } });
  await demo.signIn(page, 'anna');
  const dialog = page.getByRole('dialog');
  const change = () => dialog.getByRole('button', { name: 'Ändern' }).click();
  await page.getByRole('textbox', { name: 'Schreibe hier eine Nachricht' }).fill('Regen im Park');
  await pickPhoto(page, 'Anhänge', photo);
  const subject = await holdBack(page, 'POST', '/api/v2/post/subject');
  await page.getByRole('button', { name: 'Senden' }).click();
  await dialog.getByRole('checkbox', { name: 'Vorstand', checked: true }).click();
  await dialog.getByRole('checkbox', { name: 'Schwammstadt', checked: false }).click();
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByRole('heading', { name: 'Betreff zu deinem Beitrag' })).toBeVisible();
  await page.getByTestId('beside').click({ position: { x: 5, y: 5 } });
  await expect(dialog).toBeHidden();
  subject.letThrough();
  await expect(dialog.getByRole('textbox')).toHaveValue('Regen im Park …'); // it comes back with the suggestion
  await change();
  await dialog.getByRole('textbox').fill('Endlich Regen');
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await expect(dialog.getByRole('checkbox', { name: 'Schwammstadt', checked: true })).toBeVisible(); // whoever closes a question may have chosen the wrong circles
  await dialog.getByRole('button', { name: 'Senden' }).click();
  await dialog.getByRole('button', { name: 'Nein', exact: true }).click();

  const caption = await holdBack(page, 'POST', '/api/v4/social-media/generate-text');
  await demo.rule({ path: '/api/v4/social-media/post', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' }, times: 1 });
  await dialog.getByRole('button', { name: 'Ja', exact: true }).click();
  await change();
  await dialog.getByRole('textbox').fill('Mein Park');
  await page.getByTestId('beside').click({ position: { x: 5, y: 5 } });
  await expect(dialog).toBeHidden();
  caption.letThrough();
  await dialog.getByRole('button', { name: 'Passt' }).click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await dialog.getByRole('button', { name: 'Passt' }).click();
  await expect(dialog).toBeHidden();

  expect(await demo.data('socialPosts').all()).toMatchObject([{ caption: 'Mein Park', kreise: ['schwammstadt'], media: [{ type: 'image' }] }]);
  const created = (await demo.data<Post>('posts').all()).filter(({ content }) => content === 'Regen im Park');
  expect(created).toMatchObject([{ subject: 'Endlich Regen', showToGuests: 'no', post_type: 'schwammstadt' }]);
});
