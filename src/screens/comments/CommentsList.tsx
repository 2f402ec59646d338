import { useEffect, useLayoutEffect, type Ref } from 'react';
import { Text, View } from 'react-native';
import type { CommentRecord } from '@/api/CommentRecord';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { clearComments, commentPages, getComments } from '@/state/comments';
import { usePull } from '@/state/lists/usePull';
import { getNewsById, selectNews, shownPost } from '@/state/news/news';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { Loader } from '@/ui/frame/Loader';
import { hasNothing, PagedList } from '@/ui/lists/PagedList';
import { administers } from '@/ui/posts/postRights';
import { Comment } from './Comment';
import { commentRows, type CommentRow } from './commentRows';
import { DiscussedPost } from './DiscussedPost';
import { FurtherRepliesButton } from './FurtherRepliesButton';
import { Reply } from './Reply';

interface Props {
  postId: string;
  toReplyHandler: (comment: CommentRecord) => void;
  handle: Ref<ListHandle>;
}

export function CommentsList({ postId, toReplyHandler, handle }: Props) {
  const { post: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const { record: post, failed, reason } = shownPost.read(useAppSelector(selectNews), postId);
  const comments = useAppSelector((state) => state.comments);
  const user = useAppSelector(selectUser);

  useEffect(() => void dispatch(getNewsById({ postId })), [postId, dispatch]);
  useLayoutEffect(() => () => void dispatch(clearComments()), [dispatch]);

  const pages = commentPages.read(comments);
  const loadMore = () => {
    if (failed) void dispatch(getNewsById({ postId }));
    if (pages.failed || !failed) void dispatch(getComments({ postId, page: commentPages.nextPage(comments), anew: comments.commentsPage === 0 }));
  };
  const pull = usePull(() => dispatch(getComments({ postId, page: 1, anew: true })));
  const list = { ...pages, items: commentRows(comments), failed: pages.failed || failed, reason: reason ?? pages.reason, loadMore, ...pull };

  const isAdmin = post !== null && administers(user, post);
  const renderRow = (row: CommentRow) => {
    if ('commentId' in row) return <FurtherRepliesButton {...row} />;
    if ('commentedEntityId' in row) return <Reply reply={row} postId={postId} isAdmin={isAdmin} />;
    return <Comment comment={row} postId={postId} isAdmin={isAdmin} toReplyHandler={toReplyHandler} />;
  };

  const count = comments.commentsAndRepliesCount ?? post?.commentsAndRepliesCount ?? 0;
  const header = post ? (
    <View>
      <DiscussedPost post={post} />
      <Text role="heading" className="bg-background-primary py-2 text-center font-regular text-base text-muted">
        {count > 0 ? `${texts.comment} (${count})` : texts[hasNothing(list) ? 'noComments' : 'comment']}
      </Text>
    </View>
  ) : (
    <View className="h-40"><Loader isLoading={!failed} positionRelative /></View>
  );
  return <PagedList handle={handle} list={list} renderItem={renderRow} header={header} empty={<></>} reach={2} />;
}
