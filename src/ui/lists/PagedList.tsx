import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { WindowedList, type WindowedListProps } from '@/platform/lists/WindowedList';
import type { PagedSource } from '@/state/lists/usePagedList';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { Loader } from '@/ui/frame/Loader';
import { useConnected } from '@/ui/frame/useConnected';
import { EmptyList } from './EmptyList';
import { RefreshControl } from './RefreshControl';
import { TryAgain } from './TryAgain';

type Shown = 'renderItem' | 'header' | 'reach' | 'startAt' | 'upwards' | 'fits' | 'scrollEnabled' | 'handle';

export interface PagedListProps<Item> extends Pick<WindowedListProps<Item>, Shown> {
  list: PagedSource<Item>;
  /** Stands in an empty list, by default `EmptyList`. */
  empty?: ReactElement;
  /** Called once, when the end of the whole list is reached. */
  onEnd?: () => void;
}

/** Tells the rows apart, where they have no `_id`. */
export interface Keyed<Item> {
  keyOf: (item: Item) => string;
}

const Loading = () => (
  <View className="h-20">
    <Loader isLoading positionRelative />
  </View>
);

export const byId = (item: { _id?: unknown }) => String(item._id);

/** Whether the whole list has been loaded, and is empty. */
export const hasNothing = ({ items, loading, failed, hasMore }: Pick<PagedSource<unknown>, 'items' | 'loading' | 'failed' | 'hasMore'>) =>
  items.length === 0 && !loading && !failed && !hasMore;

/** How long an empty list waits before it asks again, in milliseconds. The pause doubles each time. */
const firstPause = 5000;
const longestPause = 5 * 60_000;

/**
 * A list of any length. It loads pages while its end is near, and goes on when the network returns. A first page that fails is tried
 * again and again.
 */
export function PagedList<Item extends { _id: string }>(props: PagedListProps<Item>): ReactElement;
export function PagedList<Item>(props: PagedListProps<Item> & Keyed<Item>): ReactElement;
export function PagedList<Item extends { _id?: unknown }>(props: PagedListProps<Item> & Partial<Keyed<Item>>) {
  const { list, renderItem, keyOf = byId, empty, onEnd, ...view } = props;
  const { items, loading, failed, reason, hasMore, loadMore, refresh } = list;
  const isEmpty = items.length === 0;
  const refreshing = list.refreshing ?? (loading && isEmpty);
  const connected = useConnected();
  const [endReported, setEndReported] = useState(false);

  const goOn = useEffectEvent(() => {
    if (failed && !loading) loadMore();
  });
  useEffect(() => goOn(), []);

  const pause = useRef(firstPause);
  useEffect(() => {
    if (!isEmpty) pause.current = firstPause;
    if (!isEmpty || !failed) return;
    const timer = setTimeout(() => goOn(), pause.current);
    pause.current = Math.min(pause.current * 2, longestPause);
    return () => clearTimeout(timer);
  }, [isEmpty, failed]);

  const reportEnd = () => {
    setEndReported(true);
    onEnd?.();
  };
  const whatTheEndDoes = () => {
    if (loading) return undefined;
    if (hasMore) return connected && !failed ? loadMore : undefined;
    return onEnd && !endReported ? reportEnd : undefined;
  };

  const footer = () => {
    if (failed) return <TryAgain onPress={loadMore} reason={reason} alone={isEmpty} />;
    if (hasNothing(list)) return empty ?? <EmptyList />;
    if (isEmpty) return refresh && (refreshing || !loading) ? null : <Loading />;
    return loading && !refreshing ? <Loading /> : null;
  };

  return (
    <WindowedList
      {...view}
      items={items}
      about={list.about}
      keyOf={keyOf}
      renderItem={(item, index) => <ErrorBoundary subject={item} fallback={failure}>{renderItem(item, index)}</ErrorBoundary>}
      footer={footer()}
      onNearEnd={whatTheEndDoes()}
      refreshControl={refresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    />
  );
}
