import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api/search';
import type { SharedCategory } from '@/api/search';
import type { RootState } from '@/state/store';
import { foundPages, initialSearch, loaded, userPages, type SearchLists } from './searchStart';

export type SearchList = keyof SearchLists;
/** `global` has only `filtered` members. */
export type FoundList = Exclude<SearchList, 'global'>;

/** Searches for the `searchKey` of the list. `clear` begins the list anew. */
export const searchRequest = createAsyncThunk('search/searchRequest', async ({ list, page, limit }: { list: FoundList; page: number; limit: number; clear?: boolean }, { getState }) => {
  const searchkey = (getState() as RootState).search[list].searchKey.trim();
  if (list !== 'zorvelid') {
    const { Data } = await api.searchRequest(list === 'picker' || list === 'newDialog' ? 'name' : list, page, searchkey, limit);
    return { items: Data?.list, total: Data?.total };
  }
  const { myClubs = [], restClubs: { data = [], total } = {} } = (await api.searchZorvel(page, searchkey)).Data ?? {};
  const own = page === 1 ? myClubs.map((unit) => ({ ...unit, isOwn: true })) : []; // every page brings them
  return { items: [...own, ...data], total: total === undefined ? undefined : myClubs.length + Number(total) };
});

export const searchFilteredRequest = createAsyncThunk('search/searchFilteredRequest', async ({ list, filter, page }: { list: SearchList; filter: SharedCategory; page: number }, { getState }) => {
  const { filter: entity, searchKey } = (getState() as RootState).search[list].filtered;
  const { Data } = await api.searchFilteredUsers(filter, entity, page, searchKey);
  return { items: Data?.list, total: Data?.total };
});

type Change = PayloadAction<{ key: SearchList; value: string }>;

const slice = createSlice({
  name: 'search',
  initialState: initialSearch,
  reducers: {
    setSearchQuery: (state, { payload: { key, value } }: Change) => void (state[key].searchKey = value),
    setFilteredSearchQuery: (state, { payload: { key, value } }: Change) => void (state[key].filtered.searchKey = value),
    setUsersFilter: (state, { payload: { key, value } }: Change) => void (state[key].filtered = { ...initialSearch[key].filtered, filter: value }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(searchRequest.pending, (state, { meta: { requestId, arg: { list, page, clear } } }) => {
        if (clear) Object.assign(state[list], { ...foundPages.start, searchKey: '' });
        foundPages.ask(state[list], requestId, page, state[list].searchKey);
      })
      .addCase(searchRequest.fulfilled, (state, { meta: { requestId, arg: { list, page } }, payload }) =>
        foundPages.take(state[list], requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchRequest.rejected, (state, { meta, error }) => foundPages.fail(state[meta.arg.list], meta.requestId, error))
      .addCase(searchFilteredRequest.pending, (state, { meta: { requestId, arg: { list, page } } }) =>
        userPages.ask(state[list].filtered, requestId, page, state[list].filtered.searchKey),
      )
      .addCase(searchFilteredRequest.fulfilled, (state, { meta: { requestId, arg: { list, page } }, payload }) =>
        userPages.take(state[list].filtered, requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchFilteredRequest.rejected, (state, { meta, error }) => userPages.fail(state[meta.arg.list].filtered, meta.requestId, error)),
});

loaded.search = slice.reducer;
export const searchActions = slice.actions;
