import { trimValues } from './trimValues';

const date = new Date(0);

test.each<[unknown, unknown]>([
  [' a ', 'a'],
  [[' a ', { name: ' b ' }, 1], ['a', { name: ' b ' }, 1]],
  [{ name: ' a ', zorv: [{ charge: [' b ', 1] }, ' c '], none: null, date }, { name: 'a', zorv: [{ charge: ['b', 1] }, 'c'], none: null, date }],
  [undefined, undefined],
])('%j', (value, trimmed) => expect(trimValues(value)).toEqual(trimmed));
