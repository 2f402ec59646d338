import { cn } from './cn';

test.each([
  [['font-regular text-text', 'font-bold'], 'text-text font-bold'],
  [['font-bold', false, 'font-heading-bold'], 'font-heading-bold'],
  [['text-text text-[14px]', 'text-muted'], 'text-[14px] text-muted'],
  [['p-2', 'px-4'], 'p-2 px-4'],
])('of %j remains "%s"', (given, expected) => {
  expect(cn(...given)).toBe(expected);
});
