import type { AnyComment } from '@/api/CommentRecord';
import type { CommentEntity, EventCommentEntity } from '@/api/comments';
import { isSame, noteArrival } from '@/ui/writing/isSame';
import { isCommenter } from './isCommenter';

/** Whether a comment that got no answer is among the latest ones. */
export function hasArrived(sent: CommentEntity | EventCommentEntity, sentAt: number, { data: latest = [] }: { data?: AnyComment[] }) {
  const found = latest.find((each) => isCommenter(sent.commenter, each) && isSame(sent, sentAt, each, each.time));
  if (found) noteArrival(found);
  return Boolean(found);
}
