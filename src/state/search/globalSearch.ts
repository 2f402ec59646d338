import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api/search';
import type { GlobalHits, GlobalSearchAnswer } from '@/api/search';
import { withoutDoubles } from '@/state/lists/pagedList';
import { reasonOf } from '@/state/reasonOf';
import { initialGlobalSearch, loaded } from './searchStart';

type GroupName = keyof GlobalHits;

export const getGlobalSearch = createAsyncThunk('globalSearch/getGlobalSearch', ({ query }: { query: string }, { signal }) => api.globalSearch(query, signal));

export const getGlobalSearchByName = createAsyncThunk('globalSearch/getGlobalSearchByName', ({ query, page, keys }: { query: string; page: number; keys: GroupName }) =>
  api.globalSearchByName(query, page, keys),
);

/** Adds a further page of a group. An empty one has come to the end, whatever the total says. */
function withPage<Name extends GroupName>(known: GlobalSearchAnswer, name: Name, answer: GlobalSearchAnswer, page: number): GlobalSearchAnswer {
  const { data = [], total } = known[name] ?? {};
  const { data: more = [] } = answer[name] ?? {};
  const hits = withoutDoubles<{ _id?: string; name?: string }>([...data, ...more], ({ _id, name = '' }) => _id ?? name);
  return { ...known, [name]: { data: hits, page, total: more.length > 0 ? total : hits.length } };
}

const slice = createSlice({
  name: 'globalSearch',
  initialState: initialGlobalSearch,
  reducers: {
    clearResults: () => initialGlobalSearch,
    setCollapsed: ({ collapsed }, { payload: { key, value } }: PayloadAction<{ key: GroupName; value: boolean }>) => void (collapsed[key] = value),
  },
  extraReducers: (builder) =>
    builder
      .addCase(getGlobalSearch.pending, ({ collapsed }, { meta: { arg } }) => ({ ...initialGlobalSearch, collapsed, query: arg.query, loading: true }))
      .addCase(getGlobalSearch.fulfilled, (state, { meta: { arg }, payload }) => (state.query === arg.query ? { ...state, results: payload, loading: false } : state))
      .addCase(getGlobalSearch.rejected, (state, { meta: { arg, aborted }, error }) => {
        if (state.query !== arg.query) return state;
        return aborted ? { ...initialGlobalSearch, collapsed: state.collapsed } : { ...state, loading: false, failed: true, reason: reasonOf(error) };
      })
      .addCase(getGlobalSearchByName.fulfilled, (state, { meta: { arg }, payload }) =>
        state.query === arg.query ? { ...state, results: withPage(state.results, arg.keys, payload, arg.page) } : state,
      ),
});

loaded.globalSearch = slice.reducer;
export const { clearResults, setCollapsed } = slice.actions;
