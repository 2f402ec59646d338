import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api/search';
import type { SharedCategory } from '@/api/search';
import { foundPages, initialSearch, noUsers, search, userPages, type SearchLists } from './searchStart';

export type SearchList = keyof SearchLists;
/** Any list but the one that holds only members who share a value. */
export type FoundList = Exclude<SearchList, 'global'>;

interface Question<List extends SearchList> {
  list: List;
  page: number;
  searchkey: string;
}

export const searchRequest = createAsyncThunk('search/searchRequest', async ({ list, page, searchkey, limit }: Question<FoundList> & { limit: number }) => {
  if (list !== 'zorvelid') {
    const { Data } = await api.searchRequest(list === 'picker' || list === 'newDialog' ? 'name' : list, page, searchkey, limit);
    return { items: Data?.list, total: Data?.total };
  }
  const { myClubs = [], restClubs: { data = [], total = 0 } = {} } = (await api.searchZorvel(page, searchkey)).Data ?? {};
  const own = page === 1 ? myClubs.map((unit) => ({ ...unit, isOwn: true })) : []; // they come with every page
  return { items: [...own, ...data], total: myClubs.length + total };
});

export const searchFilteredRequest = createAsyncThunk(
  'search/searchFilteredRequest',
  async ({ filter, entity, page, searchkey }: Question<SearchList> & { filter: SharedCategory; entity: string }) => {
    const { Data } = await api.searchFilteredUsers(filter, entity, page, searchkey);
    return { items: Data?.list, total: Data?.total };
  },
);

type Change = PayloadAction<{ key: SearchList; value: string }>;

const slice = createSlice({
  name: 'search',
  initialState: initialSearch,
  reducers: {
    setSearchQuery: (state, { payload: { key, value } }: Change) => void (state[key].searchKey = value),
    setFilteredSearchQuery: (state, { payload: { key, value } }: Change) => void (state[key].filtered.searchKey = value),
    /** Whoever shares the value before goes. */
    setUsersFilter: (state, { payload: { key, value } }: Change) => void (state[key].filtered = { ...noUsers, filter: value }),
    clearQuery: (state, { payload: key }: PayloadAction<SearchList>) => void Object.assign(state[key], initialSearch[key]),
  },
  extraReducers: (builder) =>
    builder
      .addCase(searchRequest.pending, (state, { meta: { requestId, arg } }) => foundPages.ask(state[arg.list], requestId, arg.page, arg.searchkey))
      .addCase(searchRequest.fulfilled, (state, { meta: { requestId, arg: { list, page } }, payload }) =>
        foundPages.take(state[list], requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchRequest.rejected, (state, { meta, error }) => foundPages.fail(state[meta.arg.list], meta.requestId, error))
      .addCase(searchFilteredRequest.pending, (state, { meta: { requestId, arg } }) => userPages.ask(state[arg.list].filtered, requestId, arg.page, arg.searchkey))
      .addCase(searchFilteredRequest.fulfilled, (state, { meta: { requestId, arg: { list, page } }, payload }) =>
        userPages.take(state[list].filtered, requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchFilteredRequest.rejected, (state, { meta, error }) => userPages.fail(state[meta.arg.list].filtered, meta.requestId, error)),
});

search.load(slice.reducer);
export const searchActions = slice.actions;
