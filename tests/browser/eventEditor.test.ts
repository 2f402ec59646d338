import type { Page } from '@playwright/test';
import type { Event } from '../../demo/data/events';
import { expect, test } from './demo';
import { holdBack, loseAnswer } from './holdBack';
import { pickPhoto } from './pickPhoto';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const save = (page: Page) => button(page, 'Speichern & Senden');
const night = 'demo/files/feeds/night.webp';

async function openNew(page: Page) {
  await button(page, 'Menü').click();
  await button(page, 'Veranstaltungen').click();
  await button(page, 'Hinzufügen').click();
}

async function addOrganizer(page: Page, name: string) {
  await button(page, 'Hinzufügen: Erstellt von').click();
  await page.getByRole('dialog').getByRole('textbox').fill(name);
  await page.getByRole('checkbox', { name }).click();
  await button(page, 'Auswählen').click();
}

test('a refused new event costs nothing that was typed, and is sent again as it stands', async ({ page, demo }) => {
  await page.clock.install({ time: new Date().setHours(12) }); // just before midnight, it would begin on the next day
  await demo.signIn(page, 'anna');
  await openNew(page);
  await page.getByRole('checkbox', { name: 'Teilnehmerzahl ist begrenzt' }).click();
  await save(page).click();
  await expect(field(page, 'Titel')).toBeFocused();
  await expect(field(page, 'Titel')).toBeInViewport();
  expect(await demo.requests('/api/events')).toHaveLength(0);

  await field(page, 'Titel').fill('Lampionfahrt');
  await pickPhoto(page, 'Titelbild hinzufügen', night);
  await page.getByRole('combobox', { name: 'Veranstalter' }).fill('regio');
  await page.getByRole('option', { name: 'Regionalgruppe Berlin-Brandenburg' }).click();
  await field(page, 'Ort').fill('Urbanhafen');
  await button(page, 'Gruppenchat(s) wählen').click();
  await page.getByRole('checkbox', { name: 'Vorstand' }).click();
  await button(page, 'Auswählen').click();
  await field(page, 'Eingeladene externe Gäste').fill('gast@example.org');
  for (const title of ['Start', 'Ziel']) {
    await button(page, 'Programmpunkt hinzufügen').click();
    const part = page.locator('[id^="parts["][id$=".title"]').last();
    await part.fill(title);
    await page.locator('[id^="parts["][id$=".location"]').last().fill('Kai');
    await page.locator('[id^="parts["][id$=".description"]').last().fill('Mit Licht');
  }
  await page.getByRole('checkbox', { name: 'Teilnehmer', exact: true }).first().click();
  await button(page, 'Programmpunkt löschen').first().click();
  await expect(page.getByRole('checkbox', { name: 'Teilnehmer', exact: true })).not.toBeChecked();
  await field(page, 'Maximale Teilnehmeranzahl').fill('10,5');
  await save(page).click();
  await expect(page.getByText('Die Teilnehmerzahl muss eine ganze Zahl sein.')).toBeVisible();
  await button(page, 'OK').click();

  await field(page, 'Maximale Teilnehmeranzahl').fill('10');
  const isLimited = page.getByRole('checkbox', { name: 'Teilnehmerzahl ist begrenzt' });
  await isLimited.click();
  await isLimited.click();
  await loseAnswer(page, '/api/events');
  await save(page).click();
  await button(page, 'OK').click();
  await save(page).dblclick();
  await expect(page.getByText('Veranstaltung erstellt')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('Lampionfahrt').filter({ visible: true })).toBeVisible();
  const made = (await demo.data<Event>('events').all()).filter(({ title }) => title === 'Lampionfahrt');
  expect(made).toMatchObject([{ participantsLimit: 10, invitedKreises: ['vorstand'], invitedMails: ['gast@example.org'], images: [{}], parts: [{ title: 'Ziel', maxMembers: 0 }] }]);
});

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const edit = (page: Page) => page.getByTestId('header').getByRole('button', { name: 'Bearbeiten' }).click();

async function saveOnTheWayBack(page: Page) {
  await button(page, 'Zurück').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Speichern & Senden' }).click();
}

const confirmAllDates = async (page: Page) => {
  await expect(page.getByText('Alle Termine')).toBeVisible();
  await button(page, 'Ja, verstanden').click();
};

