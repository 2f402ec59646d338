import { reasonOf } from '@/state/reasonOf';

/** What the state remembers of the open record, beside the record itself. */
export interface Opening {
  /** The id that was asked for last. Other answers are dropped. */
  id: string | null;
  loading: boolean;
  failed: boolean;
  /** The reason that the server gave. */
  reason?: string;
}

export const nothingOpen: Opening = { id: null, loading: false, failed: false };

/**
 * The record whose page is open, such as a member or a post, in the fields that are named here:
 *
 * export const shownKreis = openRecordOf({ record: 'currentKreise', opening: 'currentKreiseOpening' });
 *
 * .addCase(getKreis.pending, (state, { meta }) => shownKreis.ask(state, meta.arg.id, meta.arg.known))
 * .addCase(getKreis.fulfilled, (state, { meta, payload }) => shownKreis.take(state, meta.arg.id, payload))
 * .addCase(getKreis.rejected, (state, { meta, error }) => shownKreis.fail(state, meta.arg.id, error))
 *
 * Its page loads it when it opens and after a failure, and reads it by the id, since another page may be open by then:
 *
 * const { record, loading, failed, reason } = shownKreis.read(useAppSelector(({ kreise }) => kreise), id);
 */
export function openRecordOf<Name extends string, Rest extends string>(fields: { record: Name; opening: Rest }) {
  type Open<Item> = Record<Name, Item | null> & Record<Rest, Opening>;

  const isOpen = (state: Record<Rest, Opening>, id: string) => state[fields.opening].id === id;
  const put = <Item>(state: Record<Name, Item | null>, record: Item | null) => {
    state[fields.record] = record;
  };
  const settle = (state: Record<Rest, Opening>, opening: Opening) => {
    state[fields.opening] = opening;
  };
  const fail = (state: Record<Rest, Opening>, id: string, error: unknown) => {
    if (isOpen(state, id)) settle(state, { id, loading: false, failed: true, reason: reasonOf(error) });
  };

  return {
    read: <Item>(state: Open<Item>, id: string) =>
      isOpen(state, id) ? { ...state[fields.opening], record: state[fields.record] } : { ...nothingOpen, loading: true, record: null },

    /** `known` is the record as a list has it, shown until the answer is there. */
    ask<Item>(state: Open<Item>, id: string, known?: NoInfer<Item>) {
      if (!isOpen(state, id)) put(state, known ?? null);
      settle(state, { id, loading: true, failed: false });
    },

    /** An answer without a record means that the record is gone. */
    take<Item>(state: Open<Item>, id: string, record: NoInfer<Item> | null | undefined) {
      if (!record) return fail(state, id, undefined);
      if (!isOpen(state, id)) return;
      put(state, record);
      settle(state, { id, loading: false, failed: false });
    },

    fail,

    change<Item extends object>(state: Open<Item>, id: string, changes: Partial<NoInfer<Item>>) {
      const record = state[fields.record];
      if (record && isOpen(state, id)) Object.assign(record, changes);
    },

    close<Item>(state: Open<Item>) {
      put<Item>(state, null);
      settle(state, nothingOpen);
    },
  };
}
