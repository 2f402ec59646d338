import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent, type RefreshControlProps } from 'react-native';
import { wantsLessMotion } from '@/platform/frame/lessMotion';
import { showRow } from './showRow';

export interface ListHandle {
  /** Animated. */
  scrollToStart: () => void;
  /** At once. */
  jumpToStart: () => void;
  /** Below the end of what stands before it, when what has just come is drawn. Animated. */
  showRow: (index: number) => void;
  /** What stands first in view, for a later `startAt`. Counted in rows: 7.5 is the middle of the eighth. */
  place: () => number;
}

export interface WindowedListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** What the items answer, such as a search text. Another answer is read from its beginning. */
  about?: string;
  /** Or from this place on. */
  startAt?: number;
  /** The first item stands at the bottom and the next ones above it, as in a chat. */
  upwards?: boolean;
  /** As high as its rows, where there is room for them. */
  fits?: boolean;
  /** Off, the list stands still, such as while something in it is dragged. */
  scrollEnabled?: boolean;
  /** Stands before the first item. */
  header?: ReactElement | null;
  /** Stands after the last one. */
  footer?: ReactElement | null;
  /** Called once when the end is near, without any scrolling too; again when another function is given. */
  onNearEnd?: () => void;
  /** How near that is, in heights of the view. */
  reach?: number;
  refreshControl?: ReactElement<RefreshControlProps>;
  handle?: Ref<ListHandle>;
}

const fromItsTop = { autoscrollToTopThreshold: 10 };
const fromItsEnd = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.1, animateAutoScrollToBottom: false };

/** Draws the rows in view and a few around them. What a row holds for itself never passes to another one. */
export function WindowedList<Item>(props: WindowedListProps<Item>) {
  const { items, keyOf, renderItem, about = '', startAt = 0, upwards = false, fits = false, scrollEnabled } = props;
  const { header, footer, onNearEnd, reach = 1, refreshControl, handle } = props;
  const list = useRef<FlashListRef<Item>>(null);
  const sizes = useRef({ content: 0, view: 0, top: 0 });
  const waiting = useRef(onNearEnd);
  const [height, setHeight] = useState(5000); // until it's known

  const isEmpty = items.length === 0;

  const check = () => {
    const { content, view, top } = sizes.current;
    const rest = upwards ? top : content - view - top;
    const isNear = view > 0 && content > 0 && rest <= view * reach;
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

  const scrollToStart = (animated: boolean) => {
    if (upwards) list.current?.scrollToEnd({ animated });
    else list.current?.scrollToOffset({ offset: 0, animated });
  };
  const begin = useEffectEvent(() => {
    const row = Math.floor(startAt);
    const hidden = (startAt - row) * (list.current?.getLayout(row)?.height ?? 0);
    if (startAt === 0) scrollToStart(false);
    else void list.current?.scrollToIndex({ index: row, viewOffset: hidden, animated: false });
  });
  const [firstRow] = useState(startAt > 0 ? Math.floor(startAt) : undefined);
  const shown = useRef(about);
  useLayoutEffect(() => {
    if (about !== shown.current) begin();
    shown.current = about;
  }, [about]);

  useImperativeHandle(handle, () => ({
    scrollToStart: () => scrollToStart(!wantsLessMotion()),
    jumpToStart: () => scrollToStart(false),
    showRow: (index) => {
      const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: !wantsLessMotion() });
      showRow(() => (list.current?.getFirstItemOffset() ?? 0) + (list.current?.getLayout(index)?.y ?? 0), scrollTo);
    },
    place: () => {
      const top = sizes.current.top - (list.current?.getFirstItemOffset() ?? 0);
      const row = list.current?.getFirstVisibleIndex() ?? 0;
      const layout = list.current?.getLayout(row);
      return top > 0 && layout ? row + (top - layout.y) / layout.height : 0;
    },
  }));

  const rows = (
    <FlashList
      ref={list}
      data={upwards ? [...items].reverse() : items}
      keyExtractor={(item) => `${about} ${keyOf(item)}`} // else it would stay with a row that both answers hold
      renderItem={({ item, index }) => <>{renderItem(item, upwards ? items.length - 1 - index : index)}</>}
      initialScrollIndex={firstRow}
      scrollEnabled={scrollEnabled}
      maxItemsInRecyclePool={0}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={upwards ? fromItsEnd : fromItsTop}
      ListHeaderComponent={upwards ? footer : header}
      ListFooterComponent={upwards ? header : footer}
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
        if (fits) setHeight(height);
        check();
      }}
    />
  );
  return fits ? <View style={{ height: Math.max(height, 1), flexShrink: 1 }}>{rows}</View> : rows;
}
