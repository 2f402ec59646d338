import { replyPages } from '@/state/comments';
import { commentRows } from './commentRows';

interface Case {
  /** How many replies the server has, and how many of them are loaded. */
  replyCount: number;
  loaded: number;
  isOpen?: boolean;
  ended?: boolean;
  loading?: boolean;
  /** How many are shown, and how many the button offers. */
  shown: number;
  further?: number;
}

test.each<Case>([
  { replyCount: 2, loaded: 2, ended: true, shown: 2 },
  { replyCount: 10, loaded: 10, ended: true, shown: 3, further: 7 },
  { replyCount: 10, loaded: 10, ended: true, isOpen: true, shown: 10 },
  { replyCount: 25, loaded: 10, shown: 3, further: 22 },
  { replyCount: 25, loaded: 10, isOpen: true, loading: true, shown: 10, further: 15 },
  { replyCount: 25, loaded: 20, isOpen: true, shown: 20, further: 5 },
  { replyCount: 5, loaded: 0, loading: true, shown: 0 }, // the first page is on its way
  { replyCount: 5, loaded: 0, shown: 0, further: 5 }, // it has failed
  { replyCount: 5, loaded: 4, ended: true, isOpen: true, shown: 4 }, // one was deleted by somebody else
])('of $replyCount replies, $loaded loaded: $shown shown, $further offered', ({ replyCount, loaded, isOpen = false, ended = false, loading = false, shown, further }) => {
  const replies = Array.from({ length: loaded }, (_none, index) => ({ _id: `${index}`, commentedEntityId: 'a' }));
  const answers = { ...replyPages.start, replies, isOpen, repliesIsLoading: loading, repliesPaging: { ...replyPages.start.repliesPaging, ended } };
  const rows = commentRows({ comments: [{ _id: 'a', replyCount }], replies: { a: answers } }).slice(1);
  expect(rows.filter((row) => 'commentedEntityId' in row)).toHaveLength(shown);
  expect(rows.flatMap((row) => ('count' in row ? row.count : []))).toEqual(further ? [further] : []);
});
