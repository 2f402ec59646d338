import type { Reducer } from '@reduxjs/toolkit';
import type { Found, FoundMember, GlobalHits, GlobalSearchAnswer } from '@/api/search';
import { pagesOf, type Paging } from '@/state/lists/pagedList';

interface Listed {
  count: number | null;
  isLoading: boolean;
  page: number;
  paging: Paging;
  searchKey: string;
}

export interface SearchFilterState<Item> extends Listed {
  data: Item[];
  /** The members who share the value `filter`. */
  filtered: Listed & { filter: string; users: FoundMember[] };
}

/** The categories, and lists of their own for whoever else searches: no list shows another's hits. */
export interface SearchLists extends Found {
  picker: FoundMember;
  newDialog: FoundMember;
  global: FoundMember;
}

export type SearchState = { [List in keyof SearchLists]: SearchFilterState<SearchLists[List]> };

const listed = { total: 'count', page: 'page', loading: 'isLoading', paging: 'paging' } as const;
/** Members have an id, most values only their name. */
export const foundPages = pagesOf({ ...listed, items: 'data', idOf: ({ _id, name = '' }: SearchLists[keyof SearchLists]) => _id ?? name });
export const userPages = pagesOf({ ...listed, items: 'users', idOf: ({ _id }: FoundMember) => _id });

const nothing = { ...foundPages.start, data: [], searchKey: '', filtered: { ...userPages.start, searchKey: '', filter: '' } };

export const initialSearch: SearchState = {
  name: nothing, zorvelid: nothing, funktion: nothing, stadt: nothing, postcode: nothing, land: nothing, industry: nothing,
  company: nothing, interessen: nothing, beruf: nothing, studiengang: nothing, hochschule: nothing, activity: nothing,
  picker: nothing, newDialog: nothing, global: nothing,
};

export interface GlobalSearchState {
  /** The text that `results` answer. */
  query: string;
  results: GlobalSearchAnswer;
  loading: boolean;
  failed: boolean;
  reason?: string;
  /** The groups that are folded away. They stay so for the next search. */
  collapsed: { [Name in keyof GlobalHits]?: boolean };
}

export const initialGlobalSearch: GlobalSearchState = { query: '', results: {}, loading: false, failed: false, collapsed: {} };

/** The reducers, which load with the screens of the search. */
export const loaded: { search?: Reducer<SearchState>; globalSearch?: Reducer<GlobalSearchState> } = {};

export const search = (state = initialSearch, action: { type: string }) => loaded.search?.(state, action) ?? state;
export const globalSearchSlice = (state = initialGlobalSearch, action: { type: string }) => loaded.globalSearch?.(state, action) ?? state;