test('a series on three weekdays moves to another time, and a new rhythm is for the dates that the organiser names', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/lauftreff`);
  await edit(page);
  const time = button(page, /^Beginn: \d\d:00$/).first();
  await time.click();
  const hour = page.getByRole('combobox', { name: 'Stunde' });
  await hour.selectOption('22');
  await button(page, 'Abbrechen').click();
  await expect(time).not.toHaveText('22:00');
  await time.click();
  await hour.selectOption('21');
  await button(page, 'Speichern').click();
  await field(page, 'Ort').fill('Schleuse');
  await saveOnTheWayBack(page);
  await expect(page.getByText('Alle Termine')).toBeVisible();
  await button(page, 'Abbrechen').click();
  await expect(field(page, 'Ort')).toHaveValue('Schleuse');
  await saveOnTheWayBack(page);
  await confirmAllDates(page);
  await expect(page.getByText('Änderung & Benachrichtigung')).toBeVisible();
  await button(page, 'Schließen').click();
  await expect(field(page, 'Ort')).toHaveValue('Schleuse');
  expect(await demo.requests('/api/events')).toHaveLength(0);
  await saveOnTheWayBack(page);
  await confirmAllDates(page);
  await button(page, 'Speichern & Schließen').click();
  await expect(page.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('Schleuse').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('21:00').filter({ visible: true }).first()).toBeVisible();
  const { recurringConfig, startDate } = await demo.data<Event>('events').get('lauftreff');
  expect(recurringConfig?.byweekday).toEqual(['MO', 'WE', 'FR']);
  expect(new Date(startDate).toLocaleTimeString('de-DE', { timeZone: 'Europe/Berlin', timeStyle: 'short' })).toBe('21:00');

  await edit(page);
  await button(page, 'Wird jede Woche am MO, MI und FR wiederholt.').click();
  await button(page, 'Benutzerdefiniert...').click();
  await field(page, 'Intervall').fill('2');
  await button(page, 'Speichern').click();
  await save(page).click();
  await expect(page.getByText('Nur diesen Termin')).toBeHidden();
  await expect(button(page, 'Speichern')).toBeDisabled();
  await choose(page, 'Diesen und alle folgenden');
  await button(page, 'Speichern').click();
  await expect(page.getByText('Wiederholung:').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('Wird jeden 2. Tag wiederholt.').filter({ visible: true })).toBeVisible();
  const series = (await demo.data<Event>('events').all()).filter(({ title }) => title === 'Lauftreff am Kanal');
  expect(series.map((each) => each.recurringConfig?.freq).sort()).toEqual([2, 3]);

  await edit(page);
  await demo.data<Event>('events').change('lauftreff', { startDate: new Date().toISOString() }); // by another organiser
  await button(page, 'Löschen').click();
  await choose(page, 'Diesen und alle folgenden');
  await button(page, 'Speichern').click();
  await expect(page.getByText('Diesen Termin gibt es nicht mehr.')).toBeVisible();
});

test('an organiser corrects an event of which others take part, reminds the rest and calls it off', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await page.goto(`${demo.address}/calendar/radtour`);
  await expect(field(page, 'Kommentar eingeben')).toBeVisible(); // the feed, which comes first, has attachments too
  await pickPhoto(page, 'Anhänge', night); // of a comment: the editor has its own
  await edit(page);
  const events = demo.data<Event>('events');
  const before = await events.get('radtour');
  await events.change('radtour', { members: [...before.members, { id: 'cem', acceptedAt: '' }], description: 'Mit Picknick' });
  await field(page, 'Ort').fill('Gleisdreieck, Ostseite');
  await button(page, 'Entfernen: Bild').click();
  await expect(button(page, 'Titelbild ändern')).toBeVisible(); // it has another picture
  await addOrganizer(page, 'Bo Li');
  await demo.rule({ path: '/api/events', method: 'PATCH', status: 500, body: { Boolean: false, message: 'Gleich wieder da.' }, times: 1 });
  await save(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Speichern & Senden' }).click();
  await expect(page.getByText('Gleich wieder da.')).toBeVisible();
  await button(page, 'OK').click();
  await save(page).click();
  await choose(page, 'Niemand');
  await button(page, 'Speichern & Schließen').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Gleisdreieck, Ostseite').filter({ visible: true })).toBeVisible();
  const { members, images, documents, sender, description } = await events.get('radtour');
  expect([members.length, documents.length, sender, description]).toEqual([before.members.length + 1, 1, 'anna', 'Mit Picknick']);
  expect(images.map(({ url }) => url)).toEqual([before.images[1]?.url]);

  await edit(page);
  await button(page, 'Entfernen: Bo Li').click();
  await addOrganizer(page, 'Luna');
  await save(page).click();
  await choose(page, 'Niemand');
  await button(page, 'Speichern & Schließen').click();
  await button(page, 'OK').click();
  expect((await events.get('radtour')).organizers).toEqual(['anna', 'bert', 'luna']);

  await edit(page);
  await save(page).click();
  await choose(page, 'Ja (nur an noch nicht Angemeldete)');
  await button(page, 'Speichern & Senden').last().click();
  await expect(page.getByText('Erinnerungen versendet.')).toBeVisible();
  const reminded = (await demo.mails()).map(({ to }) => to);
  expect(reminded).toContain('anna@example.org');
  expect(reminded).not.toContain('cem@example.org');
  await button(page, 'OK').click();
  await button(page, 'Zurück').click();
  await page.waitForTimeout(2200); // until the editor would have left by itself
  await edit(page);

  await button(page, 'Löschen').click();
  await choose(page, 'Absagen (Teilnehmer werden informiert)');
  await button(page, 'Absagen').click();
  await expect(page.getByText('Termin erfolgreich abgesagt')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('heading', { name: 'Veranstaltungen' }).filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Hinzufügen')).toBeVisible();
  expect((await demo.mails()).map(({ to }) => to)).toContain('cem@example.org');
});

test('two organisers who change one series at once keep each other’s changes, its rule and whoever registers meanwhile', async ({ page, context, demo }) => {
  test.slow(); // two apps start
  const events = demo.data<Event>('events');
  const rule = { freq: 2, interval: 1, tzid: null, byweekday: null, count: null }; // as others store it
  await events.change('werkstatt', { recurringConfig: rule as unknown as Event['recurringConfig'] });
  const berts = await (await context.browser()!.newContext()).newPage();
  await demo.signIn(page, 'anna');
  await demo.signIn(berts, 'bert');
  const title = (each: Page, part: number) => each.locator(`[id="parts[${part}].title"]`);
  for (const each of [page, berts]) {
    await each.goto(`${demo.address}/calendar/werkstatt`);
    await edit(each);
    await expect(title(each, 1)).toBeVisible();
  }
  const change = async (each: Page, time: RegExp, hour: string) => {
    await button(each, time).first().click();
    await each.getByRole('combobox', { name: 'Stunde' }).selectOption(hour);
    await button(each, 'Speichern').click();
    await save(each).click();
    await confirmAllDates(each);
    await choose(each, 'Niemand');
    await button(each, 'Speichern & Schließen').click();
    await expect(each.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  };
  await title(berts, 1).fill('Abendbrot');
  await field(berts, 'Ort').first().fill('Schleuse');
  await change(berts, /^Beginn: \d\d:00$/, '8');
  const { parts: [trip, ...others] } = await events.get('werkstatt');
  const before = trip?.members.length ?? 0;
  if (trip) await events.change('werkstatt', { parts: [{ ...trip, members: [...trip.members, { id: 'cem', acceptedAt: '' }] }, ...others] });

  await title(page, 0).fill('Ausflug');
  await field(page, 'Titel').first().fill('Werkstatt');
  await change(page, /^Ende: \d\d:00$/, '21');
  const { parts, startDate, endDate, ...saved } = await events.get('werkstatt');
  expect(saved).toMatchObject({ title: 'Werkstatt', location: 'Schleuse' });
  expect([startDate, endDate].map((date) => new Date(date).toLocaleTimeString('de-DE', { timeZone: 'Europe/Berlin', timeStyle: 'short' }))).toEqual(['08:00', '21:00']);
  expect(parts.map((part) => part.title)).toEqual(['Ausflug', 'Abendbrot']);
  const bodies = (await demo.requests('/api/events')).map(({ body }) => (body as { event: Event }).event);
  expect(bodies.map(({ recurringConfig }) => recurringConfig)).toEqual([{ freq: 2, interval: 1 }, { freq: 2, interval: 1 }]);
  expect(bodies[1]?.parts[0]?.members).toHaveLength(before + 1);
});

test('whoever takes back a change whose answer got lost finds it taken back, also at the second try', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/radtour`);
  const { title = '', images } = await demo.data<Event>('events').get('radtour');
  await edit(page);
  const change = async (typed: string, place: string) => {
    await field(page, 'Titel').first().fill(typed);
    await field(page, 'Ort').first().fill(place);
    await save(page).click();
    await choose(page, 'Niemand');
    await button(page, 'Speichern & Schließen').click();
  };
  await loseAnswer(page, '/api/events');
  await change('Abgesagt', 'Kai');
  await button(page, 'OK').click();
  await demo.rule({ path: '/api/events', method: 'PATCH', status: 500, body: { Boolean: false, message: 'Gleich wieder da.' }, times: 1 });
  await change(title, 'Schleuse');
  await expect(page.getByText('Gleich wieder da.')).toBeVisible();
  await button(page, 'OK').click();
  await change(title, 'Schleuse');
  await expect(page.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  expect(await demo.data<Event>('events').get('radtour')).toMatchObject({ title, location: 'Schleuse' });

  await button(page, 'OK').click();
  await edit(page);
  await button(page, 'Entfernen: Bild').click();
  await loseAnswer(page, '/api/events');
  await change(title, 'Kai');
  await button(page, 'OK').click();
  await button(page, 'Zurück').click();
  await button(page, 'Nicht speichern').click();
  await edit(page);
  await change(title, 'Schleuse');
  await expect(page.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  expect(await demo.data<Event>('events').get('radtour')).toMatchObject({ title, location: 'Schleuse', images });
});

