import { getReplies, openReplies, replyPages } from '@/state/comments';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import type { FurtherReplies } from './commentRows';
import { Button } from '@/ui/press/Button';

/** Shows loaded replies first, and then loads the next ones. */
export function FurtherRepliesButton({ commentId, count }: FurtherReplies) {
  const { post } = useLanguage();
  const dispatch = useAppDispatch();
  const answers = useAppSelector(({ comments }) => comments.replies[commentId]);
  const show = () => {
    dispatch(openReplies(commentId));
    if (answers && replyPages.read(answers).hasMore) return dispatch(getReplies({ commentId, page: replyPages.nextPage(answers) }));
  };
  return <Button label={post.showFurtherReplies(count)} onPress={show} />;
}
