import type { PostRecord } from '@/api/PostRecord';
import { getNewsListById, type PostEntity } from '@/api/posts';
import { circleOf } from '@/ui/posts/postRights';
import { isSame } from '@/ui/writing/isSame';

/** What an earlier try has posted that got no answer: a post in each place that it goes to, or nothing. */
export async function findPosted(sent: PostEntity, sentAt: number): Promise<PostRecord[]> {
  const places = [sent.post_type].flat();
  const pages = await Promise.all(places.map((place) => getNewsListById(place, 1, 20)));
  const found = pages.flatMap(({ post: latest = [] }, index) =>
    latest.find((each) => (circleOf(each) ?? 'news') === places[index] && each.sender?._id === sent.poster && isSame(sent, sentAt, each, each.createdAt)) ?? [],
  );
  return found.length === places.length ? found : [];
}
