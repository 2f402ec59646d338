/*
 * Drives the event screens in a browser against a demo back end and checks that what the page
 * shows agrees with what that back end holds. A test usually prepares stored events, failing or
 * delayed answers and a signed-in member, then acts through the German labels a user sees. The
 * results are read from the page, and often also from the logged requests, the mails or the stored
 * data. Order matters throughout: a rule, a lost answer or a held-back request has to be in place
 * before the click it is meant to affect.
 */
import type { Page } from '@playwright/test';
import type { Event } from '../../demo/data/events';
import { seriesDates } from '../../demo/data/seriesDates';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { openPanel } from './tabs';

/**
 * Finds the row by its text on whatever screen is open. A locator is looked up anew at each use,
 * so the row is still found after it has been redrawn with another count or button.
 */
const conference = (page: Page) => page.locator('[data-row]').filter({ hasText: 'Jahrestagung' });
/**
 * Without exact, Playwright matches part of a name and ignores case, so 'Senden' would also hit
 * 'Kommentar senden'. The visible filter drops buttons that are in the document but not on show.
 */
const shown = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('a member says yes in the feed and no on the event’s own page, and both places know', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  // The double click gives two clicks in quick succession. Only one may become a request, which
  // the length check on the request log confirms, and the count goes from 38 to 39 rather than 40.
  await conference(page).getByRole('button', { name: 'Zusagen' }).dblclick();
  await expect(conference(page).getByRole('button', { name: 'Teilnehmer: 39 / 180' })).toBeVisible();
  expect(await demo.requests('/api/events/jahrestagung/add-member')).toHaveLength(1);

  await conference(page).getByText('Jahrestagung').click();
  await expect(page.getByText('Wiederholung:')).toBeVisible();
  await expect(page.getByText('Kommentare (14)').filter({ visible: true })).toBeAttached();
  await shown(page, 'Absagen').click();
  await expect(shown(page, 'Zusagen')).toBeVisible();
  await shown(page, 'Zurück').click();
  // Nothing is reloaded here: the feed has to take over the no that was given on the event's own
  // page, so 39 falls back to 38.
  await expect(conference(page).getByRole('button', { name: 'Teilnehmer: 38 / 180' })).toBeVisible();
});

test('a search hit whose event could not be loaded shows what is known, and the rest on request', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await shown(page, 'Menü').click();
  await page.getByRole('button', { name: 'Suche' }).click();
  await openPanel(page).getByRole('searchbox').fill('Jahrestagung');
  // Set only after the search has been filled in, so that it hits the opening of the event. With
  // times: 1 the failure is used up by then, and the later click on 'Aktualisieren' gets a real
  // answer.
  await demo.rule({ path: '/api/events/jahrestagung', status: 500, body: {}, times: 1 });
  await page.getByText('Ort: Alte Kongresshalle').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  // The request for the event has just failed, so this text must come from what the page already
  // knew. The number of participants is checked only after the refresh.
  await expect(page.getByText('Wiederholung:')).toBeVisible();
  await shown(page, 'Aktualisieren').click();
  await expect(shown(page, 'Teilnehmer: 38 / 180')).toBeAttached();
  await expect(shown(page, 'Aktualisieren')).toHaveCount(0);
});

