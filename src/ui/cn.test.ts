import fs from 'node:fs';
import { extendTailwindMerge } from 'tailwind-merge';
import { cn } from './cn';

test.each([
  [['font-regular text-text', 'font-bold'], 'text-text font-bold'],
  [['font-bold', false, 'font-heading-bold'], 'font-heading-bold'],
  [['text-text text-[14px]', 'text-muted'], 'text-[14px] text-muted'],
  [['p-2', 'px-4'], 'p-2 px-4'],
  [['absolute flex', 'hidden', 'relative'], 'hidden relative'],
])('of %j remains "%s"', (given, expected) => {
  expect(cn(...given)).toBe(expected);
});

/** Knows every class there is, and takes a browser its time. */
const reference = extendTailwindMerge({
  extend: { theme: { spacing: ['touch', 'field', 'header'], borderRadius: ['tile', 'card', 'field'] } },
  override: { classGroups: { 'font-weight': [] } },
});

test('any two classes that the app uses take the place of each other only if they set the same', () => {
  const sources = fs.readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.tsx'));
  const words = sources.flatMap((file) => fs.readFileSync(`src/${file}`, 'utf8').match(/(?<!\])[\w:]*-[-\w:.%#[\]]+/g) ?? []);
  const oneOfEachLength = new Set(words.map((word) => word.replace(/\d+/, '1')));
  const names = [...oneOfEachLength].filter((word) => reference(`${word} ${word}`) === word);
  expect(names).toContain('min-h-touch');
  const pairs = names.flatMap((first) => names.map((second) => `${first} ${second}`));
  expect(pairs.filter((pair) => cn(pair) !== reference(pair))).toEqual([]);
});
