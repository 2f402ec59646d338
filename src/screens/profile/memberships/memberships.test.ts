import { membershipsToSend, newMembership, offeredFunctions, readMemberships, repeatedNames, withRefused } from './memberships';

const entry = (_id: string, zorvelname: string) => ({ _id, zorvelname, charge: [], verified: 1 as const });
const coded = { ...newMembership([], 'requestExisting'), zorvelname: 'Kiel', logincode: 'FALSCH' };

test.each([
  [['A', 'B'], []],
  [['A', 'B', 'A', 'A'], ['A', 'A']],
  [['A', 'A ', 'a'], []],
  [['', ' ', ' ', ''], []],
])('of %j the names %j are repeated', (names, repeated) => expect(repeatedNames(names.map((name, place) => entry(String(place), name)))).toEqual(repeated));

test('a new entry has an id of its own, and goes out without it once it has a login code', () => {
  const added = newMembership([entry('a', 'A'), entry('3', 'B')], 'requestExisting');
  expect(added._id).toBe('4');
  const [open, closed] = membershipsToSend([added, coded]);
  expect(open).toEqual(added);
  expect(Object.keys(closed ?? {})).toEqual(['zorvelname', 'charge', 'status', 'rezeptionsdatum', 'logincode', 'type']);
});

test.each([0, 1] as const)('a stored membership goes out as it stands, whatever the code of its unit is by now. Confirmed: %d', (verified) => {
  const stored = { ...entry('b', 'Kiel'), verified, logincode: 'ALT', type: 'requestExisting' as const };
  expect(membershipsToSend([stored])).toEqual([stored]);
});

test('a refused login code can be corrected, an accepted one is gone', () => {
  expect(withRefused([entry('a', 'A'), coded], [entry('a', 'A')])).toEqual([entry('a', 'A'), { ...coded, _id: '4' }]);
  expect(withRefused([entry('a', 'A'), coded], [entry('a', 'A'), entry('b', 'Kiel')])).toEqual([entry('a', 'A'), entry('b', 'Kiel')]);
});

test('older records and units of each kind tell functions as texts', () => {
  expect(readMemberships({ _id: 'a', zorv: [{ _id: 'b', charge: 'Kasse' }, { _id: 'c' }] }).map(({ charge }) => charge)).toEqual([['Kasse'], []]);
  const units = [{ _id: 'a', zorvelname: 'A', functionSet: [{ functions: ['Kasse', { name: 'Vorsitz' }, {}] }, { functions: ['x'] }] }, { _id: 'b', zorvelname: 'B' }];
  expect(['A', 'B', 'C'].map((name) => offeredFunctions(units, name))).toEqual([['Kasse', 'Vorsitz'], [], []]);
});
