import { startTransition } from 'react';
import { flushSync } from 'react-dom';
import { RowHeights, type RowRange } from './RowHeights';

export interface DrawnRows extends RowRange {
  /** Heights of the empty spaces that stand for the rows above and below. */
  before: number;
  after: number;
}

export const nothingDrawn: DrawnRows = { first: 0, end: 0, before: 0, after: 0 };

const browserKeepsPlace = CSS.supports('overflow-anchor', 'auto');

/** Decides which rows of a page's list are drawn while it scrolls, grows and is measured. */
export class ListWindow {
  private readonly heights = new RowHeights();
  private readonly sizes = new ResizeObserver((entries) => this.measure(entries));
  private scroller: HTMLElement | undefined;
  private drawn = nothingDrawn;
  private isDrawing = false;
  private top = 0;
  private upwards = false;
  private frame = 0;
  private onNearEnd: (() => void) | undefined;
  private reach = 1;
  private firstSeen: { row: HTMLElement; top: number } | undefined;

  constructor(private readonly draw: (rows: DrawnRows) => void) {}

  readonly attach = (scroller: HTMLElement) => {
    const follow = () => this.update();
    this.scroller = scroller;
    this.sizes.observe(scroller);
    scroller.addEventListener('scroll', follow, { passive: true });
    return () => {
      scroller.removeEventListener('scroll', follow);
      this.sizes.disconnect();
      cancelAnimationFrame(this.frame);
      this.scroller = undefined;
    };
  };

  readonly observe = (row: HTMLElement | null) => {
    if (!row) return;
    this.sizes.observe(row);
    return () => this.sizes.unobserve(row);
  };

  setKeys(keys: readonly string[]) {
    this.heights.setKeys(keys);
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

  private measure(entries: ResizeObserverEntry[]) {
    if (!this.scroller?.clientHeight) return; // another screen covers the list
    const news = entries.filter(({ target, borderBoxSize }) => {
      const key = target.getAttribute('data-row');
      return key === null || this.heights.measure(key, borderBoxSize[0]?.blockSize ?? 0);
    });
    this.keepPlace();
    if (news.length > 0) this.updateSoon();
  }

  private update(whileDrawing = false) {
    const { scroller, heights, drawn } = this;
    if (!scroller?.clientHeight) return;
    const top = scroller.scrollTop - (scroller.querySelector<HTMLElement>('[data-rows]')?.offsetTop ?? 0);
    const bottom = top + scroller.clientHeight;
    const whole = heights.top(heights.count);
    if (top !== this.top) this.upwards = top < this.top;
    this.top = top;

    // A longer list changes nothing in view: its further rows are drawn when there is time.
    const { first, end } = heights.next(drawn, top, bottom, this.upwards, whileDrawing ? 0 : 1);
    this.markPlace();
    if (first === drawn.first && end === drawn.end && !whileDrawing) {
      if (whole - bottom <= scroller.clientHeight * this.reach) this.reportEnd();
      return;
    }

    const rows = { first, end, before: heights.top(first), after: whole - heights.top(end) };
    const hasGap = heights.top(drawn.first) > Math.max(top, 0) || heights.top(drawn.end) < Math.min(bottom, whole);
    if (this.isDrawing && !hasGap && !whileDrawing) return;
    this.isDrawing = true;
    if (whileDrawing) this.draw(rows);
    else if (hasGap) flushSync(() => this.draw(rows));
    else startTransition(() => this.draw(rows)); // little by little, between the frames
  }

  /** The rows are on the page. */
  readonly drew = (rows: DrawnRows) => {
    this.drawn = rows;
    this.isDrawing = false;
    this.updateSoon();
  };

  private reportEnd() {
    const report = this.onNearEnd;
    this.onNearEnd = undefined;
    report?.();
  }

  /** Where the browser lets the rows in view jump when one above them changes its height, the list moves along itself. */
  private markPlace() {
    const { scroller } = this;
    if (browserKeepsPlace || !scroller) return;
    const rows = Array.from(scroller.querySelectorAll<HTMLElement>('[data-row]'));
    const row = scroller.scrollTop > 0 ? rows.find((each) => each.offsetTop + each.offsetHeight > scroller.scrollTop) : undefined;
    this.firstSeen = row && { row, top: row.offsetTop };
  }

  keepPlace() {
    if (!this.firstSeen?.row.isConnected || !this.scroller?.clientHeight) return;
    const moved = this.firstSeen.row.offsetTop - this.firstSeen.top;
    if (moved !== 0) this.scroller.scrollTop += moved;
    this.firstSeen.top += moved;
  }

  readonly goToTop = () => {
    if (this.scroller) this.scroller.scrollTop = 0;
  };

  /** From far below it starts near the top: nobody can read what rushes by. */
  readonly scrollToTop = () => {
    if (!this.scroller) return;
    this.scroller.scrollTop = Math.min(this.scroller.scrollTop, this.scroller.clientHeight * 2);
    this.scroller.scrollTo({ top: 0, behavior: 'smooth' });
  };
}
