import { current, isDraft } from '@reduxjs/toolkit';
import { reasonOf } from '@/state/reasonOf';

/** What a paged list of the state remembers beside its items. */
export interface Paging {
  /** The request whose answer counts. Every other one belongs to an older search, filter or circle and is dropped. */
  awaited: string | null;
  ended: boolean;
  failed: boolean;
  /** How many entries the last page had, at least one. */
  size: number;
  /** Why, where the back end or the connection has said so. */
  reason?: string;
  /** What was asked last, such as a search text, and what the items answer. */
  asked?: string;
  about?: string;
}

export const startOfPaging: Paging = { awaited: null, ended: false, failed: false, size: 1 };

export interface Page<Item> {
  /** An answer without any has come to the end. */
  items?: readonly Item[];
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
  /** Number of the last page that is there as the server holds it, 0 before the first. A removed entry takes its part of a page away. */
  page: Count;
  loading: Busy;
  /** A `Paging`. */
  paging: Rest;
  idOf: (item: Item) => string;
}

/**
 * The rules of every paged list that the store keeps, for a state whose fields are named as given: entries without doubles, a
 * page number that moves on success only, an end, a failed page that can be asked for again. Only the answer to the last
 * question counts, and none that was asked for before a clearing, an addition or a removal.
 *
 * export const contactPages = pagesOf({
 *   items: 'contacts', total: 'contactsCount', page: 'contactsPage', loading: 'contactsIsLoading', paging: 'contactsPaging',
 *   idOf: ({ _id }: UserProfile) => _id,
 * });
 * const initialState: ContactsState = contactPages.start;
 *
 * .addCase(getContacts.pending, (state, { meta: { requestId, arg } }) => contactPages.ask(state, requestId, arg.page, arg.searchkey))
 * .addCase(getContacts.fulfilled, (state, { meta, payload: { data, total, page } }) =>
 *   contactPages.take(state, meta.requestId, { items: data, total, page, replace: page === 1 }))
 * .addCase(getContacts.rejected, (state, { meta, error }) => contactPages.fail(state, meta.requestId, error))
 * .addCase(updateContact.fulfilled, (state, { payload }) => contactPages.change(state, payload._id, payload))
 * .addCase(addContact.fulfilled, (state, { payload }) => contactPages.add(state, payload))
 * .addCase(deleteContact.fulfilled, (state, { payload }) => contactPages.remove(state, payload))
 * .addCase(clearContacts, (state) => contactPages.clear(state))
 *
 * Its screen reads `contactPages.read(state)` and asks for `contactPages.nextPage(state)`.
 */
export function pagesOf<Item, Items extends string, Total extends string, Count extends string, Busy extends string, Rest extends string>(
  fields: Fields<Item, Items, Total, Count, Busy, Rest>,
) {
  type Waiting = Record<Busy, boolean> & Record<Rest, Paging>;
  type Counted = Record<Count, number> & Record<Rest, Paging>;
  type Listed = Record<Items, Item[]> & Waiting;
  type Whole = Listed & Counted & Record<Total, number | null>;

  const awaits = (state: Record<Rest, Paging>, request: string) => state[fields.paging].awaited === request;

  // Fields whose names are given keep no types.
  const start = {
    [fields.items]: [], [fields.total]: null, [fields.page]: 0, [fields.loading]: false, [fields.paging]: startOfPaging,
  } as object as Whole;

  const settle = (state: Waiting, changes: Partial<Paging>) => {
    const flags: Record<Busy, boolean> = state;
    const rest: Record<Rest, Paging> = state;
    rest[fields.paging] = { ...rest[fields.paging], awaited: null, ...changes };
    flags[fields.loading] = rest[fields.paging].awaited !== null;
  };

  const count = (state: Record<Total, number | null>, more: number) => {
    const known: number | null = state[fields.total];
    if (known !== null) state[fields.total] = known + more;
  };

  return {
    /** Before anything was asked for. */
    start,
    clear: (state: Whole) => void Object.assign(state, start),

    /** What the list on the screen wants to know. */
    read: (state: Listed) => ({
      items: state[fields.items],
      loading: state[fields.loading],
      failed: state[fields.paging].failed,
      reason: state[fields.paging].reason,
      hasMore: !state[fields.paging].ended,
      about: state[fields.paging].about,
    }),
    nextPage: (state: Counted) => Math.floor(state[fields.page]) + 1,

    /** Whoever asks for the first page starts anew: should it fail, it is the next one again. `asked` tells one search from another. */
    ask(state: Waiting & Counted, request: string, page?: number, asked?: string) {
      const counts: Record<Count, number> = state;
      const isAnew = page === 1;
      if (isAnew) counts[fields.page] = 0;
      settle(state, { awaited: request, failed: false, reason: undefined, asked, ...(isAnew && { ended: false }) });
    },

    /** An entry that is loaded already keeps its place and its content. */
    take(state: Whole, request: string, { items: answered, page, total = null, replace = false, uncounted = 0 }: Page<Item>) {
      if (!awaits(state, request)) return;
      const items: readonly Item[] = Array.isArray(answered) ? answered : [];
      const lists: Record<Items, Item[]> = state;
      const totals: Record<Total, number | null> = state;
      const counts: Record<Count, number> = state;
      const { asked: about }: Paging = state[fields.paging];
      const entries = withoutDoubles(replace ? items : [...entriesOf(lists[fields.items]), ...items], fields.idOf);
      lists[fields.items] = entries;
      totals[fields.total] = total;
      counts[fields.page] = page;
      settle(state, { ended: items.length === 0 || (total !== null && entries.length - uncounted >= total), size: items.length || 1, about });
    },

    /** What is there stays, unless it answers another search. */
    fail(state: Whole, request: string, error?: unknown) {
      if (!awaits(state, request)) return;
      const lists: Record<Items, Item[]> = state;
      const totals: Record<Total, number | null> = state;
      const { asked, about }: Paging = state[fields.paging];
      if (asked !== about) {
        lists[fields.items] = [];
        totals[fields.total] = null;
      }
      settle(state, { failed: true, reason: reasonOf(error) });
    },

    change(state: Listed, id: string, changes: Partial<Item>) {
      const entry = state[fields.items][entriesOf(state[fields.items]).findIndex((item) => fields.idOf(item) === id)];
      if (entry) Object.assign(entry, changes);
    },

    /** A new entry, before all others. Whether a page on its way counts it already is unknown: its answer is dropped. */
    add(state: Whole, item: Item) {
      const lists: Record<Items, Item[]> = state;
      lists[fields.items] = withoutDoubles([item, ...entriesOf(lists[fields.items])], fields.idOf);
      count(state, 1);
      settle(state, {});
    },

    /**
     * The server's later entries move up: the pages are asked for from as far back as the next one may have moved, and no further.
     * Whether a page on its way still counts the entry is unknown: its answer is dropped too.
     */
    remove(state: Whole, id: string) {
      const lists: Record<Items, Item[]> = state;
      const counts: Record<Count, number> = state;
      lists[fields.items] = entriesOf(lists[fields.items]).filter((item) => fields.idOf(item) !== id);
      const { size }: Paging = state[fields.paging];
      counts[fields.page] = Math.max(state[fields.page] - 1 / size, 0);
      count(state, -1);
      settle(state, {});
    },
  };
}
