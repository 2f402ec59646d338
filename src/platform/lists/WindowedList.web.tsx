import { cloneElement, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState, type CSSProperties, type ReactNode } from 'react';
import { firstRows, ListWindow, type DrawnRows } from './ListWindow';
import type { WindowedListProps } from './WindowedList';

const column = { display: 'flex', flexDirection: 'column' } as const;

/** On a layer of its own, else the whole page is painted anew while it scrolls. */
const scrolling: CSSProperties = { ...column, flex: '1 1 0', minHeight: 0, overflow: 'hidden auto', transform: 'translateZ(0)' };
/** The browser then holds on to the end, whatever comes before it, and when the keyboard takes half of the room. */
const fromItsEnd: CSSProperties = { flexDirection: 'column-reverse' };
const still: CSSProperties = { overflow: 'hidden', scrollbarGutter: 'stable', touchAction: 'none' };

/** Nothing in a row moves or paints what is around it. */
const ofItsOwn: CSSProperties = { ...column, contain: 'content' };

const spaceOf = (height: number): CSSProperties => ({ height, overflowAnchor: 'none' });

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

/** Where the drawn rows begin, when others have come or gone before them. */
function startOf<Item>({ first, key }: DrawnRows, items: readonly Item[], keyOf: (item: Item) => string) {
  const item = items[first];
  if (item !== undefined && keyOf(item) === key) return first;
  const moved = items.findIndex((each) => keyOf(each) === key);
  return moved < 0 ? first : moved;
}

/** Draws the rows in view and a few around them. */
export function WindowedList<Item>(props: WindowedListProps<Item>) {
  const { items, keyOf, renderItem, about, startAt = 0, upwards = false, fits, scrollEnabled = true } = props;
  const { header, footer, onNearEnd, reach = 1, refreshControl, handle } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const [rows, draw] = useState(() => firstRows(items, keyOf, startAt));
  const [list] = useState(() => new ListWindow(draw, upwards, rows));

  const goToStart = useEffectEvent(() => list.goTo(startAt));
  useLayoutEffect(() => (scroller.current ? list.attach(scroller.current) : undefined), [list]);
  useLayoutEffect(() => list.drew(rows), [list, rows]);
  useLayoutEffect(() => list.setKeys(items.map(keyOf)), [list, items, keyOf]);
  useLayoutEffect(() => goToStart(), [about]);
  useEffect(() => list.setEnd(onNearEnd, reach), [list, onNearEnd, reach]);
  useImperativeHandle(handle, () => ({ scrollToStart: list.scrollToStart, jumpToStart: () => list.goTo(0), showRow: list.showRow, place: list.place }), [list]);

  const start = startOf(rows, items, keyOf);
  const drawn = items.slice(start, start + rows.end - rows.first).map((item, place) => (
    <Row key={keyOf(item)} id={keyOf(item)} item={item} index={start + place} renderItem={renderItem} observe={list.observe} />
  ));
  const hasRows = drawn.length > 0;
  useEffect(() => {
    // Firefox stops at whatever scrolls, even if its rows take the focus.
    if (scroller.current?.querySelector('[data-row] :is(a, button, input, [tabindex="0"])')) scroller.current.tabIndex = -1;
    else scroller.current?.removeAttribute('tabindex');
  }, [hasRows]);
  const before = <div aria-hidden style={spaceOf(rows.before)} />;
  const after = <div aria-hidden style={spaceOf(rows.after)} />;
  // A block finds the place of a new row in half the time that a column takes.
  const all = <div data-rows="">{upwards ? <>{after}{[...drawn].reverse()}{before}</> : <>{before}{drawn}{after}</>}</div>;
  const content = (
    <div ref={scroller} style={{ ...scrolling, ...(upwards && fromItsEnd), ...(fits && { flex: '0 1 auto' }), ...(!scrollEnabled && still) }}>
      {upwards ? (
        <div style={{ ...column, flex: '1 0 auto', justifyContent: 'flex-end' }}>{footer}{all}{header}</div>
      ) : (
        <div style={{ ...column, flex: '1 0 auto' }}>{header}{all}{footer}</div>
      )}
    </div>
  );
  return refreshControl ? cloneElement(refreshControl, {}, content) : content;
}