test('what was typed into a part is there again, and the end of the event is not, also when somebody has registered for it meanwhile', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const events = demo.data<Event>('events');
  const title = page.locator('[id="parts[0].title"]');
  const open = async () => {
    await page.goto(`${demo.address}/calendar/werkstatt`);
    await edit(page);
  };
  await open();
  await page.locator('[id="parts[1].price"]').focus(); // in passing: that changes nothing
  await title.focus();
  await page.goBack();
  await expect(save(page)).toBeHidden();
  await open();
  await title.fill('Ausflug');
  await button(page, /^Ende: \d\d:00$/).first().click();
  await page.getByRole('checkbox', { name: 'Enddatum/-zeit eingeben' }).click();
  await button(page, 'Speichern').click();
  const { parts } = await events.get('werkstatt');
  await events.change('werkstatt', { parts: parts.map((part) => ({ ...part, members: [{ id: 'cem', acceptedAt: '' }] })) });
  await open();
  await expect(title).toHaveValue('Ausflug');
  await expect(button(page, 'Enddatum/-zeit eingeben')).toHaveCount(2); // the event and its second part have no end
});

test('a new event keeps the day that was chosen for it, and goes out without a picture that hangs', async ({ page, demo }) => {
  await page.clock.install({ time: '2026-12-21T09:00:00.000Z' });
  await demo.rule({ path: '/api/config', status: 500, body: {} });
  await demo.signIn(page, 'anna');
  await button(page, 'Menü').click();
  await button(page, 'Veranstaltungen').click();
  await page.getByRole('radio', { name: /^29. Dezember 2026/ }).click();
  await button(page, 'Hinzufügen').click();
  await expect(page.getByRole('alert').filter({ visible: true })).toBeVisible();
  await demo.removeRules();
  await page.clock.fastForward('01:00');
  await field(page, 'Titel').fill('Lampionfahrt');
  await button(page, 'Enddatum/-zeit eingeben').click();
  await button(page, 'Einmalig').click();
  await button(page, 'Einmalig').last().click();
  await button(page, 'Einmalig').click();
  await button(page, 'Benutzerdefiniert...').click();
  await button(page, 'Speichern').click();
  await expect(button(page, 'Wird jeden Tag wiederholt.')).toBeVisible();

  await page.goto(demo.address);
  await openNew(page);
  await expect(field(page, 'Titel')).toHaveValue('Lampionfahrt');
  for (const name of ['Beginn: 29.12.2026', 'Ende: 29.12.2026', 'Wird jeden Tag wiederholt.']) await expect(button(page, name)).toBeVisible();
  await page.getByRole('combobox', { name: 'Veranstalter' }).fill('Wir');
  await field(page, 'Ort').fill('Urbanhafen');
  await button(page, 'Gruppenchat(s) wählen').click();
  await page.getByRole('checkbox', { name: 'Vorstand' }).click();
  await button(page, 'Auswählen').click();
  await holdBack(page, 'POST', '/api/v4/upload/aws/image*');
  await pickPhoto(page, 'Titelbild hinzufügen', night);
  await save(page).click();
  await button(page, 'Zurück').click();
  await button(page, 'Abbrechen').click();
  await button(page, 'Entfernen: Bild').click();
  await expect(page.getByText('Veranstaltung erstellt')).toBeVisible();
  const made = (await demo.data<Event>('events').all()).filter(({ title }) => title === 'Lampionfahrt');
  expect(made).toMatchObject([{ startDate: expect.stringMatching(/^2026-12-29/), images: [], recurringConfig: { freq: 3 } }]);
});

