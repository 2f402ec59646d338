import { randomBytes } from 'node:crypto';

export const newId = () => randomBytes(12).toString('hex');

/** The same draws in every run, so that the association is the same each time. */
export class Chance {
  constructor(private state: number) {}

  /** From 0 up to 1. */
  next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  happens(probability: number) {
    return this.next() < probability;
  }

  /** A whole number, both ends included. */
  between(lowest: number, highest: number) {
    return lowest + Math.floor(this.next() * (highest - lowest + 1));
  }

  pick<List extends readonly [unknown, ...unknown[]]>(list: List): List[number] {
    return list[this.between(0, list.length - 1)];
  }

  /** Some of the list in a row, from anywhere on. */
  some<Item>(list: readonly Item[], count: number): Item[] {
    const start = this.between(0, list.length - 1);
    const row = list.slice(start, start + count);
    return [...row, ...list.slice(0, Math.min(count - row.length, start))];
  }
}
