/*
 * Checks that the wall clock leads a series, both in its dates and in its calendar lines.
 */
import { seriesDates, seriesLines } from './seriesDates';

test('a weekly series keeps its time of day when the clocks change', () => {
  const event = {
    startDate: '2026-03-17T17:00:00.000Z', endDate: '2026-03-17T18:30:00.000Z',
    recurringConfig: { freq: 2, interval: '1', tzid: 'Europe/Berlin', count: 3, byweekday: ['TU'] },
  };
  // Berlin moves from UTC+1 to UTC+2 on 29 March 2026, so 18:00 there is 17:00Z twice and then
  // 16:00Z.
  expect(seriesDates(event)).toEqual([
    { startDate: '2026-03-17T17:00:00.000Z', endDate: '2026-03-17T18:30:00.000Z' },
    { startDate: '2026-03-24T17:00:00.000Z', endDate: '2026-03-24T18:30:00.000Z' },
    { startDate: '2026-03-31T16:00:00.000Z', endDate: '2026-03-31T17:30:00.000Z' },
  ]);
  expect(seriesLines(event)).toEqual(['DTSTART;TZID=Europe/Berlin:20260317T180000', 'RRULE:FREQ=WEEKLY;INTERVAL=1;COUNT=3;BYDAY=TU']);
});
