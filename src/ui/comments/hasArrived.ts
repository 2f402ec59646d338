import type { AnyComment } from '@/api/CommentRecord';
import type { CommentEntity, EventCommentEntity } from '@/api/comments';
import { idOf } from '@/state/session/me';
import { isSame, noteArrival } from '@/ui/writing/isSame';

/** Whether a comment that got no answer is among the latest ones. */
export function hasArrived(sent: CommentEntity | EventCommentEntity, sentAt: number, { data: latest = [] }: { data?: AnyComment[] }) {
  const found = latest.find((each) => idOf(each.commenter) === sent.commenter && isSame(sent, sentAt, each, each.time));
  if (found) noteArrival(found);
  return Boolean(found);
}