test('a refused yes says why and stays open, and in a full event the member waits for a place', async ({ page, demo }) => {
  const path = '/api/events/jahrestagung/add-member';
  // Used up by the first yes. The second click on the same button reaches the demo's ordinary
  // handling, which puts the member on the waiting list.
  await demo.rule({ path, status: 403, body: { Boolean: false, Status: 'Die Anmeldung öffnet am Montag.' }, times: 1 });
  // The event already has 38 participants, so a limit of 38 makes it exactly full and the next yes
  // can only wait.
  await demo.data<Event>('events').change('jahrestagung', { participantsLimit: 38 });
  await demo.signIn(page, 'bert');
  await conference(page).getByRole('button', { name: 'Zusagen' }).click();
  await expect(page.getByText('Die Anmeldung öffnet am Montag.')).toBeVisible();
  // toBeHidden also passes when the text isn't there at all, so it comes after the check for the
  // refusal: by then the answer has arrived, and a wrong message would show.
  await expect(page.getByText('Du wurdest auf die Warteliste gesetzt.')).toBeHidden();
  await page.getByRole('button', { name: 'OK' }).click();

  await conference(page).getByRole('button', { name: 'Zusagen' }).click();
  await expect(page.getByText('Die maximale Teilnehmeranzahl von 38 ist erreicht. Du wurdest auf die Warteliste gesetzt.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(conference(page).getByText('+1 auf der Warteliste')).toBeVisible();

  await conference(page).getByRole('button', { name: 'Von Warteliste entfernen' }).click();
  await page.getByRole('button', { name: 'Ja, verstanden' }).click();
  await expect(conference(page).getByRole('button', { name: 'Zusagen' })).toBeVisible();
});

test('a changed answer in a part of an event is withdrawn first, and free text can be sent and deleted', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/werkstatt`);
  const option = (name: string) => page.getByRole('radio', { name });
  await option('Mit dem Rad').click();
  // The first vote must have reached the back end before another option is chosen, otherwise there
  // would be nothing to withdraw.
  await expect.poll(async () => (await demo.requests()).filter(({ path }) => path.includes('/part/vote/')).length).toBe(1);
  // The log tells that the request arrived, not that the page has dealt with its answer. The pause
  // gives it time for that before the next click.
  await page.waitForTimeout(400);
  await option('Zu Fuß').click();
  // The first PUT is the vote for 'Mit dem Rad', the DELETE takes it back and the second PUT votes
  // for 'Zu Fuß'. The list is compared as a whole, so a missing DELETE, another order or a failed
  // status would each break it.
  await expect.poll(async () => (await demo.requests()).filter(({ path }) => path.includes('/part/vote/')).map(({ method, status }) => [method, status]))
    .toEqual([['PUT', 200], ['DELETE', 200], ['PUT', 200]]);
  await expect(option('Zu Fuß')).toBeChecked();
  await expect(option('Mit dem Rad')).not.toBeChecked();

  const answer = page.getByRole('textbox', { name: 'Deine Antwort' });
  await answer.fill('Ich bringe Kuchen mit.');
  await shown(page, 'Senden').last().click(); // the other one sends comments
  await shown(page, 'Löschen').click();
  await expect(answer).toHaveValue('');
  await expect(answer).toBeEditable();

  // So can one that has arrived, though nobody heard of it.
  await answer.fill('Ich bringe Tee mit.');
  // Has to precede the click on 'Senden'. The page then reports a failure, closed with 'OK', and
  // must still offer 'Löschen' for the text.
  await loseAnswer(page, '/custom-vote');
  await shown(page, 'Senden').last().click();
  await shown(page, 'OK').click();
  await shown(page, 'Löschen').click();
  await expect(answer).toHaveValue('');
  await expect(answer).toBeEditable();
});

test('whoever comes too late for a part of an event waits for a place there, and is asked before he gives it up', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/werkstatt`);
  await expect(page.getByText('Wiederholung:')).toBeVisible(); // the feed, which comes first, has such buttons too
  // The event's page can show more than one such button, hence first(). The part behind this one
  // is already full with 3 people, so the yes leads to the waiting list.
  await shown(page, 'Zusagen').first().click();
  await expect(page.getByText('Die maximale Teilnehmeranzahl von 3 ist erreicht. Du wurdest auf die Warteliste gesetzt.')).toBeVisible();
  await shown(page, 'OK').click();
  await shown(page, 'Von Warteliste entfernen').click();
  // Giving up the waiting place takes a second click. The button for leaving the list may vanish
  // only after this question has been answered.
  await expect(page.getByText('Platz freigeben?')).toBeVisible();
  await shown(page, 'Ja, verstanden').click();
  await expect(shown(page, 'Von Warteliste entfernen')).toHaveCount(0);
  await expect(shown(page, 'Zusagen').first()).toBeVisible();
});

