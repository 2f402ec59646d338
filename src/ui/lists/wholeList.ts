import type { PagedSource } from '@/state/lists/usePagedList';

/** The `PagedList` source of entries that are all there. `about` is what they answer, such as a search text. */
export const wholeList = <Item>(items: readonly Item[], about?: string): PagedSource<Item> => ({
  items,
  about,
  loading: false,
  failed: false,
  hasMore: false,
  loadMore: () => undefined,
});
