import type { ReactNode, Ref } from 'react';
import type { PostRecord } from '@/api/PostRecord';
import type { ListHandle } from '@/platform/WindowedList';
import { otherPosts, pinnedPosts, type FeedState } from '@/state/news/feed';
import { PagedList } from '@/ui/lists/PagedList';
import { useLearntPosts } from './useLearntPosts';

interface Props {
  feed: FeedState;
  renderItem: (post: PostRecord, index: number) => ReactNode;
  /** Asks for the next page of pinned posts. */
  getFirstBatch: () => unknown;
  /** Asks for the next page of the others, once all pinned ones are there. */
  getMainBatch: () => unknown;
  /** Called once, at the end of the whole feed. */
  onScrollableEnd?: () => void;
  /** Empties the feed. Without it there is no pull to refresh. */
  clearItems?: () => void;
  handle?: Ref<ListHandle>;
}

/** The list of a feed: the pinned posts, then the others. */
export function PaginatedView({ feed, renderItem, getFirstBatch, getMainBatch, onScrollableEnd, clearItems, handle }: Props) {
  const pinned = pinnedPosts.read(feed);
  const others = otherPosts.read(feed);
  const items = useLearntPosts(feed.news);
  const list = {
    items,
    loading: pinned.loading || others.loading || items.length < feed.news.length,
    failed: pinned.failed || others.failed,
    hasMore: pinned.hasMore || others.hasMore,
    loadMore: () => void (pinned.hasMore ? getFirstBatch() : getMainBatch()),
    refresh: clearItems,
  };
  return <PagedList list={list} renderItem={renderItem} onEnd={onScrollableEnd} reach={0.8} handle={handle} />;
}
