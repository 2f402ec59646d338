import type { PostRecord } from '@/api/PostRecord';
import { getNewsListById, type PostEntity } from '@/api/posts';
import { circleOf } from '@/state/news/feed';
import { isSame } from '@/ui/writing/isSame';

/** What an earlier sending has made whose answer got lost: a post in each place that it went to. */
export async function findPosted(sent: PostEntity, sentAt: number): Promise<PostRecord[]> {
  const places = [sent.post_type].flat();
  const pages = await Promise.all(places.map((place) => getNewsListById(place, 1, 20)));
  return pages.flatMap(({ post: latest = [] }, index) =>
    latest.find((each) => (circleOf(each) ?? 'news') === places[index] && each.sender?._id === sent.poster && isSame(sent, sentAt, each, each.createdAt)) ?? [],
  );
}
