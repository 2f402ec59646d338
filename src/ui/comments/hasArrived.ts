import type { AnyComment } from '@/api/CommentRecord';
import type { CommentEntity, EventCommentEntity } from '@/api/comments';
import { isSame } from '@/ui/writing/isSame';
import { isCommenter } from './isCommenter';

/** Whether a comment whose answer got lost is among the latest. */
export const hasArrived = (sent: CommentEntity | EventCommentEntity, sentAt: number, { data: latest = [] }: { data?: AnyComment[] }) =>
  latest.some((each) => isCommenter(sent.commenter, each) && isSame(sent, sentAt, each, each.time));
