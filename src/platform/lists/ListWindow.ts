import { startTransition } from 'react';
import { flushSync } from 'react-dom';
import { shallowEqual } from 'react-redux';
import { wantsLessMotion } from '@/platform/frame/lessMotion';
import { isCovered, screenShown } from '@/platform/frame/ScreenLayer';
import { RowHeights, usualHeight, type RowRange } from './RowHeights';
import { showRow } from './showRow';

export interface DrawnRows extends RowRange {
  /** Of the first one: rows that come or go before it move all of them along. */
  key?: string;
  /** Heights of the empty spaces that stand for the rows before and after. */
  before: number;
  after: number;
}

/** What a list draws before it knows its own height: no more than fits into the window, and nothing if it begins elsewhere. */
export function firstRows<Item>(items: readonly Item[], keyOf: (item: Item) => string, startAt: number): DrawnRows {
  const [first] = items;
  const end = startAt ? 0 : Math.min(items.length, Math.ceil(window.innerHeight / usualHeight));
  return { first: 0, end, key: first === undefined ? undefined : keyOf(first), before: 0, after: (items.length - end) * usualHeight };
}

const browserKeepsPlace = CSS.supports('overflow-anchor', 'auto');

/**
 * Decides which rows of a page's list are drawn while it scrolls, grows and is measured. All distances count from where
 * the list begins: its top, or its bottom if it is read upwards.
 */
export class ListWindow {
  private readonly heights = new RowHeights();
  private readonly sizes = new ResizeObserver((entries) => this.measure(entries));
  private keys: readonly string[] = [];
  private scroller!: HTMLElement;
  private rows!: HTMLElement;
  private view = 0;
  /** False while React hides the list, as it does until a script has loaded. */
  private isThere = true;
  private isDrawing = false;
  private top = 0;
  private width = 0;
  private goesBack = false;
  /** Scrolled to its start, the list stays there when rows are added before the first. */
  private atStart = true;
  private frame = 0;
  private onNearEnd: (() => void) | undefined;
  private report: ReturnType<typeof setTimeout> | undefined;
  private reach = 1;
  private firstSeen: { row: HTMLElement; distance: number } | undefined;
  /** The place to go to as soon as its row is drawn. */
  private wanted: number | undefined;

  constructor(
    private readonly draw: (rows: DrawnRows) => void,
    private readonly upwards: boolean,
    private drawn: DrawnRows,
  ) {}

  /** Comes first: the others need the page. */
  readonly attach = (scroller: HTMLElement) => {
    const content = scroller.firstElementChild as HTMLElement;
    const follow = () => {
      if (!this.isShown) return; // the tap that has covered the list may have moved it too
      this.atStart = this.scrolled < 2; // heights are no whole numbers
      this.update();
    };
    this.scroller = scroller;
    this.rows = content.querySelector(':scope > [data-rows]') as HTMLElement;
    this.view = scroller.clientHeight;
    this.sizes.observe(scroller);
    this.sizes.observe(content);
    scroller.addEventListener('scroll', follow, { passive: true });
    const updateSoon = () => this.updateSoon();
    document.addEventListener(screenShown, updateSoon);
    return () => {
      document.removeEventListener(screenShown, updateSoon);
      scroller.removeEventListener('scroll', follow);
      this.sizes.disconnect();
      cancelAnimationFrame(this.frame);
      clearTimeout(this.report);
    };
  };

  readonly observe = (row: HTMLDivElement) => {
    this.sizes.observe(row);
    return () => this.sizes.unobserve(row);
  };

  setKeys(keys: readonly string[]) {
    this.heights.setKeys(keys);
    this.keys = keys;
    const first = this.heights.rowOf(this.drawn.key) ?? this.drawn.first;
    this.drawn = { ...this.drawn, first, end: first + this.drawn.end - this.drawn.first };
    this.update(true);
    this.updateSoon();
  }

  setEnd(onNearEnd: (() => void) | undefined, reach: number) {
    this.onNearEnd = onNearEnd;
    this.reach = reach;
    this.updateSoon();
  }

