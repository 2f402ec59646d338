import { collapsedHeight } from './collapsedHeight';

test.each([
  { type: 'text', fontScale: 1, percent: 10, minHeight: 40, height: 84 },
  { type: 'text', fontScale: 1.5, percent: 10, minHeight: 40, height: 126 },
  { type: 'html', fontScale: 1.5, percent: 30, minHeight: 200, height: 240 },
  { type: 'html', fontScale: 1, percent: 10, minHeight: 200, height: 200 },
] as const)('a long $type at font scale $fontScale and $percent % is cut at $height', ({ type, fontScale, percent, minHeight, height }) => {
  expect(collapsedHeight(type, { height: 800, fontScale }, percent, minHeight)).toBe(height);
});
