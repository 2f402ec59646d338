import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { SharedCategory } from '@/api/search';
import { usePull } from '@/state/lists/usePull';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { searchActions, searchFilteredRequest, searchRequest, type FoundList, type SearchList } from './search';
import { foundPages, userPages } from './searchStart';

const allCountries = 300;

/** What fits the text in one category of the search, as it was left. */
export function useFound<List extends FoundList>(list: List, limit = 30) {
  const dispatch = useAppDispatch();
  const found = useAppSelector((state) => state.search[list]);
  /** The association doesn't know what countries are called in the member's language: all come at once, and are searched here. */
  const isWhole = list === 'land';
  const ask = (page: number, text = found.searchKey) =>
    dispatch(searchRequest({ list, page, searchkey: isWhole ? '' : text.trim(), limit: isWhole ? allCountries : limit }));
  const search = (value: string) => {
    dispatch(searchActions.setSearchQuery({ key: list, value }));
    if (!isWhole) void ask(1, value);
  };
  const begin = useEffectEvent(() => void ask(1));
  useEffect(() => begin(), []);
  return {
    ...foundPages.read(found),
    ...(isWhole && { about: found.searchKey }),
    items: found.data,
    total: found.count,
    loadMore: () => void ask(foundPages.nextPage(found)),
    ...usePull(() => ask(1)),
    text: found.searchKey,
    search,
  };
}

/** The members who share a value, such as a town. */
export function useFiltered(list: SearchList, filter: SharedCategory, entity: string) {
  const dispatch = useAppDispatch();
  const { filtered } = useAppSelector((state) => state.search[list]);
  const ask = (page: number, searchkey = filtered.searchKey) => dispatch(searchFilteredRequest({ list, filter, entity, page, searchkey }));
  const search = (value: string) => {
    dispatch(searchActions.setFilteredSearchQuery({ key: list, value }));
    void ask(1, value);
  };
  const begin = useEffectEvent(() => {
    dispatch(searchActions.setUsersFilter({ key: list, value: entity }));
    void ask(1, '');
  });
  useLayoutEffect(() => begin(), [filter, entity]); // before those of the last value are seen
  return { ...userPages.read(filtered), total: filtered.count, loadMore: () => void ask(userPages.nextPage(filtered)), ...usePull(() => ask(1)), search };
}
