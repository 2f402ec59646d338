import { searchFor } from './searchFor';

test.each([
  ['osterreich', 'Österreich'],
  ['ÉTATS', 'États-Unis'],
  ['Özdemir', 'O\u0308zdemir'],
  ['yildirim', 'Yıldırım'],
  ['istanbul', 'İstanbul'],
  ['lukasz weiss', 'Łukasz Weiß'],
  ['зеленый', 'Зелёный'],
  ['기', '김민준'],
])('"%s" finds %s', (text, name) => expect(searchFor(text)(name)).toBe(true));

test('a name that sounds different, or none, is not found', () => {
  expect(['Muster', undefined].map((name) => searchFor('müller')(name))).toEqual([false, false]);
});
