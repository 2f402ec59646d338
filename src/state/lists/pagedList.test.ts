import { configureStore, createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { pagesOf, startOfPaging } from './pagedList';

interface Post {
  _id: string;
  text: string;
}
interface Answer {
  post: Post[];
  total: number;
}
interface Question {
  page: number;
  search?: string;
}

const posts = (...ids: number[]): Post[] => ids.map((id) => ({ _id: `${id}`, text: `post ${id}` }));

/** A feed whose answers arrive when the test says so. */
function openFeed() {
  const waiting: { arrive: (answer: Answer) => void; fail: (reason: Error) => void }[] = [];
  const load = createAsyncThunk('news/load', (_: Question) => new Promise<Answer>((arrive, fail) => waiting.push({ arrive, fail })));
  const pages = pagesOf({ items: 'news', total: 'total', page: 'pageNumber', loading: 'busy', paging: 'paging', idOf: (post: Post) => post._id });
  const slice = createSlice({
    name: 'news',
    initialState: pages.start,
    reducers: {
      clear: (state) => pages.clear(state),
      change: (state, { payload }: { payload: Post }) => pages.change(state, payload._id, payload),
      remove: (state, { payload }: { payload: string }) => pages.remove(state, payload),
    },
    extraReducers: (builder) =>
      builder
        .addCase(load.pending, (state, { meta }) => pages.ask(state, meta.requestId, meta.arg.page, meta.arg.search))
        .addCase(load.rejected, (state, { meta }) => pages.fail(state, meta.requestId))
        .addCase(load.fulfilled, (state, { meta, payload }) =>
          pages.take(state, meta.requestId, {
            items: payload.post,
            total: payload.total,
            page: meta.arg.page,
            replace: meta.arg.search !== undefined && meta.arg.page === 1,
          }),
        ),
  });
  const store = configureStore({ reducer: slice.reducer });
  const settled = () => jest.advanceTimersByTimeAsync(0);
  return {
    ask: (search?: string) => void store.dispatch(load({ page: search === undefined ? pages.nextPage(store.getState()) : 1, search })),
    async arrive(index: number, total: number, ...ids: number[]) {
      waiting[index]?.arrive({ post: posts(...ids), total });
      await settled();
    },
    async fail(index: number) {
      waiting[index]?.fail(new Error('no network'));
      await settled();
    },
    clear: () => void store.dispatch(slice.actions.clear()),
    change: (id: number, text: string) => void store.dispatch(slice.actions.change({ _id: `${id}`, text })),
    textOf: (id: number) => store.getState().news.find(({ _id }) => _id === `${id}`)?.text,
    remove: (id: number) => void store.dispatch(slice.actions.remove(`${id}`)),
    get seen() {
      const state = store.getState();
      const { items, loading, failed, hasMore } = pages.read(state);
      return { ids: items.map((post) => Number(post._id)), next: pages.nextPage(state), more: hasMore, busy: loading, failed };
    },
  };
}

const quiet = { busy: false, failed: false };

test('pages follow each other without doubles until the total is there', async () => {
  const feed = openFeed();
  feed.ask();
  expect(feed.seen.busy).toBe(true);
  await feed.arrive(0, 5, 1, 2, 3);
  expect(feed.seen).toEqual({ ids: [1, 2, 3], next: 2, more: true, ...quiet });
  feed.ask();
  await feed.arrive(1, 5, 3, 4, 4, 5);
  expect(feed.seen).toEqual({ ids: [1, 2, 3, 4, 5], next: 3, more: false, ...quiet });
});

test('an empty page ends a list whose total promised more', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 99, 1);
  feed.ask();
  await feed.arrive(1, 99);
  expect(feed.seen).toMatchObject({ ids: [1], more: false });
});

test('a failed page is the next one to ask for', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 9, 1, 2);
  feed.ask();
  await feed.fail(1);
  expect(feed.seen).toEqual({ ids: [1, 2], next: 2, more: true, busy: false, failed: true });
  feed.ask();
  expect(feed.seen).toMatchObject({ busy: true, failed: false });
});

test('a changed entry keeps its change when a later page brings it again', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 9, 1, 2);
  feed.ask();
  feed.change(2, 'edited');
  await feed.arrive(1, 9, 2, 3);
  expect([feed.textOf(2), feed.seen.ids]).toEqual(['edited', [1, 2, 3]]);
});

test('a search that failed leaves no answer to another one, and is asked for again from its first page', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 2, 1, 2);
  feed.ask('a');
  await feed.fail(1);
  expect(feed.seen).toMatchObject({ ids: [], next: 1, more: true, failed: true });
});

test('answers to an older search and from before a clearing are dropped', async () => {
  const feed = openFeed();
  feed.ask('a');
  feed.ask('an');
  await feed.arrive(1, 1, 2);
  await feed.arrive(0, 9, 1, 2, 3);
  expect(feed.seen).toMatchObject({ ids: [2], more: false });
  feed.ask();
  feed.clear();
  await feed.arrive(2, 9, 7);
  expect(feed.seen).toEqual({ ids: [], next: 1, more: true, ...quiet });
});

test('the failure of an older search leaves the newer one waiting', async () => {
  const feed = openFeed();
  feed.ask('a');
  feed.ask('an');
  await feed.fail(0);
  expect(feed.seen).toMatchObject({ busy: true, failed: false });
});

test('after a removal the last page is asked for again, also when the next one was on its way', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 6, 1, 2);
  feed.ask();
  feed.remove(1);
  await feed.arrive(1, 5, 4, 5);
  expect(feed.seen).toEqual({ ids: [2], next: 1, more: true, ...quiet });
  feed.ask();
  await feed.arrive(2, 5, 2, 3);
  expect(feed.seen).toMatchObject({ ids: [2, 3], next: 2 });
});

test('after several removals the pages are asked for from as far back as the next entry may have moved, and no further', async () => {
  const feed = openFeed();
  feed.ask();
  await feed.arrive(0, 6, 1, 2);
  feed.ask();
  await feed.arrive(1, 6, 3, 4);
  for (const id of [1, 2]) feed.remove(id);
  expect(feed.seen).toMatchObject({ ids: [3, 4], next: 2 });
  feed.remove(3);
  expect(feed.seen).toMatchObject({ ids: [4], next: 1 }); // 5 is on the first page by now
});

test('two batches share one list: the second ends with its own total', () => {
  const named = { items: 'news', loading: 'busy', idOf: (post: Post) => post._id } as const;
  const pinned = pagesOf({ ...named, total: 'pinnedTotal', page: 'pinnedPage', paging: 'pinnedPaging' });
  const ordinary = pagesOf({ ...named, total: 'total', page: 'page', paging: 'paging' });
  const feed = { news: posts(), busy: false, pinnedTotal: null, pinnedPage: 0, pinnedPaging: startOfPaging, total: null, page: 0, paging: startOfPaging };
  pinned.ask(feed, 'a');
  pinned.take(feed, 'a', { items: posts(1, 2), page: 1, total: 2 });
  expect([pinned.read(feed).hasMore, ordinary.read(feed).hasMore]).toEqual([false, true]);
  ordinary.ask(feed, 'b');
  ordinary.take(feed, 'b', { items: posts(3), page: 1, total: 2, uncounted: 2 });
  expect(ordinary.read(feed)).toMatchObject({ items: posts(1, 2, 3), hasMore: true });
});
