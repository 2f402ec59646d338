import { act, renderHook } from '@testing-library/react-native';
import { queryClient } from '@/api/queryClient';
import { storage } from '@/platform/storage/storage';
import { usePagedList } from './usePagedList';

interface Member {
  _id: string;
  invited?: boolean;
}

/** A server whose answers arrive when the test says so. */
const server = { members: [] as Member[], waiting: [] as (() => void)[], asked: [] as string[] };
const settle = () => jest.advanceTimersByTimeAsync(20);
const does = (action: () => unknown) =>
  act(async () => {
    void action();
    await settle();
  });
const arrive = () => does(() => server.waiting.splice(0).forEach((answer) => answer()));

const load = (search: string, page: number) =>
  new Promise<{ items: Member[]; total: number }>((resolve) => {
    server.asked.push(`${search}${page}`);
    const found = server.members.filter(({ _id }) => _id.includes(search)); // as it stands when it is asked
    server.waiting.push(() => resolve({ items: found.slice((page - 1) * 2, page * 2), total: found.length }));
  });

const visit = (search = '') =>
  renderHook((text: string) => usePagedList({ question: ['members', text], load: (page) => load(text, page), idOf: ({ _id }) => _id }), { initialProps: search });
type Visit = ReturnType<typeof visit>;
const ids = ({ result }: Visit) => result.current.items.map(({ _id }) => _id).join('');
const more = (list: Visit) => does(() => list.result.current.loadMore());

beforeEach(() => {
  queryClient.clear();
  Object.assign(server, { members: [...'abcdef'].map((_id) => ({ _id })), waiting: [], asked: [] });
});
afterAll(() => queryClient.clear());

test('a removed row stays away, also when a page was on its way, and the next page skips nobody', async () => {
  const list = visit();
  await arrive();
  await more(list);
  server.members = server.members.filter(({ _id }) => _id !== 'a');
  await does(() => list.result.current.remove('a'));
  await arrive();
  expect([ids(list), list.result.current.loading]).toEqual(['bc', false]);
  while (list.result.current.hasMore) {
    await more(list);
    await arrive();
  }
  expect(ids(list)).toBe('bcdef');
});

test('after a removal all else keeps its place, and whoever moves up follows', async () => {
  const list = visit();
  await arrive();
  while (list.result.current.hasMore) {
    await more(list);
    await arrive();
  }
  server.members = [...'bcdefg'].map((_id) => ({ _id }));
  await does(() => list.result.current.remove('a'));
  expect(ids(list)).toBe('bcdef');
  await arrive();
  expect([ids(list), list.result.current.total, server.asked]).toEqual(['bcdefg', 6, ['1', '2', '3', '3']]);
});

test('a change shows at once and stays', async () => {
  const list = visit();
  await arrive();
  await does(() => list.result.current.change('b', { invited: true }));
  expect(list.result.current.items).toEqual([{ _id: 'a' }, { _id: 'b', invited: true }]);
});

test('what was loaded stands there at the next visit until it is answered anew, but not for the next member', async () => {
  const first = visit();
  await arrive();
  await more(first);
  await arrive();
  first.unmount();
  server.members = server.members.filter(({ _id }) => _id !== 'a');

  const second = visit();
  expect([ids(second), second.result.current.loading]).toEqual(['abcd', false]);
  await arrive();
  await arrive();
  expect(ids(second)).toBe('bcde');
  second.unmount();

  storage.set('token', 'luna');
  expect(ids(visit())).toBe('');
});

test('a pulled list asks for its first page alone', async () => {
  const list = visit();
  await arrive();
  await more(list);
  await arrive();
  await does(() => list.result.current.refresh());
  expect(list.result.current.refreshing).toBe(true);
  await arrive();
  expect([ids(list), list.result.current.refreshing, server.asked]).toEqual(['ab', undefined, ['1', '2', '1']]);
});

test('a further page leaves a pulled list its new answer', async () => {
  const list = visit();
  await arrive();
  server.members = server.members.filter(({ _id }) => _id !== 'a');
  await does(() => list.result.current.refresh());
  await more(list);
  await arrive();
  await arrive();
  expect(ids(list)).toBe('bcde');
});
