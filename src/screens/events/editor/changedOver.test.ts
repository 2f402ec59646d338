import type { EventPartRecord, EventRecord, RecurringConfig } from '@/api/EventRecord';
import type { PollQuestion } from '@/api/PostRecord';
import { GER } from '@/texts/recurrence/GER';
import { configRRules, ruleOf, type RecurringRulesForm } from '@/ui/events/recurrence/configRRules';
import { changedOver, isStored } from './changedOver';
import { storedEvent, withoutPeople, type EventFormValues } from './eventForm';

const question: PollQuestion = { _id: 'q', text: 'Wie?', type: 'single', options: [{ _id: 'o', title: 'Rad', voters: [] }] };
const start: EventPartRecord = { _id: 'start', title: 'Start', location: 'Kai', start: '2027-01-11T18:00:00.000Z', members: [], questions: [question] };
const finish: EventPartRecord = { _id: 'ziel', title: 'Ziel', start: '2027-01-11T19:00:00.000Z', members: [] };
const added = { title: 'Neu', start: '2027-01-11T21:00:00.000Z' } as EventPartRecord; // the association hasn't given it an id yet
const opened: EventRecord = {
  _id: 'tour', title: 'Radtour', location: 'Kai', hideEndDate: true, startDate: '2027-01-11T18:00:00.000Z', endDate: '2027-01-11T20:00:00.000Z',
  invitedKreises: [{ _id: 'rad' }, { _id: 'stadt' }], invitedMails: ['uwe@example.org'], members: [], organizers: [{ _id: 'anna' }],
  parts: [start, finish],
};

/** An event that is shown until `end`. */
const on = (day: number, begin: number, end: number) =>
  ({ startDate: `2027-01-${day}T${begin}:00:00.000Z`, endDate: `2027-01-${day}T${end}:00:00.000Z` });

test.each<[string, Partial<EventRecord>, Partial<EventRecord>, Partial<EventRecord>]>([
  ['another field each', { title: 'Lampionfahrt' }, { location: 'Schleuse', members: [{ id: 'cem' }] }, { title: 'Lampionfahrt', location: 'Schleuse', members: [{ id: 'cem' }] }],
  ['an emptied field', { location: undefined }, { title: 'Lampionfahrt' }, { title: 'Lampionfahrt', location: '' }],
  ['a circle more and one less', { invitedKreises: [{ _id: 'rad' }, { _id: 'stadt' }, { _id: 'chor' }] }, { invitedKreises: [{ _id: 'stadt' }] }, { invitedKreises: [{ _id: 'stadt' }, { _id: 'chor' }] }],
  ['a guest each', { invitedMails: ['uwe@example.org', 'ina@example.org'] }, { invitedMails: ['uwe@example.org', 'jo@example.org'] }, { invitedMails: ['uwe@example.org', 'ina@example.org', 'jo@example.org'] }],
  ['a longer event on another day', on(11, 18, 21), on(18, 18, 20), on(18, 18, 21)],
  ['another day and a longer event', on(18, 18, 20), on(11, 18, 21), on(18, 18, 21)],
  ['a later begin and an earlier end', on(11, 19, 20), on(11, 17, 18), on(11, 19, 19)],
  ['a part each, a new one, and who has registered and voted meanwhile',
    { parts: [{ ...start, title: 'Los', questions: [{ ...question, text: 'Womit?' }] }, finish, added] },
    { parts: [{ ...start, location: 'Brücke', members: [{ id: 'cem' }], questions: [{ ...question, options: [{ _id: 'o', title: 'Rad', voters: [{ user: 'cem' }] }] }] }, { ...finish, title: 'Ende' }] },
    { parts: [
      { ...start, title: 'Los', location: 'Brücke', members: [{ id: 'cem' }], questions: [{ ...question, text: 'Womit?', options: [{ _id: 'o', title: 'Rad', voters: [{ user: 'cem' }] }] }] },
      { ...finish, title: 'Ende' }, added,
    ] }],
  ['a part that was removed and one that was changed', { parts: [finish] }, { parts: [start, { ...finish, title: 'Ende' }] }, { parts: [{ ...finish, title: 'Ende' }] }],
])('two organisers change %s', (_name, own, others, expected) => {
  const stored = (changes: Partial<EventRecord>) => storedEvent({ ...opened, ...changes }, { _id: 'anna' });
  const form = (changes: Partial<EventRecord>) => storedEvent(withoutPeople({ ...opened, ...changes }), { _id: 'anna' });
  const saved = changedOver(stored(others), form(own), form({}));
  expect(saved).toEqual(stored(expected));
  const arrived = { ...saved, parts: saved.parts.map((part) => ({ _id: 'from the association', ...part })) };
  expect(isStored(arrived, form(own), form({}))).toBe(true);
  expect(isStored(stored(others), form(own), form({}))).toBe(false);
});

const cem = { _id: 'cem', name: 'Cem', photo: 'cem.webp', wohnort: 'Berlin' };
const blank = { options: [{ title: '' }, { title: '' }] };
const weekly: RecurringConfig = { freq: 2, interval: 1, tzid: 'Europe/Berlin', byweekday: ['MO'] };

