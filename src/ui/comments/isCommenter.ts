import type { AnyComment } from '@/api/CommentRecord';

/** Whether a member has written the comment. */
export const isCommenter = (memberId: string | undefined, { commenter }: AnyComment) =>
  memberId !== undefined && memberId === (typeof commenter === 'string' ? commenter : commenter?._id);