test('whoever created an event takes a participant off the list, and the first one waiting moves up', async ({ page, demo }) => {
  // Makes the reader the creator of a full event with one person waiting. One removal then frees a
  // place that is filled at once: 38 - 1 + 1 = 38.
  await demo.data<Event>('events').change('jahrestagung', { sender: 'bert', participantsLimit: 38, waitList: [{ user: 'cem' }] });
  // The first of three attempts. It fails outright, the second loses its answer and the third gets
  // through, all from the same open dialog.
  await demo.rule({ path: '/api/events/jahrestagung/guest/remove', status: 500, body: {}, times: 1 });
  await demo.signIn(page, 'bert');
  await conference(page).getByRole('button', { name: 'Teilnehmer: 38 / 38' }).click();
  await expect(page.getByRole('tab', { name: 'Warteliste (1)' })).toBeVisible();
  const removals = page.getByRole('button', { name: /^Entfernen: / });
  // The label is kept as text because first() is looked up anew each time: after the removal it
  // would point to the next person, and the check that this one is gone would prove nothing.
  const first = (await removals.first().getAttribute('aria-label')) ?? '';
  await removals.first().click();
  await page.getByRole('checkbox', { name: /über Entfernung von der Teilnehmerliste informieren/ }).click();

  // Needs exact, since the buttons in the list, named 'Entfernen: ' and a person, contain the same
  // word.
  const remove = page.getByRole('button', { name: 'Entfernen', exact: true });
  await remove.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await loseAnswer(page, '/guest/remove');
  await remove.click();
  await page.getByRole('button', { name: 'OK' }).click();
  // Repeats a removal whose answer never reached the page. It has to end like a plain success: the
  // waiting list is empty and there is one mail in all, not one for each attempt.
  await remove.click();
  await expect(page.getByRole('tab', { name: 'Warteliste (0)' })).toBeVisible();
  expect(await demo.mails()).toHaveLength(1);
  await expect(page.getByRole('button', { name: first })).toHaveCount(0);
  // Looks at the last attempt, to show that the tick set before the first failure is still sent
  // along after two errors.
  const sent = (await demo.requests('/api/events/jahrestagung/guest/remove')).at(-1);
  expect(sent?.body).toMatchObject({ informUser: true });

  // Starts listening before the clicks and is awaited only afterwards. Waiting from after the
  // click could miss a download that starts quickly.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Herunterladen' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  expect((await download).suggestedFilename()).toMatch(/_Jahrestagung „Stadt, Land, Regen“_TN-Export_\d{4}_\d\d_\d\d\.xlsx$/);

  await shown(page, 'Zurück').click();
  await expect(conference(page).getByText('auf der Warteliste')).toHaveCount(0);
  await expect(conference(page).getByRole('button', { name: 'Teilnehmer: 38 / 38' })).toBeVisible();
});

test('whoever takes somebody off a long list of participants goes on where he was', async ({ page, demo }) => {
  await demo.data<Event>('events').change('jahrestagung', { sender: 'bert' });
  await demo.signIn(page, 'bert');
  await conference(page).getByRole('button', { name: 'Teilnehmer: 38 / 180' }).click();
  const removals = page.getByRole('button', { name: /^Entfernen: / });
  await expect(removals.first()).toBeVisible();
  // Wheel events go to whatever lies under the pointer, so it has to be over the list before the
  // scrolling starts.
  await page.mouse.move(195, 500);
  // Scrolls 300 pixels about every 100 ms until the fourth batch has been asked for. With 38
  // people in batches of ten, that is the one holding the last 8.
  await expect.poll(async () => {
    await page.mouse.wheel(0, 300);
    return (await demo.requests('/api/events/jahrestagung/members/4/10')).length;
  }, { intervals: [100] }).toBe(1);
  const nameOf = async (place: number) => (await removals.nth(place).getAttribute('aria-label')) ?? '';
  const last = (await removals.count()) - 1;
  // Both names are read before anything is removed, because positions shift afterwards. With the
  // last entry gone, the one before it serves as the mark for where the reader was.
  const [removed, beside] = [await nameOf(last), page.getByRole('button', { name: await nameOf(last - 1) })];
  await page.getByRole('button', { name: removed }).click();
  await page.getByRole('button', { name: 'Entfernen', exact: true }).click();
  await expect(page.getByRole('button', { name: removed })).toHaveCount(0);
  // Being in the document wouldn't be enough: a list that jumped back to its top could still
  // contain this person, only out of sight.
  await expect(beside).toBeInViewport();
  expect(await demo.requests('/api/events/jahrestagung/members/1/10')).toHaveLength(1); // else the list would begin anew
});

