import { allAreChosen, isChosen, searchEntries } from './pickerEntries';

const anna = { _id: 'a1', name: 'Anna', lastname: 'Öztürk' };
const otherAnna = { _id: 'a2', name: 'Anna', lastname: 'Weiß' };
const germany = { id: 'DE', name: 'Deutschland' };

it.each([
  ['a member by the record', anna, [anna], true],
  ['another member of the same first name', otherAnna, [anna], false],
  ['another member of the same full name', { _id: 'a3', name: 'Anna', lastname: 'Öztürk' }, [anna], false],
  ['a member by the id', anna, ['a2', 'a1'], true],
  ['a country by its id', germany, ['DE'], true],
  ['a country by its stored name', germany, ['Deutschland'], true],
  ['a record without an id by its name', germany, [{ name: 'Deutschland' }], true],
  ['a text', 'Sport', ['Musik', 'Sport'], true],
  ['no text of which the label is a part', 'Sport', ['Motorsport'], false],
  ['nothing with the empty text', { _id: '', name: '' }, [''], false],
])('recognises %s', (_what, entry, chosen, expected) => {
  expect(isChosen(entry, chosen)).toBe(expected);
});

it('takes everything for chosen when all but the entry for everything are', () => {
  const data = ['Alle', 'A', 'B'];
  expect([[], ['A'], ['A', 'B'], ['Alle', 'A', 'B']].map((chosen) => allAreChosen(data, chosen))).toEqual([false, false, true, false]);
});

it('finds entries by any part of the label, whatever the case, and leaves out those without a name', () => {
  const members = [anna, otherAnna, { _id: 'x', name: 5 }, { _id: 'y' }];
  expect(searchEntries(members, 'ÖZT')).toEqual([anna]);
  expect(searchEntries(members, '')).toEqual([anna, otherAnna]);
});
