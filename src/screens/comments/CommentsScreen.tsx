import { useEffect, useLayoutEffect } from 'react';
import { Text, View } from 'react-native';
import type { CommentRecord } from '@/api/CommentRecord';
import type { BackRoute } from '@/navigation/Routes';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { clearComments, commentPages, getComments } from '@/state/comments';
import { getNewsById, selectNews, shownPost } from '@/state/news/news';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { Comment } from '@/ui/comments/Comment';
import { commentRows, type CommentRow } from '@/ui/comments/commentRows';
import { FurtherRepliesButton } from '@/ui/comments/FurtherRepliesButton';
import { Reply } from '@/ui/comments/Reply';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { administers } from '@/ui/posts/postRights';
import { useWriting } from '@/ui/writing/useWriting';
import { CommentBar, type WithComment } from './CommentBar';
import { DiscussedPost } from './DiscussedPost';

/** A post with its comments and their replies. */
export function CommentsScreen() {
  const { post: texts } = useLanguage();
  const canOpen = useCanOpen();
  const { postId, post, kreiseId, backRoute } = useRouteParams<'Comments'>();
  const id = postId ?? post?._id;
  const toKreis: BackRoute | undefined =
    kreiseId && !backRoute && canOpen('KreisePostsStack') ? ['KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId } }] : undefined;
  return <Layout headerComponent={<BackButton title={texts.comment} route={toKreis} />}>{id ? <Discussion postId={id} /> : null}</Layout>;
}

function Discussion({ postId }: { postId: string }) {
  const { post: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const { record: post, failed, reason } = shownPost.read(useAppSelector(selectNews), postId);
  const comments = useAppSelector((state) => state.comments);
  const user = useAppSelector(selectUser);
  const writing = useWriting<WithComment>(`comments/${postId}`);

  useEffect(() => void dispatch(getNewsById({ postId })), [postId, dispatch]);
  useLayoutEffect(() => () => void dispatch(clearComments()), [dispatch]);

  const pages = commentPages.read(comments);
  const loadMore = () => {
    if (failed) void dispatch(getNewsById({ postId }));
    if (pages.failed || !failed) void dispatch(getComments({ postId, page: commentPages.nextPage(comments) }));
  };
  const list = { ...pages, items: commentRows(comments), failed: pages.failed || failed, loadMore, refresh: () => dispatch(clearComments()) };

  const isAdmin = post !== null && administers(user, post);
  const reply = (comment: CommentRecord) => writing.setAlong({ ...writing.along, replyTo: comment });
  const renderRow = (row: CommentRow) => {
    if ('commentId' in row) return <FurtherRepliesButton {...row} />;
    if ('commentedEntityId' in row) return <Reply reply={row} postId={postId} isAdmin={isAdmin} />;
    return <Comment comment={row} postId={postId} isAdmin={isAdmin} toReplyHandler={reply} />;
  };

  const count = comments.commentsAndRepliesCount ?? post?.commentsAndRepliesCount ?? 0;
  const header = (
    <View>
      {post ? <DiscussedPost post={post} /> : failed ? null : <View className="h-40"><Loader isLoading positionRelative /></View>}
      {reason && <Text role="alert" className="p-4 text-center font-regular text-base text-muted">{reason}</Text>}
      {post && (
        <Text role="heading" className="bg-background-primary py-2 text-center font-regular text-base text-muted">
          {count > 0 ? `${texts.comment} (${count})` : texts.noComments}
        </Text>
      )}
    </View>
  );
  return (
    <AboveKeyboard>
      <PagedList list={list} renderItem={renderRow} header={header} empty={<></>} />
      {post && <CommentBar postId={postId} writing={writing} />}
    </AboveKeyboard>
  );
}