  private updateSoon() {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => this.update());
  }

  /** Another screen may cover the list: then nothing of it can be measured. */
  private get isShown() {
    return this.isThere && !isCovered(this.scroller);
  }

  private get scrolled() {
    return this.upwards ? -this.scroller.scrollTop : this.scroller.scrollTop;
  }

  private set scrolled(distance: number) {
    this.scroller.scrollTop = this.upwards ? -distance : distance;
  }

  private distanceOf(element: HTMLElement) {
    const { offsetTop, offsetHeight } = element;
    return this.upwards ? this.scroller.clientHeight - offsetTop - offsetHeight : offsetTop;
  }

  /** How far the first row stands from where the list begins. */
  private get margin() {
    return this.distanceOf(this.rows);
  }

  private measure(entries: ResizeObserverEntry[]) {
    if (isCovered(this.scroller)) return;
    const { clientWidth, clientHeight } = this.scroller;
    this.isThere = clientWidth > 0;
    if (!this.isThere) return;
    this.view = clientHeight;
    const isTurned = this.width > 0 && clientWidth !== this.width;
    const place = this.top > 0 ? this.heights.placeAt(this.top) : 0; // by the heights from before
    this.width = clientWidth;
    const news = entries.filter(({ target, borderBoxSize }) => {
      const key = target.getAttribute('data-row');
      return key === null || this.heights.measure(key, borderBoxSize[0]?.blockSize ?? 0);
    });
    if (isTurned && place > 0) return this.goTo(place); // all rows have another height now
    this.keepPlace();
    if (news.length > 0) this.updateSoon();
  }

  private update(whileDrawing = false) {
    const { heights, drawn } = this;
    if (!this.isShown) return;
    const onPage = this.scrolled - this.margin;
    // Rows that came before the drawn ones, or were estimated anew, have no room on the page yet.
    const missing = onPage > 0 && !this.atStart ? heights.top(drawn.first) - drawn.before : 0;
    const top = this.wanted ? heights.topOf(this.wanted) : onPage + missing;
    const bottom = top + this.view;
    const whole = heights.top(heights.count);
    if (top !== this.top) this.goesBack = top < this.top;
    this.top = top;

    // A longer list changes nothing in view: its further rows are drawn when there is time.
    const { first, end } = heights.next(drawn, top, bottom, this.goesBack, !whileDrawing);
    this.markPlace();
    const rows = { first, end, key: this.keys[first], before: heights.top(first), after: whole - heights.top(end) };
    if (whileDrawing) {
      if (!this.wanted && shallowEqual(rows, drawn)) return;
      this.isDrawing = true;
      return this.draw(rows);
    }

    const isDone = first === drawn.first && end === drawn.end;
    // While somebody scrolls on, there are always rows left to draw: the end is reported all the same.
    if ((isDone || heights.areKnown) && whole - bottom <= this.view * this.reach) this.reportEnd();
    const hasGap = heights.top(drawn.first) > Math.max(top, 0) || heights.top(drawn.end) < Math.min(bottom, whole);
    if (isDone || (this.isDrawing && !hasGap)) return;
    this.isDrawing = true;
    if (hasGap) flushSync(() => this.draw(rows));
    else startTransition(() => this.draw(rows)); // little by little, between the frames
  }

  /** The rows are on the page. */
  readonly drew = (rows: DrawnRows) => {
    this.drawn = rows;
    this.isDrawing = false;
    if (this.wanted && rows.end > 0) {
      this.scrolled = this.margin + this.heights.topOf(this.wanted);
      this.wanted = undefined;
      this.atStart = false;
    }
    this.updateSoon();
  };

  /** What is asked for then can wait until the frame is on the screen. */
  private reportEnd() {
    if (!this.onNearEnd) return;
    clearTimeout(this.report); // drawn anew meanwhile, the list would report the same end twice
    this.report = setTimeout(this.onNearEnd);
    this.onNearEnd = undefined;
  }

  /** For browsers without scroll anchoring: remembers where the first row in view stands, and `keepPlace` puts it back there. */
  private markPlace() {
    if (browserKeepsPlace) return;
    const { scrolled } = this;
    const rows = Array.from(this.rows.querySelectorAll<HTMLElement>('[data-row]'));
    if (this.upwards) rows.reverse();
    const row = scrolled > 0 ? rows.find((each) => this.distanceOf(each) + each.offsetHeight > scrolled) : undefined;
    this.firstSeen = row && { row, distance: this.distanceOf(row) };
  }

  private keepPlace() {
    if (this.atStart && this.scrolled !== 0) this.scrolled = 0;
    if (!this.firstSeen?.row.isConnected) return;
    const moved = this.distanceOf(this.firstSeen.row) - this.firstSeen.distance;
    if (moved !== 0) this.scrolled += moved;
    this.firstSeen.distance += moved;
  }

  /** Counted in rows: 7.5 is the middle of the eighth. */
  readonly place = () => Math.max(0, this.heights.placeAt(this.scrolled - this.margin));

  readonly goTo = (place: number) => {
    this.firstSeen = undefined;
    this.wanted = place;
    this.atStart = place === 0;
    if (this.atStart) this.scrolled = 0;
    this.update(true);
  };

  readonly scrollToStart = () => this.scrollTo(0);

  readonly showRow = (index: number) => showRow(() => this.margin + this.heights.top(index), this.scrollTo);

  /** From far away it starts near by: nobody can read what rushes past. */
  private readonly scrollTo = (top: number) => {
    this.scrolled = Math.min(this.scrolled, top + this.scroller.clientHeight * 2);
    this.scroller.scrollTo({ top, behavior: wantsLessMotion() ? 'instant' : 'smooth' });
  };
}