test('what was typed outlives a server that is down, until the organiser gives it up', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openNew(page);
  await field(page, 'Beschreibung').fill('Ein langer Abend');
  for (const path of ['/api/v2/search/*', '/admin/login']) await demo.rule({ path, status: 502 });
  await button(page, 'Hinzufügen: Erstellt von').click();
  await expect(page.getByRole('heading', { name: 'Server maintenance' })).toBeVisible(); // the open dialog says it too
  await demo.removeRules();
  await expect(field(page, 'Beschreibung')).toHaveValue('Ein langer Abend');
  await button(page, 'Schließen').click();
  await button(page, 'Zurück').click();
  await button(page, 'Nicht speichern').click();
  await button(page, 'Hinzufügen').click();
  await expect(field(page, 'Beschreibung')).toHaveValue('');
});

test('whoever goes back from a changed event is asked each time, and finds what is stored after a no', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/radtour`);
  await edit(page);
  const title = await field(page, 'Titel').inputValue();
  await field(page, 'Titel').fill('');
  const question = page.getByText('Änderungen speichern?');
  for (const goBack of [() => page.goBack(), () => page.goBack(), () => button(page, 'Zurück').click()]) {
    await goBack();
    await expect(question).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(question).toBeHidden();
    await expect(field(page, 'Titel')).toHaveValue('');
  }
  await page.goBack();
  await button(page, 'Nicht speichern').click();
  await edit(page);
  await expect(field(page, 'Titel')).toHaveValue(title);
  await page.goBack(); // nothing has been changed
  await expect(save(page)).toBeHidden();
  expect(await demo.requests('/api/events')).toHaveLength(0);
});

test('whoever goes back from a changed event whose picture is still going up is asked, and can save it all the same', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/radtour`);
  await edit(page);
  await field(page, 'Titel').fill('Lampionfahrt');
  const upload = await holdBack(page, 'POST', '/api/v4/upload/aws/image*');
  await pickPhoto(page, 'Titelbild ändern', night);
  await upload.isAsked;
  await save(page).click();
  await saveOnTheWayBack(page);
  upload.letThrough();
  await choose(page, 'Niemand');
  await button(page, 'Speichern & Schließen').click();
  await expect(page.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  expect(await demo.data<Event>('events').get('radtour')).toMatchObject({ title: 'Lampionfahrt' });
  expect((await demo.requests('/api/events')).filter(({ method }) => method === 'PATCH')).toHaveLength(1);
});

