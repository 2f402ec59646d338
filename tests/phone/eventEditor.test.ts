import type { Event } from '../../demo/data/events';
import { expect, test } from './launch';

test("the system's way back drops no change of an event without asking", async ({ demo, launch }) => {
  const event = await demo.data<Event>('events').get('radtour');
  const phone = launch({ stored: await demo.session('anna') });
  const navigation = await phone.navigation();
  navigation.navigate('Calendar', { screen: 'CalendarScreen' });
  await phone.waitForScreen('Zugesagt');
  const open = async () => {
    navigation.navigate('Calendar', { screen: 'NewEvent', params: { event } });
    await phone.waitForScreen('Programmpunkt hinzufügen');
  };
  await open();
  await phone.type('Titel', 'Nachtfahrt');
  phone.goBack();
  await phone.waitFor('Änderungen speichern?');
  phone.press('Abbrechen');
  phone.goBack();
  await phone.waitFor('Änderungen speichern?');
  phone.press('Nicht speichern');
  await phone.waitForScreen('Zugesagt');

  await open();
  phone.goBack(); // nothing has been changed
  await phone.waitForScreen('Zugesagt');
  expect(await demo.requests('/api/events')).toEqual([]);
});

test('whoever was led away from one date of a series finds the next one in the editor, not that, and stays there when that is saved', async ({ demo, launch }) => {
  const event = await demo.data<Event>('events').get('lauftreff');
  await demo.rule({ path: '/api/events', method: 'PATCH', delay: 2000 });
  const phone = launch({ stored: await demo.session('anna') });
  const navigation = await phone.navigation();
  const open = async (day: string) => {
    navigation.navigate('Calendar', { screen: 'NewEvent', params: { event: { ...event, isRecurring: true, hideEndDate: false, startDate: `2027-01-${day}T18:00:00.000Z` } } });
    await phone.waitForScreen(`${day}.01.2027`);
  };
  await open('04');
  await phone.type('Titel', 'Nachtlauf');
  phone.press('Speichern & Senden');
  await phone.waitFor('Speichern & Schließen');
  phone.press('Speichern & Schließen');
  await expect.poll(() => demo.requests('/api/events')).toHaveLength(1);
  navigation.navigate('Posts');
  await open('06');
  await phone.waitFor('Veranstaltung wurde ohne Benachrichtigungen aktualisiert.');
  await phone.waitForScreen('06.01.2027');
});
