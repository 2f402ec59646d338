import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { showResponse } from './response';
import type { AppThunk } from './store';

/** The options that the member has chosen, by poll, until the server has answered. */
type VotesState = Partial<Record<string, readonly string[]>>;

const initialState: VotesState = {};

const slice = createSlice({
  name: 'votes',
  initialState,
  reducers: {
    wish: (state, { payload: { id, options } }: PayloadAction<{ id: string; options: readonly string[] }>) => ({ ...state, [id]: options }),
    forget: (state, { payload: id }: PayloadAction<string>) => ({ ...state, [id]: undefined }),
  },
});

export const votes = slice.reducer;
const { wish, forget } = slice.actions;

export interface Ballot<Answer = unknown> {
  id: string;
  /** The chosen options by the server's last answer. */
  own: readonly string[];
  multi: boolean;
  add: (optionId: string) => Promise<Answer>;
  remove: (optionId: string) => Promise<Answer>;
  /** Called with the last answer, even if a later request fails. */
  take?: (answer: Answer) => void;
  /** Loads the poll again after a refusal: it may have been answered on another device. */
  renew?: () => unknown;
}

/** Waits until the member has stopped tapping. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 300));

const without = (options: readonly string[], others: readonly string[]) => options.filter((option) => !others.includes(option));

/** Sends requests one by one until the server has what the member wants, which may change meanwhile. */
const bringAbout =
  <Answer>({ id, own, add, remove, take, renew }: Ballot<Answer>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const wished = () => getState().votes[id];
    let chosen = own;
    let settled: readonly string[] | undefined;
    let answer: Answer | undefined;
    try {
      for (let wanted = wished(); wanted; wanted = wished()) {
        const [surplus] = without(chosen, wanted);
        const [missing] = without(wanted, chosen);
        if (wanted !== settled) {
          settled = wanted;
          await settle();
        } else if (surplus) {
          answer = await remove(surplus);
          chosen = without(chosen, [surplus]);
        } else if (missing) {
          answer = await add(missing);
          chosen = [...chosen, missing];
        } else break;
      }
    } catch (error) {
      dispatch(showResponse(error));
      void renew?.();
    }
    if (!wished()) return; // the session has ended
    if (answer) take?.(answer);
    dispatch(forget(id));
  };

/** Chooses an option or takes it back. Resolves when the option can be tapped again, so that a double tap counts once. */
export const vote =
  <Answer>(ballot: Ballot<Answer>, optionId: string): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const wished = getState().votes[ballot.id];
    const shown = wished ?? ballot.own;
    const others = ballot.multi ? without(shown, [optionId]) : [];
    dispatch(wish({ id: ballot.id, options: shown.includes(optionId) ? others : [...others, optionId] }));
    if (!wished) void dispatch(bringAbout(ballot));
    return settle();
  };
