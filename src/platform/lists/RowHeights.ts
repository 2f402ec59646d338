/** The rows from `first` to before `end`. */
export interface RowRange {
  first: number;
  end: number;
}

const mostRows = 36;
/** In points: two rows of members, or a post. */
const addedAtOnce = 120;

/** Of a row, as long as none is measured. */
export const usualHeight = 100;

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/** Where the rows of a list stand: by their measured heights, and the average of those for the others. */
export class RowHeights {
  private readonly measured = new Map<string, number>();
  private sum = 0;
  private places = new Map<string | undefined, number>();
  private heights: (number | undefined)[] = [];
  private tops: number[] | undefined;

  setKeys(keys: readonly string[]) {
    this.places = new Map(keys.map((key, place) => [key, place]));
    this.heights = keys.map((key) => this.measured.get(key));
    this.tops = undefined;
  }

  /** Tells whether that was news. */
  measure(key: string, height: number) {
    const before = this.measured.get(key);
    if (before === height) return false;
    this.sum += height - (before ?? 0);
    this.measured.set(key, height);
    this.heights[this.places.get(key) ?? this.heights.length] = height;
    this.tops = undefined;
    return true;
  }

  /** Else all of them are a guess. */
  get areKnown() {
    return this.measured.size > 0;
  }

  get count() {
    return this.places.size;
  }

  top(place: number) {
    this.tops ??= this.addUp();
    return this.tops[between(0, place, this.count)] ?? 0;
  }

  private addUp() {
    const average = this.sum / this.measured.size || usualHeight;
    const tops = [0];
    let top = 0;
    for (const height of this.heights) tops.push((top += height ?? average));
    return tops;
  }

  /** Where a place in the list stands: 7.5 is the middle of the eighth row. */
  topOf(place: number) {
    const row = Math.floor(place);
    return this.top(row) + (place - row) * (this.top(row + 1) - this.top(row));
  }

  /** The place that stands at this distance from the first row. */
  placeAt(distance: number) {
    const row = this.rowAt(distance);
    const height = this.top(row + 1) - this.top(row);
    return height > 0 ? row + between(0, (distance - this.top(row)) / height, 1) : row;
  }

  /** The number of the row, if it is still there. */
  rowOf(key: string | undefined) {
    return this.places.get(key);
  }

  private rowAt(distance: number) {
    let low = 0;
    let high = this.count - 1;
    while (low < high) {
      const middle = Math.ceil((low + high) / 2);
      if (this.top(middle) <= distance) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  private rowsBetween(top: number, bottom: number): RowRange {
    return this.count === 0 ? { first: 0, end: 0 } : { first: this.rowAt(top), end: this.rowAt(bottom) + 1 };
  }

  /**
   * The rows to draw next while the list shows what lies between `top` and `bottom`. All in view are drawn at once.
   * Around them a few points of height are added at a time, at least a row, so that no frame waits for many. What is far away by
   * then goes with the next row that comes: it needs no frame of its own.
   */
  next(drawn: RowRange, top: number, bottom: number, upwards: boolean, adds = true): RowRange {
    const seen = this.rowsBetween(top, bottom);
    if (drawn.end <= seen.first || drawn.first >= seen.end) return seen;

    const spare = Math.max(0, Math.floor((mostRows - (seen.end - seen.first)) / 2));
    const reach = (bottom - top) * 1.5;
    const near = this.rowsBetween(top - reach, bottom + reach);
    const first = Math.max(near.first, seen.first - spare);
    const end = Math.min(near.end, seen.end + spare);
    const kept = { first: between(first, drawn.first, seen.first), end: between(seen.end, drawn.end, end) };

    if (!adds || kept.first < drawn.first || kept.end > drawn.end) return kept;
    if (kept.first > first && (upwards || kept.end === end)) {
      return { ...kept, first: between(first, this.rowAt(this.top(kept.first) - addedAtOnce) + 1, kept.first - 1) };
    }
    return kept.end < end ? { ...kept, end: between(kept.end + 1, this.rowAt(this.top(kept.end) + addedAtOnce), end) } : drawn;
  }
}
