/*
 * Checks what becomes of a change whose answer is late, lost or refused, and of two changes made
 * to the same record at once. A table of ways to send drives two tests for each entry: they open
 * the form, intercept the request, send, and compare the page with the records behind the demo
 * server. The interception has to stand before the button is pressed, or the request could slip
 * past it.
 */
import type { Page, Route } from '@playwright/test';
import type { DemoAssociation } from '../DemoAssociation';
import { image, pdf } from '../../demo/data/attachments';
import type { Comment } from '../../demo/data/comments';
import type { Folder } from '../../demo/data/documents';
import type { Event } from '../../demo/data/events';
import type { Kreis } from '../../demo/data/kreise';
import type { Member } from '../../demo/data/members';
import type { Post } from '../../demo/data/posts';
import { expect, test } from './demo';
import { handleFirst, holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';
import { signIn, signOut } from './session';
import { openPanel, openTab } from './tabs';

/**
 * Several visible buttons may bear the same name; the last in document order is taken. For a
 * regular expression exact has no effect, so those patterns anchor themselves with ^.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

interface Sender {
  open: (page: Page) => Promise<void>;
  /** The menu is out of reach there. */
  isBeyond?: boolean;
  /**
   * Must be repeatable: where nothing shows that the change was done, the test calls it a second
   * time on the same form.
   */
  send: (page: Page) => Promise<void>;
  /** The button that tells that it was done, though no answer came. Else the member tries again. */
  showsIt?: string;
  path: string;
  method: string;
  /** How often it was done. */
  count: (demo: DemoAssociation) => Promise<number>;
}

const senders: Record<string, Sender> = {
  'a button': {
    open: async () => {},
    send: (page) => press(page, 'Zusagen'),
    showsIt: 'Absagen',
    path: '/api/events/*/add-member',
    method: 'PUT',
    // Counts entries rather than events, so a member who was added twice to one event would count
    // as two.
    count: async (demo) => (await demo.data<Event>('events').all()).flatMap(({ members }) => members.filter(({ id }) => id === 'cem')).length,
  },
  'a writing bar': {
    open: async (page) => {
      await press(page, 'Kommentare (60)');
      await page.getByRole('textbox').fill('Kommt an');
    },
    isBeyond: true,
    send: (page) => press(page, 'Senden'),
    path: '/api/v2/post/comment',
    method: 'POST',
    // The text typed in open is what identifies the comment here, so both have to be the same.
    count: async (demo) => (await demo.data<Comment>('comments').all()).filter(({ content }) => content === 'Kommt an').length,
  },
  'a page of its own': {
    open: async (page) => {
      await press(page, 'Menü');
      await press(page, /^Gruppenchats/);
      await press(page, 'Hinzufügen');
      await page.getByRole('textbox', { name: 'Name' }).fill('Kommt an');
    },
    isBeyond: true,
    send: (page) => press(page, 'Gruppenchat erstellen'),
    path: '/api/v2/kreise',
    method: 'POST',
    count: async (demo) => (await demo.data<Kreis>('kreise').all()).filter(({ name }) => name === 'Kommt an').length,
  },
  'a dialog': {
    open: async (page) => {
      await press(page, 'Menü');
      await press(page, 'Dokumente');
      await press(page, 'Neuen Ordner erstellen');
      await page.getByRole('textbox').fill('Kommt an');
    },
    isBeyond: true,
    send: (page) => press(page, 'Erstellen'),
    path: '/api/folders/',
    method: 'POST',
    count: async (demo) => (await demo.data<Folder>('folders').all()).filter(({ title }) => title === 'Kommt an').length,
  },
};

