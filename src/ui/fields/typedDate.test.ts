import { moveToDay, typeDate, wrongParts } from './typedDate';

const typed = (text: string) => {
  const [day = '', month = '', year = ''] = text.split('.');
  return { day, month, year };
};

it.each([
  ['29.02.2024', []],
  ['1.1.2025', []],
  ['31.12.2100', []],
  ['29.02.2023', ['day']],
  ['31.04.2025', ['day']],
  ['15.13.2025', ['month']],
  ['01.01.2101', ['year']],
  ['00.05.2025', ['day']],
  ['05.00.2025', ['month']],
  ['05.06.0000', ['year']],
  ['05.06.25', ['year']],
  ['05.06.', ['year']],
  ['..', ['day', 'month', 'year']],
  ['1,.-1.2e3', ['day', 'month', 'year']],
  ['32.13.2101', ['day', 'month', 'year']],
])('finds what is wrong in %s', (text, expected) => {
  expect(wrongParts(typed(text))).toEqual(expected);
});

it.each([
  [new Date(2025, 0, 31, 14, 30), '15.04.2025', new Date(2025, 3, 15, 14, 30)],
  [new Date(2024, 1, 29, 9, 5), '01.03.2023', new Date(2023, 2, 1, 9, 5)],
  [new Date(2025, 11, 1), '31.01.2026', new Date(2026, 0, 31)],
])('moves %s to %s', (date, text, expected) => {
  expect(moveToDay(date, typed(text))).toEqual(expected);
});

it('types a date as it is read here', () => {
  expect(typeDate(new Date(2025, 0, 5, 23, 59))).toEqual({ day: '05', month: '01', year: '2025' });
});
