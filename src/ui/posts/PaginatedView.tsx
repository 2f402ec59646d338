import type { ReactNode, Ref } from 'react';
import type { PostRecord } from '@/api/PostRecord';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { oneAfterOther } from '@/state/lists/oneAfterOther';
import { usePull } from '@/state/lists/usePull';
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
  /** Asks for the feed anew. */
  refresh: () => Promise<object>;
  handle?: Ref<ListHandle>;
}

/** The list of a feed: the pinned posts, then the others. */
export function PaginatedView({ feed, renderItem, getFirstBatch, getMainBatch, onScrollableEnd, refresh, handle }: Props) {
  const pinned = { ...pinnedPosts.read(feed), loadMore: () => void getFirstBatch() };
  const others = { ...otherPosts.read(feed), loadMore: () => void getMainBatch() };
  const posts = oneAfterOther(pinned, others);
  const items = useLearntPosts(feed.news);
  const pull = usePull(refresh);

  const list = {
    ...posts,
    items,
    loading: posts.loading || items.length < feed.news.length,
    ...pull,
  };
  // A page has five posts, which is soon scrolled through: the next one is asked for while a whole one is still to come.
  return <PagedList list={list} renderItem={renderItem} onEnd={onScrollableEnd} reach={list.hasMore ? 3 : 0.8} handle={handle} />;
}
