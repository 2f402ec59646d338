import { current, isDraft } from '@reduxjs/toolkit';
import { reasonOf } from '@/state/reasonOf';

/** What the state remembers of a list, beside its items. */
export interface Paging {
  /** The request whose answer counts. Answers to all others are dropped. */
  awaited: string | null;
  ended: boolean;
  failed: boolean;
  /** The number of entries on the last page, at least 1. */
  size: number;
  /** The reason that the server gave. */
  reason?: string;
  /** `asked` is the last question, such as a search text; `about` is the question that the items answer. */
  asked?: string;
  about?: string;
}

export const startOfPaging: Paging = { awaited: null, ended: false, failed: false, size: 1 };

export interface Page<Item> {
  /** An empty page is the end of the list. */
  items?: readonly Item[];
  page: number;
  total?: number | null;
  replace?: boolean;
  /** The number of entries that `total` doesn't count, such as the pinned posts. */
  uncounted?: number;
}

/** The plain entries. A reducer's draft would wrap each of thousands that is looked at. */
export const entriesOf = <Item>(list: readonly Item[]) => (isDraft(list) ? (current<unknown>(list) as readonly Item[]) : list);

/** Keeps each entry once, where it stands first. */
export function withoutDoubles<Item>(items: readonly Item[], idOf: (item: Item) => string) {
  const entries = new Map<string, Item>();
  for (const item of items) if (!entries.has(idOf(item))) entries.set(idOf(item), item);
  return [...entries.values()];
}

interface Fields<Item, Items extends string, Total extends string, Count extends string, Busy extends string, Rest extends string> {
  items: Items;
  /** How many entries the server has, null while unknown. */
  total: Total;
  /** The number of the last loaded page, 0 before the first. A removal takes a part of a page away. */
  page: Count;
  loading: Busy;
  paging: Rest;
  idOf: (item: Item) => string;
}

/**
 * A paged list of the store, in the fields that are named here. It holds each entry once, knows its end, and can load a failed page
 * again. Only the last answer counts, and none to a request from before a clearing, an addition or a removal.
 *
 * export const contactPages = pagesOf({
 *   items: 'contacts', total: 'contactsCount', page: 'contactsPage', loading: 'contactsIsLoading', paging: 'contactsPaging',
 *   idOf: ({ _id }: UserProfile) => _id,
 * });
 * createSlice({ initialState: contactPages.start, … })
 *
 * .addCase(getContacts.pending, (state, { meta: { requestId, arg } }) => contactPages.ask(state, requestId, arg.page, arg.searchkey))
 * .addCase(getContacts.fulfilled, (state, { meta: { requestId, arg: { page } }, payload: { data, total } }) =>
 *   contactPages.take(state, requestId, { items: data, total, page, replace: page === 1 }))
 * .addCase(getContacts.rejected, (state, { meta, error }) => contactPages.fail(state, meta.requestId, error))
 * .addCase(updateContact.fulfilled, (state, { payload }) => contactPages.change(state, payload._id, payload))
 * .addCase(addContact.fulfilled, (state, { payload }) => contactPages.add(state, payload))
 * .addCase(deleteContact.fulfilled, (state, { payload }) => contactPages.remove(state, payload))
 * .addCase(clearContacts, (state) => contactPages.clear(state))
 *
 * Its screen draws `contactPages.read(state)` and loads the page `contactPages.nextPage(state)`.
 */
export function pagesOf<Item, Items extends string, Total extends string, Count extends string, Busy extends string, Rest extends string>(
  fields: Fields<Item, Items, Total, Count, Busy, Rest>,
) {
  type Waiting = Record<Busy, boolean> & Record<Rest, Paging>;
  type Counted = Record<Count, number> & Record<Rest, Paging>;
  type Listed = Record<Items, Item[]> & Waiting;
  type Whole = Listed & Counted & Record<Total, number | null>;

  const awaits = (state: Record<Rest, Paging>, request: string) => state[fields.paging].awaited === request;

  // TypeScript knows no types for computed names: so they are filled in by `Object.assign`, too.
  const start = {
    [fields.items]: [], [fields.total]: null, [fields.page]: 0, [fields.loading]: false, [fields.paging]: startOfPaging,
  } as object as Whole;

  const settle = (state: Waiting, changes: Partial<Paging>) => {
    const before: Paging = state[fields.paging];
    const paging = { ...before, awaited: null, ...changes };
    Object.assign(state, { [fields.paging]: paging, [fields.loading]: paging.awaited !== null });
  };

  const count = (state: Record<Total, number | null>, more: number) => {
    const known: number | null = state[fields.total];
    if (known !== null) state[fields.total] = known + more;
  };

  return {
    start,
    clear: (state: Whole) => void Object.assign(state, start),

    /** For the `PagedList` on the screen. */
    read: (state: Listed) => ({
      items: state[fields.items],
      loading: state[fields.loading],
      failed: state[fields.paging].failed,
      reason: state[fields.paging].reason,
      hasMore: !state[fields.paging].ended,
      about: state[fields.paging].about,
    }),
    nextPage: (state: Counted) => Math.floor(state[fields.page]) + 1,

    /** The first page begins the list anew. `asked` is the question, such as a search text. */
    ask(state: Waiting & Counted, request: string, page?: number, asked?: string) {
      const isAnew = page === 1;
      if (isAnew) Object.assign(state, { [fields.page]: 0 });
      settle(state, { awaited: request, failed: false, reason: undefined, asked, ...(isAnew && { ended: false }) });
    },

    /** An entry that a further page brings again keeps its place and its content. */
    take(state: Whole, request: string, { items: answered, page, total = null, replace = false, uncounted = 0 }: Page<Item>) {
      if (!awaits(state, request)) return;
      const items: readonly Item[] = Array.isArray(answered) ? answered : [];
      const { asked: about }: Paging = state[fields.paging];
      const entries = withoutDoubles(replace ? items : [...entriesOf<Item>(state[fields.items]), ...items], fields.idOf);
      Object.assign(state, { [fields.items]: entries, [fields.total]: total, [fields.page]: page });
      settle(state, { ended: items.length === 0 || (total !== null && entries.length - uncounted >= total), size: items.length || 1, about });
    },

    /** The items stay, unless they answer another question. */
    fail(state: Whole, request: string, error?: unknown) {
      if (!awaits(state, request)) return;
      const { asked, about }: Paging = state[fields.paging];
      if (asked !== about) Object.assign(state, { [fields.items]: [], [fields.total]: null });
      settle(state, { failed: true, reason: reasonOf(error) });
    },

    change(state: Listed, id: string, changes: Partial<Item>) {
      const entry = state[fields.items][entriesOf(state[fields.items]).findIndex((item) => fields.idOf(item) === id)];
      if (entry) Object.assign(entry, changes);
    },

    /** Puts a new entry first. A page on its way may count it or not, so its answer is dropped. */
    add(state: Whole, item: Item) {
      Object.assign(state, { [fields.items]: withoutDoubles([item, ...entriesOf<Item>(state[fields.items])], fields.idOf) });
      count(state, 1);
      settle(state, {});
    },

    /**
     * Removes an entry. The server's later entries move up, so the next page is the earliest one that may hold a new entry. A page on its
     * way may count the removed entry or not, so its answer is dropped.
     */
    remove(state: Whole, id: string) {
      const { size }: Paging = state[fields.paging];
      const items = entriesOf<Item>(state[fields.items]).filter((item) => fields.idOf(item) !== id);
      Object.assign(state, { [fields.items]: items, [fields.page]: Math.max(state[fields.page] - 1 / size, 0) });
      count(state, -1);
      settle(state, {});
    },
  };
}