test('a new event that is on its way is not begun again, and is there again after a refusal', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await openNew(page);
  await field(page, 'Titel').fill('Lampionfahrt');
  await page.getByRole('combobox', { name: 'Veranstalter' }).fill('Wir');
  await field(page, 'Ort').fill('Urbanhafen');
  await button(page, 'Gruppenchat(s) wählen').click();
  await page.getByRole('checkbox', { name: 'Vorstand' }).click();
  await button(page, 'Auswählen').click();
  const creation = await holdBack(page, 'POST', '/api/events');
  await demo.rule({ path: '/api/events', method: 'POST', status: 500, body: { Boolean: false, message: 'Gleich wieder da.' }, times: 1 });
  await save(page).click();
  await creation.isAsked;
  await button(page, 'Zurück').click();
  await button(page, 'Hinzufügen').click();
  await expect(field(page, 'Titel')).toHaveValue('');
  creation.letThrough();
  await expect(page.getByText('Gleich wieder da.')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Zurück').click();
  await button(page, 'Hinzufügen').click();
  await expect(field(page, 'Ort')).toHaveValue('Urbanhafen');

  // The series begins on another day than the one that was chosen for it.
  await button(page, 'Einmalig').click();
  await button(page, 'Benutzerdefiniert...').click();
  await field(page, 'Intervall').fill('2');
  await button(page, 'Tag').click();
  await button(page, 'Woche').click();
  const chosenDay = page.getByRole('dialog').getByRole('checkbox', { checked: true });
  const otherDay = (await chosenDay.getAttribute('aria-label')) === 'Montag' ? 'Dienstag' : 'Montag';
  await chosenDay.click();
  await page.getByRole('checkbox', { name: otherDay }).click();
  const endless = page.getByRole('radio', { name: 'Endet nie' });
  await endless.focus();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Speichern')).toBeFocused();
  await expect(endless).toBeChecked();
  for (const key of ['Shift+Tab', 'ArrowDown', 'Tab', '5']) await page.keyboard.press(key);
  await button(page, 'Speichern').press('Enter');
  await loseAnswer(page, '/api/events');
  await saveOnTheWayBack(page);
  await button(page, 'OK').click();
  await saveOnTheWayBack(page);
  await expect(page.getByText('Veranstaltung erstellt')).toBeVisible();
  await button(page, 'OK').click();
  const made = (await demo.data<Event>('events').all()).filter(({ title }) => title === 'Lampionfahrt');
  expect(made).toMatchObject([{ recurringConfig: { interval: '2', count: '5' } }]);
  await button(page, 'Hinzufügen').click();
  await expect(field(page, 'Titel')).toHaveValue('');
});

