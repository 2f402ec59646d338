import { useEffect, useLayoutEffect } from 'react';
import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import type { PostRecord } from '@/api/PostRecord';
import { navigationService } from '@/navigation/navigationService';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { getConfig } from '@/platform/config';
import { changeSubscription, getKreiseById, shownKreis } from '@/state/kreise';
import { emptyFeed, otherPosts, pinnedPosts } from '@/state/news/feed';
import { clearKreiseNews, getNewsListById, getPinnedPosts, refreshFeed, selectNews } from '@/state/news/news';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { AddToolbar } from '@/ui/composer/AddToolbar';
import { confirm } from '@/ui/dialogs/confirm';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { Icon } from '@/ui/icons/Icon';
import { TryAgain } from '@/ui/lists/TryAgain';
import { PaginatedView } from '@/ui/posts/PaginatedView';
import { PostCard } from '@/ui/posts/PostCard';
import { useBusyPress } from '@/ui/press/useBusyPress';
import { mayLeave } from './mayLeave';
import { KreiseHeader } from './KreiseHeader';

const { theme } = getConfig();

/** The feed of one circle. */
export function KreisePosts() {
  const { circles, btn } = useLanguage();
  const { kreiseId } = useRouteParams<'KreisePostsStack', 'KreisePosts'>();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { record: kreis, loading, failed, reason } = shownKreis.read(useAppSelector((state) => state.kreise), kreiseId);
  const { kreise: loaded } = useAppSelector(selectNews);
  const isOwnFeed = loaded.feedId === null || loaded.feedId === kreiseId;
  const feed = isOwnFeed ? loaded : emptyFeed;

  const isOpen = useAppSelector((state) => state.kreise.currentKreiseOpening.id === kreiseId);
  useEffect(() => {
    if (!isOpen) void dispatch(getKreiseById({ id: kreiseId }));
  }, [dispatch, isOpen, kreiseId]);
  useLayoutEffect(() => {
    if (!isOwnFeed) dispatch(clearKreiseNews());
  }, [dispatch, isOwnFeed]);

  const subscription = useBusyPress(async ({ is_subscribed = false, ...rest }: KreisRecord) => {
    const question = { title: circles.unsubscribeAlert, confirm: circles.continueAlert, dismiss: btn.cancelBtn };
    if (is_subscribed && rest.is_private && !(await confirm(question))) return;
    await dispatch(changeSubscription({ ...rest, is_subscribed }, !is_subscribed));
    // There is nothing left to read for who has left a closed circle.
    if (is_subscribed && rest.is_private) navigationService.navigate('KreiseStack', { screen: 'Kreise' });
  });

  const isFresh = kreis !== null && !loading && !failed;
  const isAdmin = kreis?.admins?.some(({ _id }) => _id === user?._id);
  const canChange = isFresh && (!kreis.is_subscribed || mayLeave(kreis, user));
  const renderPost = (post: PostRecord) => (post.sender ? <PostCard post={post} kreiseId={kreiseId} scrollToTop={() => {}} /> : null);

  return (
    <Layout
      headerComponent={
        <KreiseHeader kreis={kreis ?? undefined} isMissing={failed} onChange={canChange ? () => subscription.press(kreis) : undefined} isChanging={subscription.busy} />
      }
      background={theme.BACKGROUND_SECONDARY}
    >
      {failed ? (
        <TryAgain alone reason={reason} onPress={() => dispatch(getKreiseById({ id: kreiseId }))} />
      ) : (
        <AboveKeyboard>
          <View className="flex-1 overflow-hidden rounded-t-card">
            <PaginatedView
              key={kreiseId}
              feed={feed}
              renderItem={renderPost}
              getFirstBatch={() => isOwnFeed && dispatch(getPinnedPosts({ id: kreiseId, type: 'kreise', page: pinnedPosts.nextPage(feed) }))}
              getMainBatch={() => isOwnFeed && dispatch(getNewsListById({ kreiseId, page: otherPosts.nextPage(feed) }))}
              refresh={() => dispatch(refreshFeed({ id: kreiseId, type: 'kreise' })).unwrap()}
            />
          </View>
          {isFresh && (kreis.onlyAdminsPost && !isAdmin ? <LockedPostToolbar message={circles.readOnlyKreise} /> : <AddToolbar kreiseId={kreiseId} kreiseName={kreis.name} />)}
        </AboveKeyboard>
      )}
    </Layout>
  );
}

const LockedPostToolbar = ({ message }: { message: string }) => (
  <View className="flex-row items-center gap-2 bg-background-primary px-3 py-3">
    <Icon name="information-outline" color={theme.ACTIVE_INPUT} />
    <Text className="flex-1 font-regular text-sm text-muted">{message}</Text>
  </View>
);
