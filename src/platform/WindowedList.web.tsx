import { cloneElement, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { ListWindow, nothingDrawn } from './ListWindow';
import type { WindowedListProps } from './WindowedList';

const column = { display: 'flex', flexDirection: 'column' } as const;
/** On a layer of its own, else the whole page is painted anew while it scrolls. */
const scrolling = { ...column, flex: '1 1 0', minHeight: 0, overflow: 'hidden auto', transform: 'translateZ(0)' } as const;

/** Nothing in a row moves or paints what is around it. */
const ofItsOwn = { ...column, flexShrink: 0, contain: 'content' } as const;

const Space = ({ height }: { height: number }) => <div aria-hidden style={{ height, flexShrink: 0, overflowAnchor: 'none' }} />;

interface RowProps<Item> {
  id: string;
  item: Item;
  index: number;
  renderItem: (item: Item, index: number) => ReactNode;
  observe: ListWindow['observe'];
}

const Row = <Item,>({ id, item, index, renderItem, observe }: RowProps<Item>) => (
  <div ref={observe} data-row={id} style={ofItsOwn}>
    {renderItem(item, index)}
  </div>
);

/** Draws the rows in view and a few around them. */
export function WindowedList<Item>(props: WindowedListProps<Item>) {
  const { items, keyOf, renderItem, about, header, footer, onNearEnd, reach = 1, refreshControl, handle } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const [rows, draw] = useState(nothingDrawn);
  const [list] = useState(() => new ListWindow(draw));

  useLayoutEffect(() => (scroller.current ? list.attach(scroller.current) : undefined), [list]);
  useLayoutEffect(() => list.keepPlace());
  useLayoutEffect(() => list.drew(rows), [list, rows]);
  useLayoutEffect(() => list.goToTop(), [list, about]);
  useLayoutEffect(() => list.setKeys(items.map(keyOf)), [list, items, keyOf]);
  useEffect(() => list.setEnd(onNearEnd, reach), [list, onNearEnd, reach]);
  useImperativeHandle(handle, () => ({ scrollToTop: list.scrollToTop }), [list]);

  const content = (
    <div ref={scroller} style={scrolling}>
      {header}
      <div data-rows="" />
      <Space height={rows.before} />
      {items.slice(rows.first, rows.end).map((item, place) => (
        <Row key={keyOf(item)} id={keyOf(item)} item={item} index={rows.first + place} renderItem={renderItem} observe={list.observe} />
      ))}
      <Space height={rows.after} />
      {footer}
    </div>
  );
  return refreshControl ? cloneElement(refreshControl, {}, content) : content;
}
