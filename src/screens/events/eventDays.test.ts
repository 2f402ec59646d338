import type { EventRecord } from '@/api/EventRecord';
import { agendaRows, entriesByDay } from './eventDays';

const course = { _id: 'course', startDate: '2026-03-27T10:00', endDate: '2026-03-30T00:00', hideEndDate: true };
const daysOf = (event: EventRecord) => [...entriesByDay([event], []).keys()].map((day) => day % 100);

test.each([
  ['with its end, up to midnight', course, [27, 28, 29, 30]],
  ['without it', { ...course, hideEndDate: false }, [27]],
  ['that ends before it begins', { ...course, endDate: '2026-03-01T10:00' }, [27]],
  ['whose end is missing', { ...course, endDate: undefined }, [27]],
  ['at a bare day', { _id: 'fair', startDate: '2026-03-27' }, [27]],
  ['without any date', { _id: 'idea' }, []],
])('an event %s stands on its days', (_name, event, days) => expect(daysOf(event)).toEqual(days));

test('a birthday stands on its day of the year that was asked for', () => {
  const days = entriesByDay([course], [{ id: 'anna', birthday: '2026-03-27' }, { id: 'bert', birthday: '1990-03-27' }]);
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
