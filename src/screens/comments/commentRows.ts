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
    const answer = answers[comment._id];
    if (!answer || (answer.repliesIsLoading && answer.replies.length === 0)) return [comment];
    const { replies, isOpen, repliesPaging: { ended } } = answer;
    const shown = isOpen ? replies : replies.slice(0, first);
    const count = (ended ? replies.length : (comment.replyCount ?? 0)) - shown.length;
    return [comment, ...shown, ...(count > 0 ? [{ _id: `${comment._id} further`, commentId: comment._id, count }] : [])];
  });
