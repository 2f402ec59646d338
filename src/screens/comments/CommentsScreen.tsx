import { useRef } from 'react';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { beginReply, CommentBar } from './CommentBar';
import { CommentsList } from './CommentsList';

export function CommentsScreen() {
  const { post: texts } = useLanguage();
  const { postId } = useRouteParams<'Comments'>();
  const dispatch = useAppDispatch();
  const view = useRef<ListHandle>(null);
  return (
    <Layout headerComponent={<BackButton title={texts.comment} />}>
      <AboveKeyboard bar={<CommentBar postId={postId} onSent={() => view.current?.showRow(0)} />}>
        <CommentsList handle={view} postId={postId} toReplyHandler={(comment) => dispatch(beginReply(postId, comment))} />
      </AboveKeyboard>
    </Layout>
  );
}
