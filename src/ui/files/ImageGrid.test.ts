/*
 * Checks that `columnsOf` fills up to three columns in order and drops the pictures after the
 * fifth.
 */
import { columnsOf } from './ImageGrid';

test.each([
  ['a', ['a']],
  ['ab', ['a', 'b']],
  ['abc', ['a', 'bc']],
  ['abcd', ['a', 'bc', 'd']],
  ['abcde', ['a', 'bc', 'de']],
  ['abcdefg', ['a', 'bc', 'de']],
])('the pictures %s stand as %o', (pictures, columns) => {
  expect(columnsOf([...pictures]).map((column) => column.join(''))).toEqual(columns);
});
