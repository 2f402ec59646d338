import { View } from 'react-native';
import type { ReplyRecord } from '@/api/CommentRecord';
import { deleteReply } from '@/state/comments';
import { isMe } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { CommentBody } from '@/ui/comments/CommentBody';
import { Likes } from '@/ui/likes/Likes';
import { ReportButton } from '@/ui/people/ReportButton';

interface Props {
  reply: ReplyRecord;
  postId: string;
  isAdmin: boolean;
}

export function Reply({ reply, postId, isAdmin }: Props) {
  const dispatch = useAppDispatch();
  const { _id, commenter } = reply;
  return (
    <View className="ml-4 border-b-2 border-l-2 border-surface" style={{ borderBottomLeftRadius: 10 }}>
      <CommentBody comment={reply} onDelete={isMe(commenter) || isAdmin ? () => dispatch(deleteReply({ commentId: _id, postId })).unwrap() : undefined}>
        <Likes kind="comment" record={reply} />
        <ReportButton user={commenter} />
      </CommentBody>
    </View>
  );
}
