import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { pagesOf, startOfPaging, type Page } from './pagedList';

/** What a list on the screen needs to know and may ask for. */
export interface PagedSource<Item> {
  items: readonly Item[];
  loading: boolean;
  failed: boolean;
  /** There may be further pages. */
  hasMore: boolean;
  loadMore: () => void;
  refresh?: () => void;
  /** By default while an empty list loads. */
  refreshing?: boolean;
  /** What the items answer, such as a search text: another answer is read from its top. */
  about?: string;
}

interface Options<Item> {
  /** Gives a page, counted from 1. */
  load: (page: number) => Promise<Pick<Page<Item>, 'items' | 'total'>>;
  /** What the list is about, such as a search text. When it changes, the list starts anew. */
  question?: string;
  idOf: (item: Item) => string;
}

/** A paged list that belongs to one screen: voters, likers, results of a picker. */
export function usePagedList<Item>({ load, question = '', idOf }: Options<Item>): PagedSource<Item> {
  const [pages] = useState(() => pagesOf({ items: 'items', total: 'total', page: 'page', loading: 'loading', paging: 'paging', idOf }));
  const [list, setList] = useState({ items: [] as Item[], total: null as number | null, page: 0, loading: false, paging: startOfPaging, about: question });
  const [refreshing, setRefreshing] = useState(false);
  const asked = useRef({ question, count: 0 });

  const change = (apply: (next: typeof list) => void) =>
    setList((last) => {
      const next = { ...last };
      apply(next);
      return next;
    });

  const ask = async (page: number) => {
    const request = String((asked.current.count += 1));
    asked.current.question = question;
    change((next) => {
      if (page === 1) Object.assign(next, { page: 0, paging: startOfPaging });
      pages.ask(next, request);
    });
    try {
      const answer = await load(page);
      change((next) => {
        if (pages.awaits(next, request)) next.about = question;
        pages.take(next, request, { ...answer, page, replace: page === 1 });
      });
    } catch {
      change((next) => pages.fail(next, request));
    }
  };

  const startAnew = useEffectEvent(() => {
    if (asked.current.question !== question) void ask(1);
  });
  useEffect(() => startAnew(), [question]);

  return {
    ...pages.read(list),
    about: list.about,
    loadMore: () => void ask(asked.current.question === question ? pages.nextPage(list) : 1),
    refreshing,
    refresh: async () => {
      setRefreshing(true);
      await ask(1);
      setRefreshing(false);
    },
  };
}