for (const [name, { open, isBeyond, send, showsIt, path, method, count }] of Object.entries(senders)) {
  test(`${name} is free again after a minute without an answer, and what was done isn't done twice`, async ({ page, demo }) => {
    // The clock is replaced before the app is loaded, so that the timers the app starts later can
    // be moved forward by the test.
    await page.clock.install();
    await demo.data<Post>('posts').change('lang', { createdAt: new Date().toISOString() });
    await demo.signIn(page, 'cem');
    await open(page);
    // Taken after the form is open and before anything is sent. Only the difference counts, so
    // records that were there from the start don't matter.
    const before = await count(demo);
    const isDone = new Promise<void>((resolve) => {
      const hang = async (route: Route) => {
        // Passes the request on to the server and takes the answer itself. As the route is never
        // fulfilled, the change is done while the page goes on waiting.
        await route.fetch();
        resolve(); // and nobody ever hears of it
      };
      void handleFirst(page, path, hang, method);
    });
    await send(page);
    // The minute may pass only once the server has done the change. Otherwise the page could give
    // up on a request that had not yet had any effect.
    await isDone;
    // The format is minutes and seconds, so this is one minute, which passes at once.
    await page.clock.fastForward('01:00');
    await press(page, 'OK');
    if (showsIt) await expect(page.getByRole('button', { name: showsIt })).toBeVisible();
    else await send(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Holds for both branches: where the change was sent again, the server has received it twice
    // and still has one record more, not two.
    expect(await count(demo)).toBe(before + 1);
  });

  test(`${name}: who signs in next on the device hears nothing of a late refusal`, async ({ page, demo }) => {
    await demo.data<Post>('posts').change('lang', { createdAt: new Date().toISOString() });
    await demo.signIn(page, 'cem');
    await open(page);
    // The refusal is meant for this one request; with times at 1 the rule is used up afterwards.
    await demo.rule({ path, method, status: 403, body: { Boolean: false, Status: 'Nicht für Cem.' }, times: 1 });
    const request = await holdBack(page, method, path);
    await send(page);
    // Signing out before the request has left the page would test something else: a request that
    // was perhaps never sent.
    await request.isAsked;
    // Leaves the form first, because signing out goes through the menu.
    if (isBeyond) await page.goBack();
    await signOut(page);
    await signIn(page, 'bert');
    // Listening starts before the answer is released. The other way round, a quick answer could
    // arrive unnoticed and the wait would run out.
    const answer = page.waitForResponse((response) => response.status() === 403);
    request.letThrough();
    await answer;
    // The two checks below would pass at once on a page that has not yet dealt with the answer, so
    // it gets a moment to show something wrong.
    await page.waitForTimeout(300); // nothing happens
    await expect(page.getByText('Nicht für Cem.')).toHaveCount(0);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('two who save at once keep what each of them has changed', async ({ page, demo }) => {
  const change = (field: string) => page.getByRole('textbox', { name: field }).filter({ visible: true }).fill('Neu');
  const kreise = demo.data<Kreis>('kreise');
  await demo.signIn(page, 'anna');
  await press(page, 'Menü');
  await press(page, /^Gruppenchats/);
  await page.locator('[data-row]:visible').filter({ hasText: 'Schwammstadt' }).getByRole('button').first().click();
  await press(page, 'Mitglieder');
  await press(page, 'Bearbeiten');
  await change('Beschreibung');
  // Plays the other person: the name changes on the server while the open form still holds the old
  // one. Saving must send the description without putting the old name back.
  await kreise.change('schwammstadt', { name: 'Schwammstadt Nord' });
  await press(page, 'Speichern');
  await expect.poll(() => kreise.get('schwammstadt')).toMatchObject({ name: 'Schwammstadt Nord', description: 'Neu' });

  await press(page, 'Bearbeiten');
  // The server gets a photo that the open form knows nothing of. With the one picked next there
  // must be two; a form that sent its own list as a whole would leave one.
  await kreise.change('schwammstadt', { photo: [image('park')] });
  await pickPhoto(page, 'Foto hinzufügen', 'demo/files/feeds/lake.webp');
  await press(page, 'Speichern');
  await expect(page.getByRole('button', { name: 'Bearbeiten' })).toBeVisible();
  expect(await kreise.get('schwammstadt')).toMatchObject({ photo: [{}, {}] });

  // A photo that is picked during a save, and is still going up after it, isn't saved yet.
  await press(page, 'Bearbeiten');
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Neuer');
  // Save and upload are held separately, so that the test can finish the save while the upload is
  // still under way.
  const save = await holdBack(page, 'PUT', '/api/v2/kreise/schwammstadt');
  const upload = await holdBack(page, 'POST', '/api/v4/upload/**');
  await press(page, 'Speichern');
  await save.isAsked;
  // Picked only after the save has been asked for, so this photo can't be part of it.
  await pickPhoto(page, 'Foto hinzufügen', 'demo/files/feeds/bridge.webp');
  await upload.isAsked;
  save.letThrough();
  await expect.poll(async () => (await kreise.get('schwammstadt')).description).toBe('Neuer');
  await expect(page.getByText('Änderungen gespeichert!')).toBeVisible();
  upload.letThrough();
  // The form must still regard the late photo as unsaved. This second save brings it in, as the
  // third after the two from before.
  await press(page, 'Speichern');
  await expect.poll(async () => (await kreise.get('schwammstadt')).photo).toHaveLength(3);

  const members = demo.data<Member>('members');
  await page.goto('/');
  await press(page, 'Menü');
  await press(page, 'Profil');
  await page.getByRole('textbox', { name: 'Link' }).fill('https://neu.example.org');
  const { attachments } = await members.get('anna');
  // The spread keeps the other attachments; only the list of PDFs is replaced. Saving the link
  // must then leave both PDFs and the image in place, though all of them belong to the same field
  // of the member.
  await members.change('anna', { wohnort: 'Kiel', attachments: { ...attachments, pdf: [pdf('herbst', 'Programm.pdf'), pdf('protokolle', 'Protokoll.pdf')] } });
  await press(page, 'Speichern');
  await expect.poll(() => members.get('anna')).toMatchObject({ wohnort: 'Kiel', attachments: { link: 'https://neu.example.org', image: [{}], pdf: [{}, {}] } });
  await press(page, 'OK');

  await openTab(page, 'Interessen');
  await press(page, 'Hinzufügen: Interessen');
  await openPanel(page).getByRole('textbox', { name: 'Interessen' }).last().fill('Obstbäume');
  const { interessen = [] } = await members.get('anna');
  // On the server the first interest goes and Chor comes, while the page has added Obstbäume to
  // the old list. The merged list has Radverkehr, which both kept, then Obstbäume, then Chor; the
  // removed one must not return.
  await members.change('anna', { interessen: [...interessen.slice(1), { _id: 'chor', titel: 'Chor' }] });
  await press(page, 'Speichern');
  await expect.poll(async () => (await members.get('anna')).interessen).toMatchObject([{ titel: 'Radverkehr' }, { titel: 'Obstbäume' }, { titel: 'Chor' }]);
});

test('whoever sends a report again whose answer got lost decides himself whether it goes out twice', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await press(page, 'Menü');
  await press(page, /^Kontakte/);
  await page.locator('[data-row]:visible').filter({ hasText: 'Anna' }).getByRole('button').first().click();
  await press(page, 'Benutzer melden/blockieren');
  await page.getByRole('checkbox', { name: 'Der Benutzer sendet Spam im Chat.' }).click();
  await page.getByRole('textbox').filter({ visible: true }).fill('Seit gestern.');
  await loseAnswer(page, '/api/v2/report/anna');
  await press(page, 'Senden');
  // Closes the message about the lost answer. The form stays filled in, so the next press sends
  // the same report again.
  await press(page, 'OK');
  await press(page, 'Senden');
  await expect(page.getByText('Noch einmal senden?')).toBeVisible();
  await press(page, 'Abbrechen');
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  // The one report is that of the first attempt, which arrived although its answer did not.
  // Declining the question has added none.
  expect(await demo.data('reports').all()).toHaveLength(1);
});