test('guests who were entered without an address all stand on the list', async ({ page, demo }) => {
  // Both guests have the same empty email. A list that told its entries apart by address would
  // show one of them where two are expected.
  const acceptedGuests = ['Uwe', 'Ina'].map((name) => ({ name, lastname: '', email: '', inviter: 'Bert', acceptedAt: new Date().toISOString() }));
  await demo.data('events').change('radtour', { sender: 'bert', members: [], acceptedGuests });
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/radtour`);
  await expect(page.getByText('Wiederholung:')).toBeVisible();
  await shown(page, 'Teilnehmer: 2 / 15').click();
  for (const name of ['Uwe', 'Ina']) await expect(page.getByText(name, { exact: true })).toBeVisible();
});

// Both rows run the same test on the same stored guests, and only the signed-in account differs.
// The creator sees the two addresses, while the other member sees 'Externer Gast' twice.
for (const [reader, account, names] of [
  ['whoever created the event', 'bert', ['uwe@example.org', 'ina@example.org']],
  ['nobody else', 'cem', ['Externer Gast', 'Externer Gast']],
] as const) {
  test(`${reader} reads the addresses of guests without a name`, async ({ page, demo }) => {
    // Here the guests are stored as bare address strings, not as objects with a name as in the
    // test before, so the list has to cope with both forms.
    await demo.data<Event>('events').change('radtour', { sender: 'bert', members: [], acceptedGuests: ['uwe@example.org', 'ina@example.org'] });
    await demo.signIn(page, account);
    await page.goto(`${demo.address}/calendar/radtour`);
    await expect(page.getByText('Wiederholung:')).toBeVisible();
    await shown(page, 'Teilnehmer: 2 / 15').click();
    // Given an array, toHaveText compares the number of rows and their order as well as each text,
    // so an extra row would fail too.
    await expect(page.locator('[data-row]:visible')).toHaveText(names);
  });
}

test('each date of a series has its own people, and whoever cancels is asked, since he leaves all of them', async ({ page, demo }) => {
  const events = demo.data<Event>('events');
  const on = (...ids: string[]) => ({ members: ids.map((id) => ({ id, acceptedAt: new Date().toISOString() })), waitList: [] });
  // Keeps the dates that are still to come and takes the first two. flatMap drops a past date
  // because its empty array adds nothing to the result. The '' defaults satisfy the type checker
  // when there are fewer than two.
  const [first = '', second = ''] = seriesDates(await events.get('lauftreff')).flatMap(({ startDate }) => (Date.parse(startDate) > Date.now() ? startDate : []));
  // Both dates are full at the limit of 2, but with different people: Cem is on both, Luna waits
  // for the first only. The waitList written after the spread replaces the empty one from on().
  const dates = { [first]: { ...on('bert', 'cem'), waitList: [{ user: 'luna' }] }, [second]: on('anna', 'cem') };
  await events.change('lauftreff', { sender: 'anna', participantsLimit: 2, dates });

  await demo.signIn(page, 'anna');
  await shown(page, 'Menü').click();
  await page.getByRole('button', { name: 'Veranstaltungen' }).click();
  await page.getByRole('tab', { name: 'Agenda' }).click();
  // Anna has accepted only the second date, so the row that also offers 'Absagen' is the one for
  // that date.
  const card = page.locator('[data-row]:visible').filter({ hasText: 'Lauftreff' }).filter({ hasText: 'Absagen' });
  const removals = page.getByRole('button', { name: /^Entfernen: / });
  await card.getByRole('button', { name: 'Teilnehmer: 2 / 2' }).click();
  // Luna waits for the other date. A list that mixed the dates up would show 1 here.
  await expect(page.getByRole('tab', { name: 'Warteliste (0)' })).toBeVisible();
  await expect(removals).toHaveCount(2);
  await page.getByRole('button', { name: /^Entfernen: Cem/ }).click();
  await page.getByRole('button', { name: 'Entfernen', exact: true }).click();
  await expect(removals).toHaveCount(1);
  const people = async (date: string) => (await events.get('lauftreff')).dates[date]?.members.map(({ id }) => id);
  // Cem is gone from the second date and still stands on the first, and Luna hasn't moved up
  // anywhere.
  expect([await people(first), await people(second)]).toEqual([['bert', 'cem'], ['anna']]);
  await page.getByRole('button', { name: 'Herunterladen' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  // The export has to name the date whose list is open, otherwise it would not be clear whose
  // participants are wanted.
  await expect.poll(async () => (await demo.requests('/api/events/lauftreff/export-participants')).map(({ query }) => query.startDate)).toEqual([second]);

  // A back end that doesn't know of dates answers with anybody's.
  await page.route('**/members/1/10*', async (route) => {
    // Lets the real request through and changes only startDate in its answer. Passing response on
    // to fulfill keeps the original status and headers.
    const response = await route.fetch();
    const answer = (await response.json()) as { Data: object };
    await route.fulfill({ response, json: { ...answer, Data: { ...answer.Data, startDate: null } } });
  });
  // The list must be left and opened again, since only a new request passes through the route set
  // above.
  await shown(page, 'Zurück').click();
  await card.getByRole('button', { name: 'Teilnehmer: 1 / 2' }).click();
  await expect(page.getByRole('button', { name: /^Anna Müller \(/ })).toBeVisible();
  // The names may still be shown, but without a date in the answer it isn't certain whose they
  // are, so no removal is offered.
  await expect(removals).toHaveCount(0);
  await shown(page, 'Zurück').click();

  await card.getByRole('button', { name: 'Absagen' }).click();
  await expect(page.getByText('Alle Termine')).toBeVisible();
  // Read while the question is still open: the click on 'Absagen' alone must not have changed
  // anything.
  expect(await people(second)).toEqual(['anna']);
  await page.getByRole('button', { name: 'Ja, verstanden' }).click();
  // The row was found by its 'Absagen' button, so it disappears from this locator once she no
  // longer takes part.
  await expect(card).toHaveCount(0);
});

test('a series that was deleted meanwhile says so at its top, also when a link has opened it', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/chorprobe`);
  await expect(page.getByText('Wiederholung:')).toBeVisible();
  // Deleted only after the page has loaded, so the page still offers 'Zusagen' for something the
  // back end no longer has.
  await demo.data('events').remove('chorprobe');
  await shown(page, 'Zusagen').click();
  await shown(page, 'OK').click();
  await expect(page.getByRole('alert').filter({ hasText: 'Dieser Eintrag ist nicht mehr vorhanden.' }).first()).toBeInViewport(); // the comments are gone too
});

