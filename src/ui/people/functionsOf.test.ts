import { functionsOf } from './functionsOf';

test.each([
  [['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'], 'a, b, c, d, e, f (+2)'],
  [['Kasse'], 'Kasse'],
  [[], ''],
  ['Kasse', 'Kasse'],
  ['keine', ''],
  [undefined, undefined],
])('functions %j read %j', (charge, text) => {
  expect(functionsOf(charge)).toBe(text);
});
