import { countriesMap } from '@/texts/countries/GER';
import { joinNumber, phoneCountries, splitNumber } from './phoneNumber';

it.each([
  ['+491701234567', 'DE', '170 1234567'],
  ['+49 30 23125 000', 'DE', '30 23125000'],
  ['+12025550100', 'US', '202 555 0100'],
  ['+1 604 555 0100', 'CA', '604 555 0100'],
  ['+447700900123', 'GB', '7700 900123'],
  ['+77011234567', 'KZ', '701 123 4567'],
  ['+390612345678', 'IT', '06 1234 5678'],
])('finds country and national number of %s', (stored, country, national) => {
  expect(splitNumber(stored)).toEqual({ country, national });
});

it.each(['', '0170 1234567', '+49', 'auf Anfrage'])('finds no country in "%s"', (stored) => {
  expect(splitNumber(stored)).toBeUndefined();
});

it.each([
  ['DE', '0170 1234567', '+491701234567'],
  ['DE', '170/1234567', '+491701234567'],
  ['US', '(202) 555-0100', '+12025550100'],
  ['IT', '06 1234 5678', '+390612345678'],
  ['DE', '+43 660 1234567', '+436601234567'],
  ['DE', '0043 660 1234567', '+436601234567'],
  ['DE', '1', '+491'],
  ['DE', ' ', ''],
] as const)('joins %s and %s', (country, national, expected) => {
  expect(joinNumber({ country, national })).toBe(expected);
});

it('shows each country with its own calling code', () => {
  const countries = Object.entries(countriesMap).map(([id, name]) => ({ id, name }));
  const names = phoneCountries(countries).map(({ name }) => name);
  expect(names).toEqual(expect.arrayContaining(['Deutschland +49', 'Vereinigte Staaten +1', 'Kanada +1', 'Vereinigtes Königreich +44']));
});
