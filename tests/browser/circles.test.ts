import type { Page } from '@playwright/test';
import type { Kreis } from '../../demo/data/kreise';
import { formerMember } from '../../demo/data/members';
import type { Post } from '../../demo/data/posts';
import { hoursAgo } from '../../demo/data/time';
import { expect, test } from './demo';
import { handleFirst, holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';
import { openPanel } from './tabs';

const row = (page: Page, text: string) => page.locator('[data-row]:visible').filter({ hasText: text });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openCircles(page: Page) {
  await press(page, 'Menü');
  await page.getByRole('button', { name: /^Gruppenchats/ }).click();
}

test('a member joins a circle when the association agrees, and asks where he has to', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await openCircles(page);
  await expect(row(page, 'Schwammstadt')).toBeVisible();
  await demo.rule({ path: '/api/v3/kreise/bert', status: 500, times: 1 });
  await page.getByRole('searchbox').fill('denkmal');
  await press(page, 'Aktualisieren');
  await expect(page.getByRole('button', { name: 'Aktualisieren' })).toHaveCount(0);
  await row(page, 'Denkmal und Umbau').getByRole('button').click();
  await demo.rule({ path: '/api/v2/kreise/subscribe', status: 403, body: { Boolean: false, Status: 'Heute nicht.' }, times: 1 });
  const joined = page.getByRole('switch', { name: 'Abonnieren' });
  await joined.click();
  await expect(page.getByText('Heute nicht.')).toBeVisible();
  await press(page, 'OK');
  await expect(joined).not.toBeChecked();
  await demo.data<Kreis>('kreise').change('denkmal', { name: 'Umbau' });
  await joined.click();
  await expect(joined).toBeChecked();
  expect((await demo.data<Kreis>('kreise').get('denkmal')).members).toContain('bert');

  await press(page, 'Zurück');
  await page.getByRole('searchbox').fill('vorstand');
  await expect(row(page, 'Hier sind (noch) keine Inhalte')).toHaveCount(2);
});

test('whoever is let into a circle belongs to it, whatever leads there', async ({ page, demo }) => {
  const circle = demo.data<Kreis>('kreise');
  await circle.change('wettbewerbe', { members: ['maximiliane'] });
  await demo.signIn(page, 'anna');
  await openCircles(page);
  await row(page, 'Wettbewerbe & Ausschreibungen').getByRole('button').click();
  await press(page, 'Ja');
  await press(page, 'OK');
  await circle.change('wettbewerbe', { members: ['anna', 'maximiliane'] });

  await press(page, 'Menü');
  await press(page, 'Suche');
  await openPanel(page).getByRole('searchbox').fill('Ausschreibungen');
  await row(page, 'Wettbewerbe & Ausschreibungen').last().getByRole('button').click();
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeChecked();
});

test('whoever is taken into one circle while another is removed finds so in the open app', async ({ page, demo }) => {
  const circles = demo.data<Kreis>('kreise');
  await demo.signIn(page, 'bert');
  await openCircles(page);
  await expect(row(page, 'Schwammstadt')).toBeVisible();
  await press(page, 'Menü');
  await press(page, 'Dokumente');
  await circles.add({ name: 'Laufgruppe', members: ['anna', 'bert'], admins: ['anna'] });
  await circles.remove('schwammstadt');
  await openCircles(page);
  await expect(row(page, 'Laufgruppe')).toBeVisible();
  await expect(row(page, 'Schwammstadt')).toHaveCount(0);
});

