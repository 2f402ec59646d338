import { votersInTurn } from './votersInTurn';

const voters = (count: number) => Array.from({ length: count }, (_none, place) => ({ _id: `${place}` }));

test('options are read one after the other, to their end', async () => {
  const counts: Record<string, number[]> = { many: [15, 12, 0], few: [7], none: [0], last: [1] };
  const asked: string[] = [];
  const next = votersInTurn(Object.keys(counts), async (option, page) => {
    asked.push(`${option} ${page}`);
    return voters(counts[option]?.[page - 1] ?? 0);
  });

  const pages: string[] = [];
  for (let page = await next(); page.length > 0; page = await next(page.at(-1))) pages.push(`${page.length} ${page[0]?.option}`);
  expect(pages).toEqual(['15 many', '12 many', '7 few', '1 last']);
  expect(asked).toEqual(['many 1', 'many 2', 'many 3', 'few 1', 'none 1', 'last 1']);
});
