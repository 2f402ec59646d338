/*
 * Checks the search snippets and the text extraction that comes before them, each with a table of
 * inputs and expected results.
 */
import { findOccurrences } from './findOccurrences';
import { wordsOf } from './wordsOf';

// 'fest' starts inside 'Sommerfest', so its place begins in mid-word and takes no words from
// before. The long row has no space at all: each 'x' is a match of its own, and the list is cut to
// ten.
test.each([
  ['Beitrag', 'Der neue beitrag ist da', ['Der neue beitrag ist da']],
  ['fest', 'Das Sommerfest findet am Samstag statt', ['fest findet am']],
  ['sommer', 'Das Sommerfest findet am Samstag statt', ['Das Sommer']],
  [' plan ', 'Ein\nPlan, dann noch ein Plan, und bald der nächste Plan', ['Ein Plan', 'noch ein Plan', 'der nächste Plan']],
  ['c++ (', 'Kurs C++ (Anfänger) am Montag', ['Kurs C++ (']],
  ['plan', 'Nichts davon', []],
  ['x', 'x'.repeat(90_000), Array.from({ length: 10 }, () => 'x')],
])('"%s" is found with the words around it', (query, text, places) => {
  expect(findOccurrences(query, text)).toEqual(places);
});

// The first row has angle brackets but no tag and comes back unchanged. The second loses its style
// rules and gets a space where a paragraph ends.
test.each([
  ['1 < 2 > 0', '1 < 2 > 0'],
  ['<html><head><style>p { color: red }</style></head><p>Ein <b>Plan</b></p><p>B&uuml;ro</p>', 'Ein Plan Büro'],
])('a reader sees of %s', (text, words) => {
  expect(wordsOf(text)).toBe(words);
});