test('a circle that was being opened when the network went is there once it is back', async ({ page, demo, context }) => {
  const fetchedAhead = page.waitForResponse(/EventScreen/);
  await demo.signIn(page, 'anna');
  await (await fetchedAhead).finished();
  await openCircles(page);
  const circle = await holdBack(page, 'GET', '/api/v2/kreisebyid/schwammstadt');
  await row(page, 'Schwammstadt').getByRole('button').click();
  await circle.isAsked;
  await context.setOffline(true);
  circle.letThrough();
  await expect(page.getByRole('button', { name: 'Aktualisieren' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeVisible();
});

test('a new circle opens with those who were picked, and goes when they are gone', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openCircles(page);
  await press(page, 'Hinzufügen');
  await page.getByRole('textbox', { name: 'Name' }).fill('Regen & Hagel / 100 %');
  await press(page, 'Mitglieder hinzufügen');
  await page.getByRole('dialog').getByRole('textbox').fill('özdemir');
  await page.getByRole('checkbox', { name: /^Bert/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Auswählen' }).click();
  await press(page, 'Gruppenchat erstellen');

  await page.getByRole('heading', { name: 'Regen & Hagel / 100 % (2)' }).click();
  await expect(row(page, 'Bert Özdemir-Lindqvist')).toBeVisible();
  await press(page, 'Gruppenchat löschen');
  await expect(page.getByText('Erst Mitglieder entfernen')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Bearbeiten');
  await row(page, 'Bert Özdemir-Lindqvist').getByRole('button', { name: /^Entfernen/ }).click();
  await press(page, 'Entfernen');
  await expect(row(page, 'Bert Özdemir-Lindqvist')).toHaveCount(0);

  // It has another name by now, and the first try gets no answer.
  const circles = demo.data<Kreis>('kreise');
  const { _id = '' } = (await circles.all()).find(({ name }) => name?.startsWith('Regen')) ?? {};
  await circles.change(_id, { name: 'Regen & Schnee' });
  await loseAnswer(page, `/api/v2/kreise/${_id}`, 'DELETE');
  await press(page, 'Gruppenchat löschen');
  await press(page, 'Löschen');
  await press(page, 'OK');
  await press(page, 'Gruppenchat löschen');
  await expect(row(page, 'Schwammstadt')).toBeVisible();
  await expect(row(page, 'Regen & Hagel')).toHaveCount(0);
});

test('whoever double-clicks what opens a search can type at once', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openCircles(page);
  await press(page, 'Hinzufügen');
  await page.getByRole('button', { name: 'Mitglieder hinzufügen' }).dblclick();
  await expect(page.getByRole('dialog').getByRole('textbox')).toBeFocused();
});

test('what an administrator changes while a save is on its way stays in the form', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openCircles(page);
  await row(page, 'Schwammstadt').getByRole('button').click();
  await page.getByRole('button', { name: 'Mitglieder', exact: true }).last().click();
  await press(page, 'Bearbeiten');
  const description = page.getByRole('textbox', { name: 'Beschreibung' });
  const save = await holdBack(page, 'PUT', '/api/v2/kreise/schwammstadt');
  await description.fill('Neu');
  await press(page, 'Speichern');
  await save.isAsked;
  await description.fill('Neu und noch mehr');
  save.letThrough();
  await expect(page.getByText('Änderungen gespeichert!')).toBeVisible();
  await expect(description).toHaveValue('Neu und noch mehr');
  await pickPhoto(page, 'Foto hinzufügen', 'demo/files/feeds/lake.webp');
  await press(page, 'Speichern');
  await expect(description).toHaveCount(0);
  expect((await demo.data<Kreis>('kreise').get('schwammstadt')).description).toBe('Neu und noch mehr');

  // A picture makes room for another one, and whoever is added is ticked at once.
  await press(page, 'Bearbeiten');
  await press(page, 'Entfernen: Bild 2');
  await pickPhoto(page, 'Foto hinzufügen', 'demo/files/feeds/bridge.webp');
  await press(page, 'Hinzufügen: Mitglieder: 34');
  await page.getByRole('dialog').getByRole('textbox').fill('maximiliane');
  const addition = await holdBack(page, 'POST', '/api/v2/kreise/schwammstadt/members/maximiliane*');
  const maximiliane = page.getByRole('checkbox', { name: /^Maximiliane/ });
  await maximiliane.click();
  await addition.isAsked;
  await expect(maximiliane).toBeChecked();
  addition.letThrough();
  await page.getByRole('dialog').getByRole('button', { name: 'Auswählen' }).click();
  await press(page, 'Speichern');
  await expect(description).toHaveCount(0);
  expect((await demo.data<Kreis>('kreise').get('schwammstadt')).photo).toMatchObject([{ url: expect.stringMatching(/park/) }, { fileName: 'bridge.webp' }]);

  // The question about one member outlives the answer about another, who is gone also when the list can't be read anew.
  await press(page, 'Bearbeiten');
  await demo.rule({ method: 'GET', path: '/api/v2/kreise/subscribers/*', status: 500 });
  const removal = await holdBack(page, 'DELETE', '/api/v2/kreise/schwammstadt/members/bert');
  await row(page, 'Bert Özdemir-Lindqvist').getByRole('button', { name: /^Entfernen/ }).click();
  await press(page, 'Entfernen');
  await removal.isAsked;
  await press(page, 'Abbrechen');
  await row(page, 'Luna').getByRole('button', { name: /^Entfernen/ }).click();
  removal.letThrough();
  await expect(row(page, 'Bert Özdemir-Lindqvist')).toHaveCount(0);
  await expect(page.getByText(/^"Luna .* entfernen/)).toBeVisible();
});

test('a new circle that is on its way is made once, also by who has left it and finds it there again', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await openCircles(page);
  await press(page, 'Hinzufügen');
  await page.getByRole('textbox', { name: 'Name' }).fill('Laufgruppe');
  const creation = await holdBack(page, 'POST', '/api/v2/kreise');
  await press(page, 'Gruppenchat erstellen');
  await creation.isAsked;
  await press(page, 'Zurück');
  await press(page, 'Hinzufügen');
  await press(page, 'Gruppenchat erstellen');
  creation.letThrough();
  await expect(page.getByRole('heading', { name: 'Laufgruppe (1)' })).toBeVisible();
  expect((await demo.data<Kreis>('kreise').all()).filter(({ name }) => name === 'Laufgruppe')).toHaveLength(1);
});

test('a new circle whose answer got lost opens with the next try, and stands in the list', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await openCircles(page);
  await press(page, 'Hinzufügen');
  await page.getByRole('textbox', { name: 'Name' }).fill('Laufgruppe');
  await loseAnswer(page, '/api/v2/kreise');
  await press(page, 'Gruppenchat erstellen');
  await press(page, 'OK');
  await press(page, 'Gruppenchat erstellen');
  await expect(page.getByRole('heading', { name: 'Laufgruppe (1)' })).toBeVisible();
  await press(page, 'Zurück');
  await expect(row(page, 'Laufgruppe (1)')).toHaveCount(1);
});

test('whoever leaves a circle that is being saved is asked nothing, and finds the change again when it is refused', async ({ page, demo }) => {
  const openInfo = () => page.getByRole('button', { name: 'Mitglieder', exact: true }).last().click();
  await demo.signIn(page, 'anna');
  await openCircles(page);
  await row(page, 'Schwammstadt').getByRole('button').click();
  await openInfo();
  await press(page, 'Bearbeiten');
  const description = page.getByRole('textbox', { name: 'Beschreibung' });
  await description.fill('Neu');
  await demo.rule({ method: 'PUT', path: '/api/v2/kreise/schwammstadt', status: 403, body: { Boolean: false, Status: 'Gerade nicht.' } });
  const save = await holdBack(page, 'PUT', '/api/v2/kreise/schwammstadt');
  await press(page, 'Speichern');
  await save.isAsked;
  await press(page, 'Zurück');
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeVisible();
  save.letThrough();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await press(page, 'OK');
  await openInfo();
  await expect(description).toHaveValue('Neu');
});

test('what was being written for a circle stays in view when the circle turns out to be gone', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await openCircles(page);
  await row(page, 'Schwammstadt').getByRole('button').click();
  const field = page.getByRole('textbox');
  await field.fill('Wer kommt mit?');
  const lookAtMembers = async () => {
    await page.getByRole('button', { name: 'Mitglieder', exact: true }).last().click();
    await expect(page.getByRole('heading', { name: /^Mitglieder/ })).toBeVisible();
    await press(page, 'Zurück');
    await expect(page.getByRole('button', { name: 'Aktualisieren' })).toBeVisible();
    await expect(field).toHaveValue('Wer kommt mit?');
  };
  const posts = row(page, 'Für den Leitfaden brauchen wir');
  await expect(posts).toBeVisible();
  await handleFirst(page, '/kreisebyid/**', (route) => route.abort()); // a tunnel
  await lookAtMembers();
  await expect(posts).toBeVisible();
  await demo.data<Kreis>('kreise').remove('schwammstadt');
  await lookAtMembers();
  await expect(posts).toHaveCount(0);
});

test('whoever has joined a circle goes on writing there when he comes back to the app, also while it is loaded anew', async ({ page, demo }) => {
  const circles = demo.data<Kreis>('kreise');
  await circles.change('schwammstadt', { members: ['anna'] });
  await demo.signIn(page, 'cem');
  await openCircles(page);
  await row(page, 'Schwammstadt').getByRole('button').click();
  await page.getByRole('switch', { name: 'Abonnieren' }).click();
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeChecked();
  const field = page.getByRole('textbox');
  await field.fill('Wer kommt mit?');
  await circles.change('schwammstadt', { admins: ['anna', 'cem'] });
  const loading = await holdBack(page, 'GET', '/api/v2/kreisebyid/schwammstadt');
  let isAsked = false;
  void loading.isAsked.then(() => (isAsked = true));
  await expect.poll(async () => {
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    return isAsked;
  }).toBe(true);
  await expect(field).toBeFocused();
  await page.keyboard.type(' Und wann?');
  loading.letThrough();
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeEnabled();
  await expect(field).toHaveValue('Wer kommt mit? Und wann?');
});

test('a late answer changes the circles, and leads nobody away from what he does by then', async ({ page, demo }) => {
  const schwammstadt = page.getByRole('heading', { name: /^Schwammstadt/ });
  const openMeanwhile = async () => {
    await press(page, 'Zurück');
    await row(page, 'Schwammstadt').getByRole('button').click();
    await expect(schwammstadt).toBeVisible();
  };
  await demo.signIn(page, 'luna');
  await openCircles(page);
  await row(page, 'Vorstand').getByRole('button').click();
  const leaving = await holdBack(page, 'POST', '/api/v2/kreise/subscribe');
  await page.getByRole('switch', { name: 'Abonnieren' }).click();
  await press(page, 'Verlassen');
  await leaving.isAsked;
  await openMeanwhile();
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeChecked();
  leaving.letThrough();
  await page.waitForResponse('**/newsfeed-list');
  await expect(schwammstadt).toBeVisible();

  await press(page, 'Zurück');
  await expect(row(page, 'Vorstand')).toHaveCount(0);
  await press(page, 'Hinzufügen');
  await page.getByRole('textbox', { name: 'Name' }).fill('Regen');
  const creation = await holdBack(page, 'POST', '/api/v2/kreise');
  await press(page, 'Gruppenchat erstellen');
  await creation.isAsked;
  await openMeanwhile();
  creation.letThrough();
  await page.waitForResponse('**/newsfeed-list');
  await expect(schwammstadt).toBeVisible();
  await press(page, 'Zurück');
  await expect(row(page, 'Regen (1)')).toBeVisible();
});

test('a circle shows what is older than the posts of members who have left, and says so where nothing is', async ({ page, demo }) => {
  const posts = demo.data<Post>('posts');
  for (let hour = 1; hour <= 6; hour++) await posts.add({ post_type: 'altbestand', sender: formerMember, createdAt: hoursAgo(hour) });
  const older = await posts.add({ post_type: 'altbestand', sender: 'bert', content: 'Was noch gilt', createdAt: hoursAgo(9) });
  await demo.signIn(page, 'anna');
  const open = async () => {
    await openCircles(page);
    await row(page, 'Altbestand').getByRole('button').click();
  };
  await open();
  await expect(row(page, older.content)).toBeVisible();
  await posts.remove(older._id);
  await page.reload();
  await open();
  await expect(page.getByText('Hier sind (noch) keine Inhalte').filter({ visible: true })).toBeVisible();
});
