import { keepPreviousData, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { reasonOf } from '@/state/reasonOf';
import { withoutDoubles, type Page } from './pagedList';
import { usePull } from './usePull';

export interface PagedSource<Item> {
  items: readonly Item[];
  loading: boolean;
  failed: boolean;
  /** The reason that the server gave. */
  reason?: string;
  hasMore: boolean;
  loadMore: () => void;
  refresh?: () => void;
  /** By default true while an empty list loads. */
  refreshing?: boolean;
  /** The question that the items answer, such as a search text. A new one is read from its top. */
  about?: string;
}

interface Options<Item, Next> {
  /** A name, and all that the answers depend on, such as a search text. Another question begins the list anew. */
  question: readonly [name: string, ...details: unknown[]];
  /** Loads a page, counted from 1. Servers that don't count pages go on from the answer `before`, and may have sent a `next` with it. */
  load: (page: number, before?: Answer<Item, Next>) => Promise<Pick<Page<Item>, 'items' | 'total'> & { next?: Next }>;
  idOf: (item: Item) => string;
}

interface Answer<Item, Next> extends Required<Pick<Page<Item>, 'items' | 'total' | 'page'>> {
  isEmpty: boolean;
  about: string;
  next?: Next;
}
type Answers<Item, Next> = InfiniteData<Answer<Item, Next>, Answer<Item, Next> | undefined>;

const entriesOf = <Item>(pages: readonly Pick<Answer<Item, unknown>, 'items'>[]) => pages.flatMap(({ items }) => items);

/**
 * A paged list that belongs to one screen, such as voters, participants or the hits of a picker:
 *
 * const list = usePagedList({ question: ['participants', eventId, text], load: (page) => getParticipants(eventId, page, text), idOf });
 * <SearchList list={list} onSearch={setText} renderItem={…} />
 *
 * The next visit shows the loaded entries while they are loaded again. After a successful change, `list.remove(id)` and
 * `list.change(id, { isInvited: true })` bring the rows up to date.
 */
export function usePagedList<Item, Next = undefined>({ question, load, idOf }: Options<Item, Next>) {
  const query = useInfiniteQuery(
    {
      queryKey: question,
      initialPageParam: undefined as Answer<Item, Next> | undefined,
      queryFn: async ({ pageParam: before }): Promise<Answer<Item, Next>> => {
        const page = (before?.page ?? 0) + 1;
        const { items = [], total = null, next } = await load(page, before);
        return { items, total, page, next, isEmpty: items.length === 0, about: JSON.stringify(question) };
      },
      getNextPageParam: (last, pages) => {
        const isWhole = last.isEmpty || (last.total !== null && withoutDoubles(entriesOf(pages), idOf).length >= last.total);
        return isWhole ? undefined : last;
      },
      placeholderData: keepPreviousData,
    },
    queryClient,
  );

  /** An answer on its way is called off: it would undo the change. */
  const change = (apply: (pages: Answer<Item, Next>[]) => Answer<Item, Next>[]) => {
    const answers = queryClient.getQueryData<Answers<Item, Next>>(question);
    if (!answers) return;
    void queryClient.cancelQueries({ queryKey: question, exact: true });
    const pages = apply(answers.pages);
    queryClient.setQueryData<Answers<Item, Next>>(question, { pages, pageParams: answers.pageParams.slice(0, pages.length) });
  };
  /** A further page waits while the list is being renewed: it would replace the new answer. */
  const loadMore = async () => {
    if (!query.hasNextPage || query.isRefetchError) return query.refetch();
    if (query.isRefetching) await query.refetch({ cancelRefetch: false });
    return query.fetchNextPage({ cancelRefetch: false });
  };
  const renew = () => {
    change((pages) => pages.slice(0, 1));
    return query.refetch();
  };
  const pull = usePull(renew);
  const isReady = query.data !== undefined && !query.isPlaceholderData;
  const isRunning = query.fetchStatus !== 'idle';

  return {
    items: withoutDoubles(entriesOf(query.data?.pages ?? []), idOf),
    about: query.data?.pages[0]?.about,
    total: query.data?.pages.at(-1)?.total ?? undefined,
    // Items that are shown already are renewed without a spinner.
    loading: isRunning && !(isReady && query.isRefetching),
    failed: query.isError && !isRunning,
    reason: reasonOf(query.error),
    hasMore: !isReady || query.hasNextPage,
    loadMore: () => void loadMore(),
    ...pull,

    /** Loads the list again after a change. A failure is shown below the list, since the change itself was made. */
    renew,
    change: (id: string, changes: Partial<Item>) =>
      change((pages) => pages.map((page) => ({ ...page, items: page.items.map((item) => (idOf(item) === id ? { ...item, ...changes } : item)) }))),
    /** Removes an entry. The last page is loaded again, since the server's later entries move up. */
    remove: (id: string) => {
      change((pages) =>
        pages.map((page) => ({ ...page, items: page.items.filter((item) => idOf(item) !== id), page: Math.max(page.page - 1, 0), isEmpty: false })),
      );
      void query.fetchNextPage();
    },
  };
}
