import type { EventCommentRecord } from '@/api/CommentRecord';
import { deleteEventComment } from '@/state/comments';
import { isMe } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { CommentBody } from '@/ui/comments/CommentBody';
import { Likes } from '@/ui/likes/Likes';

export function EventComment({ comment, eventId }: { comment: EventCommentRecord; eventId: string }) {
  const { eventLabels, global } = useLanguage();
  const dispatch = useAppDispatch();
  const isOwn = isMe(comment.commenter);
  const remove = () => dispatch(deleteEventComment({ eventId, commentId: comment._id })).unwrap();
  return (
    <CommentBody comment={comment} deleteQuestion={eventLabels.delCommentLabel} onDelete={isOwn ? remove : undefined}>
      <Likes kind={{ eventId }} record={comment} titleOf={global.likesCount} />
    </CommentBody>
  );
}
