import type { PostRecord } from '@/api/PostRecord';
import { entriesOf, pagesOf } from '@/state/lists/pagedList';

const idOf = ({ _id }: PostRecord) => _id;

/** The circle whose administrators look after a post. */
export const circleOf = ({ post_type, kreise }: PostRecord) => post_type || kreise;

export const pinnedPosts = pagesOf({
  items: 'news', total: 'pinnedTotal', page: 'pinnedPageNumber', loading: 'pinnedLoading', paging: 'pinnedPaging', idOf,
});
export const otherPosts = pagesOf({ items: 'news', total: 'total', page: 'pageNumber', loading: 'loading', paging: 'paging', idOf });

type Batches = typeof pinnedPosts.start & typeof otherPosts.start;

/** The loaded part of a feed: the pinned posts, then the others. */
export interface FeedState extends Batches {
  /** "news" or a circle's id, null before anything is asked for. */
  feedId: string | null;
}

export const emptyFeed: FeedState = { feedId: null, ...pinnedPosts.start, ...otherPosts.start };

export const countPosts = ({ news }: FeedState, pinned: boolean) => entriesOf(news).filter(({ pinToTop = false }) => pinToTop === pinned).length;

export const sortPinnedFirst = (posts: readonly PostRecord[]) => [
  ...posts.filter(({ pinToTop }) => pinToTop),
  ...posts.filter(({ pinToTop }) => !pinToTop),
];

const placeOf = ({ news }: FeedState, id: string) => entriesOf(news).findIndex(({ _id }) => _id === id);

export function addPosts(feed: FeedState, created: readonly PostRecord[]) {
  for (const post of [...created].reverse()) otherPosts.add(feed, post);
  feed.news = sortPinnedFirst(entriesOf(feed.news));
}

export function removePost(feed: FeedState, id: string) {
  const post = feed.news[placeOf(feed, id)];
  if (post) (post.pinToTop ? pinnedPosts : otherPosts).remove(feed, id);
}

export function replacePost(feed: FeedState, post: PostRecord, moveToTop = false) {
  const place = placeOf(feed, post._id);
  if (place < 0) return;
  // A post that gets pinned leaves the pages of the others.
  if (post.pinToTop && !feed.news[place]?.pinToTop) removePost(feed, post._id);
  const others = entriesOf(feed.news).filter(({ _id }) => _id !== post._id);
  feed.news = moveToTop ? [post, ...others] : [...others.slice(0, place), post, ...others.slice(place)];
}
