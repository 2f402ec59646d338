import { useLayoutEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { theme } from '@/platform/config';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { countPosts, emptyFeed, otherPosts, pinnedPosts } from '@/state/news/feed';
import { clearKreiseNews, getNewsListById, getPinnedPosts, refreshFeed, selectNews, type FeedType } from '@/state/news/news';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { AddToolbar } from '@/ui/composer/AddToolbar';
import { Icon } from '@/ui/icons/Icon';
import { PaginatedView } from './PaginatedView';
import { PostCard } from './PostCard';

interface Props {
  /** The part of the state for its posts. */
  type: FeedType;
  kreiseId: string;
  /** Missing until it is loaded: it says who may write here. */
  kreis?: KreisRecord | null;
}

/** The posts of a circle, and the bar to write there. */
export function KreisFeed({ type, kreiseId, kreis }: Props) {
  const { circles } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const list = useRef<ListHandle>(null);
  const loaded = useAppSelector(selectNews)[type];
  const isOwnFeed = loaded.feedId === null || loaded.feedId === kreiseId;
  /** Without the posts of members who have left. */
  const feed = isOwnFeed ? { ...loaded, news: loaded.news.filter(({ sender }) => sender) } : emptyFeed;
  useLayoutEffect(() => {
    if (!isOwnFeed) dispatch(clearKreiseNews(type));
  }, [dispatch, isOwnFeed, type]);

  const isAdmin = kreis?.admins?.some(({ _id }) => _id === user?._id);
  const pinned = countPosts(feed, true);
  const bar = kreis && (kreis.onlyAdminsPost && !isAdmin ? (
    <LockedPostToolbar message={circles.readOnlyKreise} />
  ) : (
    <AddToolbar kreiseId={kreiseId} kreiseName={kreis.name} onSent={() => list.current?.showRow(pinned)} />
  ));
  return (
    <AboveKeyboard bar={bar}>
      <View className="flex-1 overflow-hidden rounded-t-card">
        <PaginatedView
          key={kreiseId}
          handle={list}
          feed={feed}
          renderItem={(post) => <PostCard post={post} kreiseId={kreiseId} scrollToTop={() => {}} />}
          getFirstBatch={() => isOwnFeed && dispatch(getPinnedPosts({ id: kreiseId, type, page: pinnedPosts.nextPage(feed) }))}
          getMainBatch={() => isOwnFeed && dispatch(getNewsListById({ kreiseId, type, page: otherPosts.nextPage(feed) }))}
          refresh={() => dispatch(refreshFeed({ id: kreiseId, type }))}
        />
      </View>
    </AboveKeyboard>
  );
}

const LockedPostToolbar = ({ message }: { message: string }) => (
  <View className="flex-row items-center gap-2 bg-background-primary px-3 py-3">
    <Icon name="information-outline" color={theme.ACTIVE_INPUT} />
    <Text className="flex-1 font-regular text-sm text-muted">{message}</Text>
  </View>
);
