import { useRef } from 'react';
import type { CommentRecord } from '@/api/CommentRecord';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWriting } from '@/ui/writing/useWriting';
import { CommentBar, type WithComment } from './CommentBar';
import { CommentsList } from './CommentsList';

export function CommentsScreen() {
  const { post: texts } = useLanguage();
  const { postId } = useRouteParams<'Comments'>();
  const writing = useWriting<WithComment>(`comments/${postId}`);
  const { along, setAlong } = writing;
  const view = useRef<ListHandle>(null);
  const reply = (comment: CommentRecord) => setAlong({ ...along, replyTo: comment });
  return (
    <Layout headerComponent={<BackButton title={texts.comment} />}>
      <AboveKeyboard bar={<CommentBar postId={postId} writing={writing} onSent={() => view.current?.showRow(0)} />}>
        <CommentsList handle={view} postId={postId} toReplyHandler={reply} />
      </AboveKeyboard>
    </Layout>
  );
}
