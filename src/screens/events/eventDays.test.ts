import type { EventRecord } from '@/api/EventRecord';
import { inZone } from '../../../tests/inZone';
import { agendaRows, earlierStart, entriesByDay } from './eventDays';

const course = { _id: 'course', startDate: '2026-03-27T10:00', endDate: '2026-03-30T00:00', hideEndDate: true };
const march = Date.parse('2026-03-01T00:00');
const daysOf = (event: EventRecord, month = march) => [...entriesByDay(month, [event]).keys()].map((day) => day % 100);

test.each([
  ['with its end, up to midnight', course, [27, 28, 29, 30]],
  ['without it', { ...course, hideEndDate: false }, [27]],
  ['that ends before it begins', { ...course, endDate: '2026-03-01T10:00' }, [27]],
  ['whose end is missing', { ...course, endDate: undefined }, [27]],
  ['at a bare day', { _id: 'fair', startDate: '2026-03-27' }, [27]],
  ['without any date', { _id: 'idea' }, []],
])('an event %s stands on its days', (_name, event, days) => expect(daysOf(event)).toEqual(days));

test.each([
  ['Europe/Berlin', '2026-04-24T15:00', '2026-04-25T10:00', [24, 25]],
  ['Africa/Cairo', '2026-04-24T15:00', '2026-04-25T10:00', [24, 25]], // the 24th begins at 1:00
  ['America/Santiago', '2026-09-05T15:00', '2026-09-07T10:00', [5, 6, 7]], // the 6th does
  ['Asia/Tokyo', '2026-12-31T15:00Z', '2026-12-31T16:00Z', [1]],
  ['America/New_York', '2027-01-01T00:00Z', '2027-01-01T09:00Z', [31, 1]],
])('in %s, an event from %s to %s stands on its days', (zone, startDate, endDate, days) => {
  expect(inZone(zone, () => daysOf({ _id: 'fair', startDate, endDate, hideEndDate: true }, Date.parse(startDate)))).toEqual(days);
});

test.each([
  ['without an end', '2026-03-27T10:00', '9999-12-31T22:59:59Z', 10, 366],
  ['of a hundred years', '1960-01-01T10:00', '2060-01-01T10:00', 1 + 42, 366],
])('an event %s takes no more days than are looked at', (_name, startDate, endDate, inMonth, inAgenda) => {
  const event = { _id: 'show', startDate, endDate, hideEndDate: true };
  expect(daysOf(event)).toHaveLength(inMonth);
  expect(agendaRows([event], new Date('2026-03-27T08:00'), false).filter((row) => row.event)).toHaveLength(inAgenda);
});

test('an event of a later year stands on its first day', () => {
  const rows = agendaRows([{ _id: 'jubilee', startDate: '2030-05-01T10:00', endDate: '2030-05-03T10:00', hideEndDate: true }], new Date(march), false);
  expect(rows.map(({ date }) => date.getFullYear())).toEqual([2030, 2030]);
});

test('below a further day, an event names the day on which it began', () => {
  expect([27, 28].map((day) => earlierStart(course, 20260300 + day))).toEqual([undefined, '27.03.2026 um 10:00']);
});

test('a birthday stands on its day of the year that was asked for', () => {
  const days = entriesByDay(march, [course], [{ id: 'anna', birthday: '2026-03-27' }, { id: 'bert', birthday: '1990-03-27' }]);
  expect(days.get(20260327)).toMatchObject({ events: [course], birthdays: [{ id: 'anna' }] });
});

test('the agenda lists an event on each day at its time, from today on, and nothing behind the last one while more are to come', () => {
  const walk = { _id: 'walk', startDate: '2026-03-28T18:00' };
  const rows = (hasMore: boolean) => agendaRows([course, walk], new Date('2026-03-28T20:00'), hasMore).map(({ date, event }) => `${date.getDate()} ${event ? `${event._id} ${date.getHours()}` : ''}`);
  const soFar = ['28 ', '28 course 10', '28 walk 18'];
  expect(rows(true)).toEqual(soFar);
  // The clocks change on the 29th.
  expect(rows(false)).toEqual([...soFar, '29 ', '29 course 10', '30 ', '30 course 10']);
});

test('a night that runs into the next one of its series stands beside it, in a row of its own', () => {
  const night = (day: number) => ({ _id: 'dance', startDate: `2026-03-${day}T20:00`, endDate: `2026-03-${day + 1}T02:00`, hideEndDate: true });
  const keys = agendaRows([night(20), night(21)], new Date('2026-03-20T12:00'), false).map(({ key }) => key);
  expect(keys).toHaveLength(7); // two, three and two, with the headings
  expect(new Set(keys).size).toBe(7);
});
