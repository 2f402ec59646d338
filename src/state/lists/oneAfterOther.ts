import type { PagedSource } from './usePagedList';

type Part = Pick<PagedSource<unknown>, 'loading' | 'failed' | 'reason' | 'hasMore' | 'loadMore'>;

/** For a `PagedList` of two lists: the second one loads when the whole first one is there. */
export const oneAfterOther = (first: Part, second: Part): Part => ({
  loading: first.loading || second.loading,
  failed: first.failed || second.failed,
  reason: first.reason ?? second.reason,
  hasMore: first.hasMore || second.hasMore,
  loadMore: () => (first.hasMore ? first : second).loadMore(),
});
