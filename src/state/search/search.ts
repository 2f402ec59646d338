import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api/search';
import type { Found, FoundMember, SearchCategory, SharedCategory } from '@/api/search';
import { pagesOf, type Paging } from '@/state/lists/pagedList';
import type { RootState } from '@/state/store';

interface Listed {
  count: number | null;
  isLoading: boolean;
  page: number;
  paging: Paging;
}

/** What the last search in one category has found. */
export interface SearchFilterState<Item> extends Listed {
  data: Item[];
  /** What stands in the search field of its tab. */
  searchKey: string;
  /** The members who share the value `filter`. */
  filtered: Listed & { filter: string; users: FoundMember[] };
}

export type SearchState = { [Category in SearchCategory]: SearchFilterState<Found[Category]> };

const listed = { total: 'count', page: 'page', loading: 'isLoading', paging: 'paging' } as const;
/** Members have an id, most values only their name. */
export const foundPages = pagesOf({ ...listed, items: 'data', idOf: ({ _id, name = '' }: Found[SearchCategory]) => _id ?? name });
export const userPages = pagesOf({ ...listed, items: 'users', idOf: ({ _id }: FoundMember) => _id });

const nothing = { ...foundPages.start, data: [], searchKey: '', filtered: { ...userPages.start, filter: '' } };
const initialState: SearchState = {
  name: nothing, zorvelid: nothing, funktion: nothing, stadt: nothing, postcode: nothing, land: nothing, industry: nothing,
  company: nothing, interessen: nothing, beruf: nothing, studiengang: nothing, hochschule: nothing, activity: nothing,
};

interface Question {
  page: number;
  searchkey: string;
  /** Tells the lists apart that share the record. */
  asker: string;
}

export const searchRequest = createAsyncThunk('search/searchRequest', async ({ filter, page, searchkey, limit }: Question & { filter: SearchCategory; limit: number }) => {
  if (filter !== 'zorvelid') {
    const { Data } = await api.searchRequest(filter, page, searchkey, limit);
    return { items: Data?.list, total: Data?.total };
  }
  const { myClubs = [], restClubs: { data = [], total = 0 } = {} } = (await api.searchZorvel(page, searchkey)).Data ?? {};
  const own = page === 1 ? myClubs.map((unit) => ({ ...unit, isOwn: true })) : []; // they come with every page
  return { items: [...own, ...data], total: myClubs.length + total };
});

export const searchFilteredRequest = createAsyncThunk('search/searchFilteredRequest', async ({ filter, entity, page, searchkey }: Question & { filter: SharedCategory; entity: string }) => {
  const { Data } = await api.searchFilteredUsers(filter, entity, page, searchkey);
  return { items: Data?.list, total: Data?.total };
});

type Change = PayloadAction<{ key: SearchCategory; value: string }>;

const slice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSearchQuery: (state, { payload: { key, value } }: Change) => void (state[key].searchKey = value),
    /** Who shares another value goes. */
    setUsersFilter: (state, { payload: { key, value } }: Change) => void (state[key].filtered = { ...userPages.start, filter: value }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(searchRequest.pending, (state, { meta: { requestId, arg } }) => foundPages.ask(state[arg.filter], requestId, arg.page, arg.asker))
      .addCase(searchRequest.fulfilled, (state, { meta: { requestId, arg: { filter, page } }, payload }) =>
        foundPages.take(state[filter], requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchRequest.rejected, (state, { meta, error }) => foundPages.fail(state[meta.arg.filter], meta.requestId, error))
      .addCase(searchFilteredRequest.pending, (state, { meta: { requestId, arg } }) => userPages.ask(state[arg.filter].filtered, requestId, arg.page, arg.asker))
      .addCase(searchFilteredRequest.fulfilled, (state, { meta: { requestId, arg: { filter, page } }, payload }) =>
        userPages.take(state[filter].filtered, requestId, { ...payload, page, replace: page === 1 }),
      )
      .addCase(searchFilteredRequest.rejected, (state, { meta, error }) => userPages.fail(state[meta.arg.filter].filtered, meta.requestId, error)),
});

export const search = slice.reducer;
export const searchActions = slice.actions;
export const selectSearchState = (state: RootState) => state.search;
