import type { AnyComment } from '@/api/CommentRecord';

export const isCommenter = (memberId: string | undefined, { commenter }: AnyComment) =>
  memberId !== undefined && memberId === (typeof commenter === 'string' ? commenter : commenter?._id);