test.each<[string, Partial<EventFormValues>, Partial<EventRecord>]>([
  ['an organiser', { organizers: [{ _id: 'anna' }, cem] }, { organizers: [{ _id: 'anna' }, { _id: 'cem', name: 'Cem' }] }],
  ['a part with a free question',
    { parts: [{ title: 'Neu', start: new Date(start.start!), questions: [{ ...blank, text: 'Was noch?', type: 'freeText' }] }] },
    { parts: [{ _id: 'neu', title: 'Neu', start: start.start, members: [], questions: [{ _id: 'frage', text: 'Was noch?', type: 'freeText', options: [] }] }] }],
  ['a change of weekdays', { recurringRules: { ...weekly, byweekday: ['FR', 'TU'], endType: 'none', count: 1, bysetpos: 0 } }, { recurringConfig: { ...weekly, byweekday: ['TU', 'FR'] } }],
])('%s that has arrived without an answer is found, and not added again with the next change', (_name, own, arrived) => {
  const stored = (changes: Partial<EventRecord>) => storedEvent({ ...opened, recurringConfig: weekly, ...changes }, { _id: 'anna' });
  const typed = { ...stored({}), ...own };
  expect(isStored(stored({}), typed, stored({}))).toBe(false);
  expect(isStored(stored(arrived), typed, stored({}))).toBe(true);
  const { parts, organizers } = changedOver(stored(arrived), { ...typed, title: 'Lampionfahrt' }, stored({}));
  expect([parts.length, organizers.length]).toEqual([stored(arrived).parts.length, stored(arrived).organizers.length]);
});

test.each<[string, RecurringRulesForm, RecurringConfig]>([
  ['another rhythm', { freq: 1 }, { freq: 1, interval: 1, tzid: 'Europe/Berlin' }],
  ['the same one from a later start', { until: new Date('2027-02-01') }, weekly],
])('a series for which %s is chosen keeps nothing else of a rule that has arrived without an answer', (_name, changes, expected) => {
  const form = (rule: RecurringRulesForm) => ({
    ...storedEvent(opened, { _id: 'anna' }), recurringRules: { ...weekly, bysetpos: 0, count: 1, endType: 'none' as const, until: new Date('2027-01-11'), ...rule },
  });
  const latest = storedEvent({ ...opened, recurringConfig: weekly }, { _id: 'anna' });
  expect(ruleOf(changedOver(latest, form(changes), form({})).recurringRules)).toEqual(expected);
});

test.each<[string, EventPartRecord[], string[]]>([
  ['corrected', [start, { ...added, title: 'Neuer' }], ['Start', 'Neuer']],
  ['taken back', [start], ['Start']],
  ['left as it is', [start, added], ['Start', 'Neu']],
])('a new part that has arrived without an answer is %s', (_name, parts, expected) => {
  const form = (changes: Partial<EventRecord>) => storedEvent(withoutPeople({ ...opened, ...changes }), { _id: 'anna' });
  const latest = storedEvent({ ...opened, parts: [start, { ...added, _id: 'neu', members: [] }] }, { _id: 'anna' });
  expect(changedOver(latest, form({ parts }), form({ parts: [start, added] })).parts.map(({ title }) => title)).toEqual(expected);
});

test('what the association writes its own way is stored', () => {
  const part = (changes: Partial<EventPartRecord>) => storedEvent({ ...opened, parts: [{ ...start, ...changes }] }, { _id: 'anna' });
  const [before, typed] = [part({ description: 'Mit Rad' }), part({ description: '', maxMembers: '10' })];
  expect(isStored(part({ description: undefined, maxMembers: 10 }), typed, before)).toBe(true);
  expect(isStored(part({ description: undefined, maxMembers: 12 }), typed, before)).toBe(false);
});

test.each<[string, RecurringConfig]>([
  ['weekly, on whatever day it began', { freq: 2, interval: 1, tzid: 'Europe/Berlin' }],
  ['of no time zone', { freq: 2, interval: 1, byweekday: ['WE', 'MO'] }],
  ['on workdays', { freq: 3, interval: 1, tzid: 'Europe/Berlin', byweekday: ['MO', 'TU', 'WE', 'TH', 'FR'] }],
  ['monthly, without an interval', { freq: 1, bysetpos: 3, byweekday: ['TU'], tzid: 'Europe/Berlin' }],
  ['that ends twice', { freq: 0, interval: '2', count: '5', until: '2031-01-01T00:00:00.000Z', tzid: 'Asia/Tokyo' }],
])('a series %s stays so when its place is corrected', (_name, recurringConfig) => {
  const form = (changes: Partial<EventRecord>) => storedEvent({ ...opened, recurringConfig, ...changes }, { _id: 'anna' });
  const { startDate, recurringRules: rules } = changedOver(form({}), form({ location: 'Schleuse' }), form({}));
  expect(configRRules({ startDate, rules, labels: GER }).recurringConfig).toEqual(recurringConfig);
});
