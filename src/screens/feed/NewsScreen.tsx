import { Suspense, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { countPosts, otherPosts, pinnedPosts } from '@/state/news/feed';
import { getNewsList, getPinnedPosts, refreshFeed, selectNews } from '@/state/news/news';
import { feedNotices, markAsSeen } from '@/state/notifications/notifications';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { PaginatedView } from '@/ui/posts/PaginatedView';
import { PostCard } from '@/ui/posts/PostCard';
import { WritingBarOutline } from '@/ui/writing/WritingBarOutline';
import { AdBlock } from './AdBlock';

/** Follows the first posts. */
const AddToolbar = lazyScreen(async () => (await import('@/ui/composer/AddToolbar')).AddToolbar);

/** The first post is followed by an ad, and then every sixth. */
const adEvery = 6;
/** Guests see no further back than this many posts. */
const guestsSee = 15;

export function NewsScreen() {
  const { screenTitles } = useLanguage();
  const dispatch = useAppDispatch();
  const { news: feed, ads: { ads } } = useAppSelector(selectNews);
  const isGuest = useAppSelector(selectIsGuest);
  const list = useRef<ListHandle>(null);
  const scrollToTop = () => list.current?.scrollToStart();

  useEffect(() => dispatch(markAsSeen(feedNotices)), [dispatch]);

  const refresh = async () => {
    const answer = await dispatch(refreshFeed({ id: 'news', type: 'news' }));
    if (refreshFeed.fulfilled.match(answer)) dispatch(markAsSeen(feedNotices));
    return answer;
  };
  const tellGuests = () => {
    if (isGuest && feed.news.length >= guestsSee) dispatch(showResponse({ message: 'Ältere Beiträge sind nur für Mitglieder einsehbar.' }));
  };

  const renderPost = (post: PostRecord, index: number) => {
    const ad = index % adEvery === 0 ? ads[(index / adEvery) % ads.length] : undefined;
    return (
      <>
        <PostCard post={post} scrollToTop={scrollToTop} showKreiseName />
        {ad && <AdBlock item={ad} />}
      </>
    );
  };

  const pinned = countPosts(feed, true);
  const bar = (
    <Suspense fallback={<WritingBarOutline />}>
      <AddToolbar onSent={() => list.current?.showRow(pinned)} />
    </Suspense>
  );
  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.postsTitle} />} background={theme.BACKGROUND_SECONDARY}>
      <AboveKeyboard bar={bar}>
        <View className="flex-1 overflow-hidden rounded-t-card">
          <PaginatedView
            feed={feed}
            renderItem={renderPost}
            getFirstBatch={() => dispatch(getPinnedPosts({ id: 'news', type: 'news', page: pinnedPosts.nextPage(feed) }))}
            getMainBatch={() => dispatch(getNewsList({ page: otherPosts.nextPage(feed) }))}
            refresh={refresh}
            onScrollableEnd={tellGuests}
            handle={list}
          />
        </View>
      </AboveKeyboard>
    </Layout>
  );
}
