import type { Found, FoundMember, GlobalHits, GlobalSearchAnswer } from '@/api/search';
import { lateReducer } from '@/state/lateReducer';
import { pagesOf, type Paging } from '@/state/lists/pagedList';

// What the store holds of the search before its screens load the rest.

interface Listed {
  count: number | null;
  isLoading: boolean;
  page: number;
  paging: Paging;
  /** What stands in the search field above the list. */
  searchKey: string;
}

export interface SearchFilterState<Item> extends Listed {
  data: Item[];
  /** The members who share the value `filter`. */
  filtered: Listed & { filter: string; users: FoundMember[] };
}

/** The categories, and the lists that others open beside them: none shows another's hits, or loses its place to it. */
export interface SearchLists extends Found {
  picker: FoundMember;
  newDialog: FoundMember;
  /** Opened from the global search. */
  global: FoundMember;
}

export type SearchState = { [List in keyof SearchLists]: SearchFilterState<SearchLists[List]> };

const listed = { total: 'count', page: 'page', loading: 'isLoading', paging: 'paging' } as const;
/** Members have an id, most values only their name. */
export const foundPages = pagesOf({ ...listed, items: 'data', idOf: ({ _id, name = '' }: SearchLists[keyof SearchLists]) => _id ?? name });
export const userPages = pagesOf({ ...listed, items: 'users', idOf: ({ _id }: FoundMember) => _id });

export const noUsers = { ...userPages.start, searchKey: '', filter: '' };
const nothing = { ...foundPages.start, data: [], searchKey: '', filtered: noUsers };

export const initialSearch: SearchState = {
  name: nothing, zorvelid: nothing, funktion: nothing, stadt: nothing, postcode: nothing, land: nothing, industry: nothing,
  company: nothing, interessen: nothing, beruf: nothing, studiengang: nothing, hochschule: nothing, activity: nothing,
  picker: nothing, newDialog: nothing, global: nothing,
};

export const search = lateReducer(initialSearch);

export interface GlobalSearchState {
  /** What the results answer. */
  query: string;
  results: GlobalSearchAnswer;
  loading: boolean;
  failed: boolean;
  reason?: string;
  /** The groups that are folded away, also when the next results come. */
  collapsed: { [Name in keyof GlobalHits]?: boolean };
}

export const initialGlobalSearch: GlobalSearchState = { query: '', results: {}, loading: false, failed: false, collapsed: {} };

export const globalSearchSlice = lateReducer(initialGlobalSearch);
