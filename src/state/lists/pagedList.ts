import { current, isDraft } from '@reduxjs/toolkit';

/** What a paged list of the state remembers beside its items. */
export interface Paging {
  /** The request whose answer counts. Every other one belongs to an older search, filter or circle and is dropped. */
  awaited: string | null;
  ended: boolean;
  failed: boolean;
}

export const startOfPaging: Paging = { awaited: null, ended: false, failed: false };

export interface Page<Item> {
  items: readonly Item[];
  page: number;
  total?: number | null;
  /** The answer to a new question, such as the first page of a search: it takes the place of what was there. */
  replace?: boolean;
  /** Entries of the list that `total` doesn't count, such as the pinned ones before the ordinary ones. */
  uncounted?: number;
}

/** The entries themselves: a reducer's draft would wrap each one that is looked at, and these are thousands. */
export const entriesOf = <Item>(list: readonly Item[]) => (isDraft(list) ? (current<unknown>(list) as readonly Item[]) : list);

/** Each entry once, where it first stands. */
export function withoutDoubles<Item>(items: readonly Item[], idOf: (item: Item) => string) {
  const entries = new Map<string, Item>();
  for (const item of items) if (!entries.has(idOf(item))) entries.set(idOf(item), item);
  return [...entries.values()];
}

interface Fields<Item, Items extends string, Total extends string, Count extends string, Busy extends string, Rest extends string> {
  /** A list of the entries. */
  items: Items;
  /** How many the server holds, null while unknown. */
  total: Total;
  /** Number of the last page that is there as the server holds it, 0 before the first. */
  page: Count;
  loading: Busy;
  /** A `Paging`. */
  paging: Rest;
  idOf: (item: Item) => string;
}

/**
 * The rules of every paged list, for a record whose fields are named as given: entries without doubles, a page number
 * that moves on success only, an end, a failed page that can be asked for again. A thunk's cases hand in its request id:
 * `posts.ask(state, meta.requestId)` when it starts, then `posts.take` or `posts.fail`. A record that is put back to its
 * initial value drops what is on its way.
 */
export function pagesOf<Item, Items extends string, Total extends string, Count extends string, Busy extends string, Rest extends string>(
  fields: Fields<Item, Items, Total, Count, Busy, Rest>,
) {
  type Waiting = Record<Busy, boolean> & Record<Rest, Paging>;
  type Counted = Record<Count, number> & Record<Rest, Paging>;
  type Listed = Record<Items, Item[]> & Waiting;
  type Whole = Listed & Counted & Record<Total, number | null>;

  const awaits = (state: Record<Rest, Paging>, request: string) => state[fields.paging].awaited === request;

  const settle = (state: Waiting, changes: Partial<Paging>) => {
    const flags: Record<Busy, boolean> = state;
    const rest: Record<Rest, Paging> = state;
    rest[fields.paging] = { ...rest[fields.paging], awaited: null, ...changes };
    flags[fields.loading] = rest[fields.paging].awaited !== null;
  };

  return {
    awaits,
    /** What the list on the screen wants to know. */
    read: (state: Listed) => ({
      items: state[fields.items],
      loading: state[fields.loading],
      failed: state[fields.paging].failed,
      hasMore: !state[fields.paging].ended,
    }),
    nextPage: (state: Counted) => state[fields.page] + 1,

    ask: (state: Waiting, request: string) => settle(state, { awaited: request, failed: false }),

    /** An entry that is loaded already keeps its place and its content. */
    take(state: Whole, request: string, { items, page, total = null, replace = false, uncounted = 0 }: Page<Item>) {
      if (!awaits(state, request)) return;
      const lists: Record<Items, Item[]> = state;
      const totals: Record<Total, number | null> = state;
      const counts: Record<Count, number> = state;
      const entries = withoutDoubles(replace ? items : [...entriesOf(lists[fields.items]), ...items], fields.idOf);
      lists[fields.items] = entries;
      totals[fields.total] = total;
      counts[fields.page] = page;
      settle(state, { ended: items.length === 0 || (total !== null && entries.length - uncounted >= total) });
    },

    fail(state: Waiting, request: string) {
      if (awaits(state, request)) settle(state, { failed: true });
    },

    /**
     * The server's later entries move up, so for each removed one the pages are asked for from one further back.
     * Whether a page on its way still counts the entry is unknown: its answer is dropped too.
     */
    remove(state: Listed & Counted, id: string) {
      const lists: Record<Items, Item[]> = state;
      const counts: Record<Count, number> = state;
      lists[fields.items] = entriesOf(lists[fields.items]).filter((item) => fields.idOf(item) !== id);
      counts[fields.page] = Math.max(state[fields.page] - 1, 0);
      settle(state, {});
    },
  };
}
