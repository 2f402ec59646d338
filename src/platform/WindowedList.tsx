import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, type ReactElement, type ReactNode, type Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, RefreshControlProps } from 'react-native';

export interface ListHandle {
  /** Animated. */
  scrollToTop: () => void;
}

export interface WindowedListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** What the items answer, such as a search text. Another answer is read from its top. */
  about?: string;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** Called once when the end is near, without any scrolling too; again when another function is given. */
  onNearEnd?: () => void;
  /** How near that is, in heights of the view. */
  reach?: number;
  refreshControl?: ReactElement<RefreshControlProps>;
  handle?: Ref<ListHandle>;
}

/** Draws the rows in view and a few around them. What a row holds for itself never passes to another one. */
export function WindowedList<Item>(props: WindowedListProps<Item>) {
  const { items, keyOf, renderItem, about = '', header, footer, onNearEnd, reach = 1, refreshControl, handle } = props;
  const list = useRef<FlashListRef<Item>>(null);
  const sizes = useRef({ content: 0, view: 0, top: 0 });
  const waiting = useRef(onNearEnd);

  const isEmpty = items.length === 0;

  const check = () => {
    const { content, view, top } = sizes.current;
    const isNear = view > 0 && content > 0 && content - view - top <= view * reach;
    if (!isEmpty && !isNear) return;
    const report = waiting.current;
    waiting.current = undefined;
    report?.();
  };
  const checkWhenDrawn = useEffectEvent(check);
  useEffect(() => {
    waiting.current = onNearEnd;
    const soon = setTimeout(() => checkWhenDrawn(), isEmpty ? 0 : 100); // new rows are measured first
    return () => clearTimeout(soon);
  }, [onNearEnd, isEmpty]);
  useLayoutEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [about]);
  useImperativeHandle(handle, () => ({ scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }) }), []);

  return (
    <FlashList
      ref={list}
      data={items}
      keyExtractor={(item) => `${about} ${keyOf(item)}`} // else it would stay with a row that both answers hold
      renderItem={({ item, index }) => <>{renderItem(item, index)}</>}
      maxItemsInRecyclePool={0}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ autoscrollToTopThreshold: 10 }}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={refreshControl}
      onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        sizes.current = { content: nativeEvent.contentSize.height, view: nativeEvent.layoutMeasurement.height, top: nativeEvent.contentOffset.y };
        check();
      }}
      onLayout={({ nativeEvent }) => {
        sizes.current.view = nativeEvent.layout.height;
        check();
      }}
      onContentSizeChange={(_width, height) => {
        sizes.current.content = height;
        check();
      }}
    />
  );
}