test('a guest whose entry got no answer comes once, also when he is entered again', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/radtour`);
  // Counts in the stored data and not on the page, where a guest entered twice might go unnoticed.
  const guests = async () => (await demo.data<Event>('events').get('radtour')).acceptedGuests.length;
  const before = await guests();
  await shown(page, 'Gast eintragen').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Uwe');
  await page.getByRole('textbox', { name: 'Eingeladen von' }).fill('Anna');
  await loseAnswer(page, '/api/events/radtour/guest/add');
  await shown(page, 'Speichern').click();
  await shown(page, 'OK').click();
  // Sends the same entry again, because the dialog stayed open with its fields after the lost
  // answer. It must close this time, with one guest more than before and not two.
  await shown(page, 'Speichern').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await guests()).toBe(before + 1);
});

test('an organiser adds a member to a part of a series and removes another', async ({ page, demo }) => {
  // Turns the event into a series, so that adding and removing people in a part is tried on one of
  // those.
  await demo.data<Event>('events').change('werkstatt', { recurringConfig: { freq: 3, interval: 1, tzid: 'Europe/Berlin', count: 20 } });
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/werkstatt`);
  await shown(page, 'Teilnehmer (3)').click();
  await expect(page.getByText(/^Angemeldet: /)).toHaveCount(3);
  await shown(page, 'Bearbeiten').click();
  const removals = page.getByRole('button', { name: /^Entfernen: / });
  await removals.first().click();
  await page.getByRole('button', { name: 'Ja' }).click();
  // The removal takes the part from 3 to 2 of 3. Only then is there room to add Cem without going
  // over the limit.
  await expect(page.getByText('Members: 2 / 3')).toBeVisible();

  await shown(page, 'Teilnehmer hinzufügen').first().click();
  await page.getByRole('textbox').fill('Cem');
  await page.getByRole('checkbox', { name: /^Cem/ }).click();
  await expect(page.getByRole('checkbox', { name: /^Cem/ })).toBeChecked();
  await page.getByRole('button', { name: 'Schließen' }).click();
  await expect(page.getByText('Members: 3 / 3')).toBeVisible();
  await expect(removals).toHaveCount(3);
});

