import { RowHeights, type RowRange } from './RowHeights';

const view = 800;

/** Scrolls a list of rows as a browser would: rows are measured when they are drawn. */
function scrollThrough(heightOf: (row: number) => number, steps: number[]) {
  const rows = new RowHeights();
  rows.setKeys(Array.from({ length: 5000 }, (_, row) => `${row}`));
  let drawn: RowRange = { first: 0, end: 0 };
  let top = 0;
  let mostRows = 0;
  let mostAtOnce = 0;
  let gaps = 0;
  for (const step of steps) {
    top = Math.max(0, top + step);
    const before = drawn;
    drawn = rows.next(before, top, top + view, step < 0);
    for (let row = drawn.first; row < drawn.end; row += 1) rows.measure(`${row}`, heightOf(row));
    mostRows = Math.max(mostRows, drawn.end - drawn.first);
    if (step === 0) continue; // still coming to know the rows
    mostAtOnce = Math.max(mostAtOnce, before.first - drawn.first, drawn.end - before.end);
    const begin = rows.top(drawn.first); // what is drawn has its true height, whatever was expected
    let end = begin;
    for (let row = drawn.first; row < drawn.end; row += 1) end += heightOf(row);
    if (begin > top || end < top + view) gaps += 1;
  }
  return { mostRows, mostAtOnce, gaps };
}

const down = (speed: number) => Array<number>(600).fill(speed);

test.each([
  ['posts of very different heights', (row: number) => [90, 340, 1200, 60, 500][row % 5] ?? 0],
  ['low rows of members', () => 56],
])('%s: few rows, added one by one, and no gap', (_name, heightOf) => {
  const { mostRows, mostAtOnce, gaps } = scrollThrough(heightOf, [...Array<number>(40).fill(0), ...down(30), ...down(-30), ...down(50)]);
  expect(mostRows).toBeLessThanOrEqual(40);
  expect(mostAtOnce).toBe(1);
  expect(gaps).toBe(0);
});

test('a jump draws what is in view at once', () => {
  expect(scrollThrough(() => 100, [0, 0, 250000]).gaps).toBe(0);
});
