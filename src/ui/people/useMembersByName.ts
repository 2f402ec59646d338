import { useEffect } from 'react';
import { searchActions } from '@/state/search/search';
import { useFound } from '@/state/search/useFound';
import { useAppDispatch } from '@/state/store';

/** All members whose name fits what is typed, for a `SearchList` or a picker. Once closed, it begins anew. */
export function useMembersByName(list: 'picker' | 'newDialog', perPage?: number) {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(searchActions.clearQuery(list)), [dispatch, list]);
  return useFound(list, perPage);
}
