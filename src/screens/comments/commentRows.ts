import type { CommentRecord, ReplyRecord } from '@/api/CommentRecord';
import type { CommentsState } from '@/state/comments';

export interface FurtherReplies {
  _id: string;
  commentId: string;
  count: number;
}

export type CommentRow = CommentRecord | ReplyRecord | FurtherReplies;

const first = 3;

export const commentRows = ({ comments, replies: answers }: Pick<CommentsState, 'comments' | 'replies'>): CommentRow[] =>
  comments.flatMap((comment): CommentRow[] => {
    const { replies = [], isOpen = false, repliesPaging, repliesIsLoading } = answers[comment._id] ?? {};
    const shown = isOpen ? replies : replies.slice(0, first);
    const total = repliesPaging?.ended ? replies.length : (comment.replyCount ?? 0);
    const count = total - shown.length;
    const isStart = !repliesPaging || (repliesIsLoading && replies.length === 0);
    return [comment, ...shown, ...(count > 0 && !isStart ? [{ _id: `${comment._id} further`, commentId: comment._id, count }] : [])];
  });
