import { useEffect, useEffectEvent, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { WindowedList, type ListHandle } from '@/platform/WindowedList';
import type { PagedSource } from '@/state/lists/usePagedList';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { Loader } from '@/ui/frame/Loader';
import { useConnected } from '@/ui/frame/useConnected';
import { EmptyList } from './EmptyList';
import { RefreshControl } from './RefreshControl';
import { TryAgain } from './TryAgain';

export interface PagedListProps<Item> {
  list: PagedSource<Item>;
  renderItem: (item: Item, index: number) => ReactNode;
  header?: ReactElement;
  /** In place of the usual picture and text. */
  empty?: ReactElement;
  /** Called once, when the end of the whole list is reached. */
  onEnd?: () => void;
  /** How near the end the next page is asked for, in heights of the view. */
  reach?: number;
  handle?: Ref<ListHandle>;
}

/** Rows are told apart by their `_id`; where they have none, by this. */
export interface Keyed<Item> {
  keyOf: (item: Item) => string;
}

const Loading = () => (
  <View className="h-20">
    <Loader isLoading positionRelative />
  </View>
);

export const byId = (item: { _id?: unknown }) => String(item._id);

/**
 * A list of any length. It asks for pages while its end is near, also without scrolling, and goes on by itself when the
 * network returns.
 */
export function PagedList<Item extends { _id: string }>(props: PagedListProps<Item>): ReactElement;
export function PagedList<Item>(props: PagedListProps<Item> & Keyed<Item>): ReactElement;
export function PagedList<Item extends { _id?: unknown }>(props: PagedListProps<Item> & Partial<Keyed<Item>>) {
  const { list, renderItem, keyOf = byId, header, empty = <EmptyList />, onEnd, reach, handle } = props;
  const { items, loading, failed, hasMore, loadMore, refresh, refreshing = loading && items.length === 0 } = list;
  const connected = useConnected();
  const [endReported, setEndReported] = useState(false);

  const goOn = useEffectEvent(() => {
    if (failed && !loading) loadMore();
  });
  useEffect(() => {
    if (connected) goOn();
  }, [connected]);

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
    if (failed) return <TryAgain onPress={loadMore} />;
    if (items.length === 0) return loading || hasMore ? refresh ? null : <Loading /> : empty;
    return loading && !refreshing ? <Loading /> : null;
  };

  return (
    <WindowedList
      items={items}
      about={list.about}
      keyOf={keyOf}
      renderItem={(item, index) => <ErrorBoundary fallback={failure}>{renderItem(item, index)}</ErrorBoundary>}
      header={header}
      footer={footer()}
      onNearEnd={whatTheEndDoes()}
      reach={reach}
      handle={handle}
      refreshControl={refresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    />
  );
}
