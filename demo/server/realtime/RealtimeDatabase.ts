import { readAt, writeAt, type Change, type Tree } from './tree';

type Listener = (changes: Change[]) => void;

export class RealtimeDatabase {
  private readonly listeners = new Set<Listener>();

  constructor(private root: Tree = null) {}

  read(keys: string[]) {
    return readAt(this.root, keys);
  }

  /** All changes or none, at one moment, and one event for all of them. */
  write(changes: Change[]) {
    const now = Date.now();
    this.root = changes.reduce((root, change) => writeAt(root, change, now), this.root);
    for (const listener of this.listeners) listener(changes);
  }

  /** Returns how to stop listening. */
  listen(listener: Listener) {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