test('whoever opens an event again that is being saved waits for the answer, and after a refusal the new date is still there', async ({ page, demo }) => {
  const events = demo.data<Event>('events');
  const year = new Date().getFullYear() + 1;
  await events.change('radtour', { startDate: `${year}-12-28T18:00:00.000Z`, endDate: `${year}-12-28T20:00:00.000Z`, hideEndDate: true });
  await demo.signIn(page, 'anna');
  await page.goto(`${demo.address}/calendar/radtour`);
  await edit(page);
  await button(page, `Beginn: 28.12.${year}`).click();
  for (const [part, choice] of [['Jahr', `${year + 1}`], ['Monat', 'Januar'], ['Tag', '4']] as const) await page.getByRole('combobox', { name: part }).selectOption(choice);
  await button(page, 'Speichern').click();

  const change = await holdBack(page, 'PATCH', '/api/events');
  await demo.rule({ path: '/api/events', method: 'PATCH', status: 500, body: { Boolean: false, message: 'Gleich wieder da.' }, times: 1 });
  await saveOnTheWayBack(page);
  await choose(page, 'Niemand');
  await button(page, 'Speichern & Schließen').click();
  await change.isAsked;
  await button(page, 'Zurück').click();
  await edit(page);
  const header = page.getByRole('heading', { name: 'Veranstaltung hinzufügen' }).filter({ visible: true });
  await expect(header).toBeVisible();
  await expect(save(page)).toBeHidden();
  change.letThrough();
  await expect(page.getByText('Gleich wieder da.')).toBeVisible();
  await button(page, 'OK').click();

  const secondChange = await holdBack(page, 'PATCH', '/api/events');
  await saveOnTheWayBack(page);
  await choose(page, 'Niemand');
  await button(page, 'Speichern & Schließen').click();
  await secondChange.isAsked;
  await button(page, 'Zurück').click();
  await edit(page);
  await expect(header).toBeVisible();
  secondChange.letThrough();
  await expect(page.getByText('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(header).toBeHidden();
  const { startDate, endDate } = await events.get('radtour');
  expect([startDate, endDate]).toEqual(Array(2).fill(`${year + 1}-01-04T18:00:00.000Z`));
});

test('an event that was called off meanwhile costs the organiser no words, and is shown nowhere any more', async ({ page, demo }) => {
  const gone = page.getByText('Dieser Eintrag ist nicht mehr vorhanden.').filter({ visible: true });
  const card = page.locator('[data-row]').filter({ hasText: 'Jahrestagung' });
  await demo.signIn(page, 'anna');
  await card.getByText('Jahrestagung').first().click();
  await button(page, 'Bearbeiten').click();
  await field(page, 'Titel').fill('Tagung 2027');
  await demo.data<Event>('events').remove('jahrestagung');
  await save(page).click();
  await page.getByRole('radio', { name: 'Niemand' }).click();
  await button(page, 'Speichern & Schließen').click();
  await expect(gone).toBeVisible();
  await button(page, 'OK').click();
  await expect(field(page, 'Titel')).toHaveValue('Tagung 2027');
  await button(page, 'Zurück').click();
  await button(page, 'Nicht speichern').click();
  await expect(gone).toBeVisible();
  await button(page, 'Zurück').click();
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
  await expect(card).toHaveCount(0);
});
