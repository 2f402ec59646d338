import { useEffect } from 'react';
import { Text } from 'react-native';
import type { CommentRecord } from '@/api/CommentRecord';
import { deleteComment, getReplies } from '@/state/comments';
import { isMe } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { CommentBody } from '@/ui/comments/CommentBody';
import { Likes } from '@/ui/likes/Likes';
import { ReportButton } from '@/ui/people/ReportButton';
import { Polls } from '@/ui/polls/Polls';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  comment: CommentRecord;
  postId: string;
  isAdmin: boolean;
  toReplyHandler: (comment: CommentRecord) => void;
}

export function Comment({ comment, postId, isAdmin, toReplyHandler }: Props) {
  const { post } = useLanguage();
  const dispatch = useAppDispatch();
  const needsReplies = useAppSelector(({ comments }) => Boolean(comment.replyCount) && !comments.replies[comment._id]);
  const { _id, commenter } = comment;

  useEffect(() => {
    if (needsReplies) void dispatch(getReplies({ commentId: _id, page: 1 }));
  }, [needsReplies, _id, dispatch]);

  return (
    <CommentBody
      comment={comment}
      polls={<Polls type="comment" record={comment} />}
      onDelete={isMe(commenter) || isAdmin ? () => dispatch(deleteComment({ comment, postId, isAdmin })).unwrap() : undefined}
    >
      <Likes kind="comment" record={comment} />
      <Touchable hasText onPress={() => toReplyHandler(comment)} className="rounded-full bg-background-primary px-4">
        <Text className="font-medium text-sm text-button">{post.replyToComment}</Text>
      </Touchable>
      <ReportButton user={commenter} />
    </CommentBody>
  );
}
