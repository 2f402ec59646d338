import { criterionValue } from './criterionValue';

test.each([
  [['Nord', 'Süd', 'West'], ['Süd'], 'Süd + 2'],
  [['Nord', 'Süd'], ['Ost'], 'Nord + 1'],
  [['Nord'], [], 'Nord'],
  [['Alle'], ['Süd', 'Ost'], 'Süd'],
  [['Alle'], [], 'Alle'],
])('a mentor for %j who is found by %j is there for "%s"', (values, chosen, shown) => {
  expect(criterionValue(values, chosen, 'Alle')).toBe(shown);
});
