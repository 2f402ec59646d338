import { useEffectEvent, useLayoutEffect } from 'react';
import type { SharedCategory } from '@/api/search';
import { usePull } from '@/state/lists/usePull';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { searchActions, searchFilteredRequest, searchRequest, type FoundList, type SearchList } from './search';
import { foundPages, userPages } from './searchStart';

// Both begin before the first frame, which would show the hits of the last visit.

export function useFound<List extends FoundList>(list: List, limit = 30) {
  const dispatch = useAppDispatch();
  const found = useAppSelector((state) => state.search[list]);
  const ask = (page: number, clear = false) => dispatch(searchRequest({ list, page, limit, clear }));
  const begin = useEffectEvent(() => void ask(1, true));
  useLayoutEffect(() => begin(), []);
  const search = (value: string) => {
    dispatch(searchActions.setSearchQuery({ key: list, value }));
    void ask(1);
  };
  return { ...foundPages.read(found), items: found.data, total: found.count, loadMore: () => void ask(foundPages.nextPage(found)), ...usePull(() => ask(1)), text: found.searchKey, search };
}

/** The members who share a value, such as a town. */
export function useFiltered(list: SearchList, filter: SharedCategory, value: string) {
  const dispatch = useAppDispatch();
  const { filtered } = useAppSelector((state) => state.search[list]);
  const ask = (page: number) => dispatch(searchFilteredRequest({ list, filter, page }));
  const begin = useEffectEvent(() => {
    dispatch(searchActions.setUsersFilter({ key: list, value }));
    void ask(1);
  });
  useLayoutEffect(() => begin(), [filter, value]);
  const search = (text: string) => {
    dispatch(searchActions.setFilteredSearchQuery({ key: list, value: text }));
    void ask(1);
  };
  return { ...userPages.read(filtered), total: filtered.count, loadMore: () => void ask(userPages.nextPage(filtered)), ...usePull(() => ask(1)), search };
}
