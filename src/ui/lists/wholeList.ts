import type { PagedSource } from '@/state/lists/usePagedList';

/** Entries that are all there already, for a `PagedList`. `about` says what they answer, such as a search text. */
export const wholeList = <Item>(items: readonly Item[], about?: string): PagedSource<Item> => ({
  items,
  about,
  loading: false,
  failed: false,
  hasMore: false,
  loadMore: () => undefined,
});
