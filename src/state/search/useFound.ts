import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';
import type { SearchCategory, SharedCategory } from '@/api/search';
import type { Paging } from '@/state/lists/pagedList';
import { usePull } from '@/state/lists/usePull';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { foundPages, searchActions, searchFilteredRequest, searchRequest, selectSearchState, userPages } from './search';

/** Lists that share a record take turns: the open one asks anew, unless the record answers its own question. */
function useTurn({ asked, about }: Paging, question: string, nextPage: number, ask: (page: number, asker: string) => Promise<object>) {
  const asker = `${useId()} ${question}`;
  const isOpen = useIsFocused();
  const isMine = asked === asker;
  const begin = useEffectEvent(() => {
    if (!isMine && (isOpen || !asked)) void ask(1, asker);
  });
  useEffect(() => begin(), [isOpen, asker]);
  return { about, ...(!isMine && { loading: true }), loadMore: () => void ask(nextPage, asker), ...usePull(async () => ({ error: undefined, ...(await ask(1, asker)) })) };
}

/** Whatever fits the text in one category of the search. */
export function useFound<Category extends SearchCategory>(filter: Category, searchkey: string, limit = 30) {
  const dispatch = useAppDispatch();
  const found = useAppSelector((state) => selectSearchState(state)[filter]);
  const turn = useTurn(found.paging, searchkey, foundPages.nextPage(found), (page, asker) => dispatch(searchRequest({ filter, searchkey, limit, page, asker })));
  return { ...foundPages.read(found), items: found.data, total: found.count, ...turn };
}

/** What stands in the search field of a category's tab. */
export function useSearchKey(key: SearchCategory) {
  const dispatch = useAppDispatch();
  return [useAppSelector(selectSearchState)[key].searchKey, (value: string) => void dispatch(searchActions.setSearchQuery({ key, value }))] as const;
}

/** The members who share a value, such as a town. */
export function useFiltered(filter: SharedCategory, entity: string, searchkey: string) {
  const dispatch = useAppDispatch();
  const { filtered } = useAppSelector(selectSearchState)[filter];
  const turn = useTurn(filtered.paging, `${entity} ${searchkey}`, userPages.nextPage(filtered), (page, asker) => {
    if (filtered.filter !== entity) dispatch(searchActions.setUsersFilter({ key: filter, value: entity }));
    return dispatch(searchFilteredRequest({ filter, entity, searchkey, page, asker }));
  });
  return { ...userPages.read(filtered), total: filtered.count, ...turn };
}
