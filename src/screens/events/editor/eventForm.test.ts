import { inZone } from '../../../../tests/inZone';
import { correctedRule, firstEnd, formatCurrency, movedRule } from './eventForm';

test.each([['12', '12,00'], ['12,5', '12,50'], ['12,555', '12,55'], ['1.234,5', '1234,50'], [',5', ',50'], ['abc', ',00'], ['12.50', '12,50'], ['1,234.5', '1234,50'], ['1.234', '1234,00'], ['1,250', '1250,00'], ['１２，５', '12,50'], ['', '']])(
  'a price typed as "%s" is %s', (typed, price) => expect(formatCurrency(typed)).toBe(price));

test.each([
  ['18:00', [18, 0], [5, 19, 0]],
  ['23:00', [23, 0], [6, 0, 0]],
  ['23:30', [23, 30], [5, 23, 59]],
] as const)('an event that begins at %s ends', (_name, [hour, minute], [day, ...end]) => {
  expect(firstEnd(new Date(2026, 0, 5, hour, minute))).toEqual(new Date(2026, 0, day, ...end, end[0] === 23 ? 59 : 0));
});

const [monday, wednesday, thursday] = [5, 7, 8].map((day) => new Date(2026, 0, day)) as [Date, Date, Date];

test.each([
  ['on another of its days', ['MO', 'WE', 'FR'], wednesday, monday, ['MO', 'WE', 'FR']],
  ['on a new day', ['MO', 'WE', 'FR'], wednesday, thursday, ['MO', 'FR', 'TH']],
])('a series that moves to a date %s keeps the others', (_name, byweekday, from, to, expected) => {
  expect(movedRule({ freq: 2, byweekday }, from, to)?.byweekday).toEqual(expected);
  expect(movedRule(undefined, from, to)).toBeUndefined();
});

test.each([
  ['the 5th Thursday', [24], 4, [31], ['TH', -1]],
  ['another weekday and week', [24], 4, [11], ['FR', 2]],
  ['an hour later', [31], -1, [31, 19], ['TH', -1]],
  ['the last Thursday but one', [31], -1, [24], ['TH', 4]],
  ['the 4th Thursday', [17], 3, [24], ['TH', 4]],
] as const)('a monthly series on a weekday that moves to %s takes place there', (_name, [from], bysetpos, [day, hour = 18], expected) => {
  const moved = movedRule({ freq: 1, bysetpos, byweekday: ['TH'] }, new Date(2026, 11, from, 18), new Date(2026, 11, day, hour));
  expect([...(moved?.byweekday ?? []), moved?.bysetpos]).toEqual(expected);
});

test.each([
  ['weekly', { freq: 2, byweekday: ['MO', 'WE', 'FR'] }, [30, 31, 32, 30]],
  ['monthly', { freq: 1, bysetpos: -1, byweekday: ['TH'] }, [31, 32, 31]],
])('a %s series whose start is corrected finds its own days again', (_name, recurringRules, [first = 0, ...days]) => {
  const chosen = { startDate: new Date(2026, 11, first), recurringRules };
  const move = (now: typeof chosen, day: number) => ({ startDate: new Date(2026, 11, day), recurringRules: correctedRule(chosen, now, new Date(2026, 11, day)) as typeof recurringRules });
  expect(days.reduce(move, chosen)).toEqual(chosen);
});

test.each(['Asia/Tokyo', 'America/Los_Angeles'])('seen from %s, a series of Berlin that begins an hour later keeps its weekday', (zone) => {
  const fridays = { freq: 2, tzid: 'Europe/Berlin', byweekday: ['FR'] };
  expect(inZone(zone, () => movedRule(fridays, new Date('2026-12-25T18:00Z'), new Date('2026-12-25T19:00Z')))).toBe(fridays);
});