test('the calendar shows what is on by the day, all of it or what was promised, and comes back as it was left', async ({ page, demo }) => {
  const now = new Date();
  // Builds days in the coming month at ten in the morning. Date carries a month past December
  // over: month index 12 becomes January of the following year. That is why the year below is
  // taken from dayOf(10) and not from now.
  const dayOf = (day: number) => new Date(now.getFullYear(), now.getMonth() + 1, day, 10);
  const [month = '', year = ''] = [dayOf(10).toLocaleDateString('de', { month: 'long' }), `${dayOf(10).getFullYear()}`];
  // The name of a day only has to begin this way, so whatever follows the date is left open. The ^
  // keeps 1 from matching 11 or 21.
  const cell = (day: number) => page.getByRole('radio', { name: new RegExp(`^${day}\\. ${month} ${year}`) });
  const cards = page.getByText('Jahrestagung').filter({ visible: true });
  await demo.data<Event>('events').change('jahrestagung', { startDate: dayOf(10).toISOString(), endDate: dayOf(12).toISOString() });
  // getMonth counts from 0 while this path counts from 1, hence the + 1. Without times the failure
  // lasts until removeRules, however often the month is requested.
  await demo.rule({ path: `/api/v4/events/${dayOf(10).getMonth() + 1}/${year}`, status: 500, body: {} });
  await demo.signIn(page, 'bert');
  await shown(page, 'Menü').click();
  await page.getByRole('button', { name: 'Veranstaltungen' }).click();
  await page.getByRole('button', { name: `${month} ${year}` }).click();
  await expect(page.getByRole('alert').filter({ visible: true })).toBeVisible();
  await demo.removeRules();
  await shown(page, 'Aktualisieren').click();

  await cell(12).click();
  await expect(cards).toHaveCount(1);
  // The event runs from the 10th to the 12th, so its last day still shows it and the day after
  // must not. The 11th, clicked next, is neither its start nor its end.
  await cell(13).click();
  await expect(cards).toHaveCount(0);
  await cell(11).click();
  const card = conference(page).filter({ visible: true });
  await card.getByRole('button', { name: 'Zusagen' }).click();
  await expect(card.getByRole('button', { name: 'Absagen' })).toBeVisible();

  await page.getByRole('tab', { name: 'Agenda' }).click();
  // Slows the list down so that an answer asked for by scrolling can still be on its way when the
  // filter changes. Such a late answer must not end up among the promised events.
  await demo.rule({ path: '/api/events/list', delay: 700 });
  const lastRow = page.locator('[data-row]').filter({ visible: true }).last();
  await expect(() => lastRow.scrollIntoViewIfNeeded({ timeout: 1000 })).toPass(); // another one may be the last by then
  await page.getByRole('tab', { name: 'Zugesagt' }).click();
  await expect(cards).toHaveCount(3);
  // Counts the entries in general, not just those of this event. Three here and three above mean
  // that nothing else is listed under 'Zugesagt'.
  await expect(page.getByText('Weitere Informationen').filter({ visible: true })).toHaveCount(3);

  await cards.first().click();
  await expect(page.getByText('Wiederholung:')).toBeVisible();
  await shown(page, 'Zurück').click();
  await expect(page.getByRole('tab', { name: 'Agenda', selected: true })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Alle', selected: true })).toBeVisible();
});

test('whoever looks at what he has promised while his yes is on its way finds the event there once it has arrived', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await shown(page, 'Menü').click();
  await page.getByRole('button', { name: 'Veranstaltungen' }).click();
  await page.getByRole('tab', { name: 'Agenda' }).click();
  // Stops the yes on its way, so the filter is opened at a moment when the back end hasn't
  // confirmed it yet.
  const answer = await holdBack(page, 'PUT', '/add-member');
  await shown(page, 'Zusagen').first().click();
  await page.getByRole('tab', { name: 'Zugesagt' }).click();
  await expect(page.getByText('Hier sind (noch) keine Inhalte')).toBeVisible();
  answer.letThrough();
  // Nothing is clicked after letThrough: the open list, just seen empty, has to take the event in
  // by itself.
  await expect(shown(page, 'Absagen')).toBeVisible();
});

