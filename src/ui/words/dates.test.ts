import type { LanguageCode } from '@/texts/LanguageCode';
import { getAge } from '@/ui/people/getAge';
import { inZone } from '../../../tests/inZone';
import { configDate } from './configDate';
import { dateObj } from './dateObj';
import { dateToString } from './dateToString';
import { dayInWords } from './dayInWords';
import { formatString } from './formatString';
import { setTime } from './setTime';
import { storedDay, storeDay } from './storedDay';
import { timeAgo } from './timeAgo';

const now = new Date(2025, 2, 1, 12);

test('days, months and times are those of the device', () => {
  const date = new Date(2024, 4, 7, 9, 5);
  expect([configDate(date), configDate(date, 'month'), configDate(date, 'month', true)]).toEqual(['07.05.2024', '05.2024', '2024-05-07']);
  expect([setTime(date.toISOString()), setTime(date, true)]).toEqual(['09:05', { hours: '09', minutes: '05' }]);
  expect([configDate(undefined), configDate(''), configDate('irgendwann'), setTime('irgendwann')]).toEqual([undefined, undefined, '', '']);
});

test.each([
  ['2/2020', '02.2020'],
  ['2020-03-31T12:00:00.000Z', '03.2020'],
  [new Date(2020, 0, 31), '01.2020'],
  ['13/2020', 'Bis heute'],
  ['Bis heute', 'Bis heute'],
  ['', 'Bis heute'],
  [null, 'Bis heute'],
  [undefined, 'Bis heute'],
])('the month of %p reads %s, also on the 31st', (value, expected) => {
  jest.setSystemTime(new Date(2025, 2, 31, 12));
  expect(dateToString(value, 'MM.YYYY', 'Bis heute')).toBe(expected);
});

test.each(['Pacific/Auckland', 'Asia/Tokyo', 'Europe/Berlin', 'America/Los_Angeles'])('a day without a time is the same in %s as elsewhere', (zone) => {
  const stored = inZone(zone, () => storeDay(new Date(1990, 0, 1)));
  expect(stored).toBe('1990-01-01T12:00:00.000Z');
  const read = (day: string) => inZone(zone, () => [storedDay(day)?.getDate(), dateToString(day), dateToString(day, 'MM.YYYY')]);
  const once = '1990-01-01T11:00:00.000Z'; // noon in Germany
  expect([stored, once, '1990-01-01'].map(read)).toEqual(Array(3).fill([1, '01.01.1990', '01.1990']));
});

test.each([
  ['midnight in Germany', '2020-04-30T22:00:00.000Z', 'Europe/Berlin'],
  ['four o’clock in Germany', '2020-05-01T02:17:45.123Z', 'Europe/Berlin'],
  ['midnight in California', '2020-05-01T07:00:00.000Z', 'America/Los_Angeles'],
  ['midnight in Greenwich', '2020-05-01T00:00:00.000Z', 'America/Los_Angeles'],
])('a day that an earlier app has stored as %s is still that day', (_name, stored, zone) => {
  expect(inZone(zone, () => [dateToString(stored), dateToString(stored, 'MM.YYYY'), storedDay(stored)?.getHours()])).toEqual(['01.05.2020', '05.2020', 12]);
});

test.each([
  ['on the birthday', new Date(1990, 2, 1), '35'],
  ['the day before', new Date(1990, 2, 2), '34'],
  ['born on 29 February, in a year without it', new Date(2000, 1, 29), '25'],
])('age %s', (_name, birthday, age) => expect(getAge(birthday, now)).toBe(age));

test('29 February comes on 1 March', () => expect(getAge(new Date(2000, 1, 29), new Date(2025, 1, 28, 23))).toBe('24'));

test.each<[LanguageCode, string, string, string]>([
  ['GER', '07. Mai 1986', '07. Mai', 'Mai 1986'],
  ['ENG', 'May 7, 1986', 'May 7', 'May 1986'],
  ['POL', '7 maja 1986', '7 maj', 'maj 1986'],
  ['HNG', '1986. május 7.', 'máj. 7.', '1986. május'],
  ['CIN', '1986年5月7日', '5月7日', '1986年5月'],
  ['NOR', '7. mai 1986', '7. mai', 'mai 1986'],
])('a day in words, %s: %s', (language, ...expected) => {
  for (const zone of ['Pacific/Auckland', 'America/Los_Angeles']) {
    expect(inZone(zone, () => (['day', 'short day', 'month'] as const).map((length) => dayInWords(new Date(1986, 4, 7), language, length)))).toEqual(expected);
  }
});

test('a text is cut at its length, never inside an emoji', () => {
  expect([formatString(5, 'Feste'), formatString(5, 'Feste!'), formatString(5, 'Fest🎉!'), formatString(5, undefined)]).toEqual(['Feste', 'Feste...', 'Fest...', undefined]);
});

const minute = 60_000;
const day = 24 * 60 * minute;
test.each([
  [-1, 'jetzt'],
  [59_000, 'jetzt'],
  [2 * minute, 'vor 2 Minuten'],
  [119 * minute, 'vor 1 Stunde'],
  [6.9 * day, 'vor 6 Tagen'],
  [30 * day, 'vor 4 Wochen'],
  [364 * day, 'vor 11 Monaten'],
  [800 * day, 'vor 2 Jahren'],
])('%d ms ago', (age, expected) => expect(timeAgo(now.getTime() - age, now.getTime())).toBe(expected));

test('a wrong clock makes no future', () => {
  const soon = now.getTime() + 5 * minute;
  expect([timeAgo(soon, now.getTime(), 'POL'), timeAgo(soon, now.getTime(), 'NOR', true), timeAgo('irgendwann', now.getTime())]).toEqual(['teraz', 'om 5 minutter', '']);
});

test('each language names twelve months and seven days', () => {
  for (const names of Object.values(dateObj)) expect(Object.values(names).map((list) => list.length)).toEqual([12, 12, 7, 7]);
});