test('who comments on an event says who hears of it', async ({ page, demo }) => {
  await demo.data('comments').remove('radtour-c0');
  await demo.rule({ path: '/api/events/radtour/comments*', status: 500, body: {} });
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/radtour`);
  await expect(shown(page, 'Aktualisieren')).toBeAttached();
  // The exact name excludes a heading with a number, such as 'Kommentare (14)': while the comments
  // can't be loaded, none may be claimed.
  await expect(page.getByRole('heading', { name: 'Kommentare', exact: true })).toBeAttached();
  await demo.removeRules();
  // 'Senden' doesn't send yet but opens the choice of who is told. The comment leaves with
  // 'Kommentar senden', which each caller clicks itself.
  const send = async (text: string) => {
    await page.getByRole('textbox', { name: 'Kommentar eingeben' }).fill(text);
    await shown(page, 'Senden').click();
  };
  const told = async () => (await demo.mails()).length;
  await send('Ich bringe Kuchen mit.');
  await expect(page.getByRole('radio', { name: 'Nur Organisator(en)' })).toBeChecked();
  await page.getByRole('radio', { name: 'Alle Teilnehmer' }).click();
  const comment = await holdBack(page, 'POST', '/api/events/radtour/comment');
  await page.getByRole('button', { name: 'Kommentar senden' }).click();
  // Can be seen reliably only because the request is held back; otherwise the busy state might be
  // over before the check.
  await expect(shown(page, 'Senden')).toHaveAttribute('aria-busy', 'true');
  comment.letThrough();
  await expect(page.getByText('Ich bringe Kuchen mit.')).toBeInViewport({ ratio: 1 });
  expect(await told()).toBeGreaterThan(5);

  // The count is taken afresh because the first comment went to everyone. Just one more mail shows
  // that this choice doesn't carry over and the next comment starts again with the organisers
  // only.
  const before = await told();
  await send('Und Tee.');
  await page.getByRole('button', { name: 'Kommentar senden' }).click();
  await expect(page.getByText('Und Tee.')).toBeInViewport({ ratio: 1 });
  expect(await told()).toBe(before + 1);

  // 1000 times 21 characters plus 16 at the end make 21,016. The closing words differ from the
  // rest, and the stored text is compared in full, so a comment cut short on its way would be
  // noticed.
  const long = `${'Die ganze Packliste. '.repeat(1000)}Und Sonnencreme!`;
  await send(long);
  await page.getByRole('button', { name: 'Kommentar senden' }).click();
  await expect.poll(async () => (await demo.data('comments').all()).some(({ content }) => content === long)).toBe(true);
});
