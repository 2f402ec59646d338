import { createSlice, type Middleware, type PayloadAction } from '@reduxjs/toolkit';
import type { PostRecord } from '@/api/PostRecord';
import { selectMediaState, type Media } from '@/state/media/media';
import { same } from '@/state/records/over';
import { draftsGivenUp, sessionEnded } from '@/state/session/session';
import type { RootState } from '@/state/store';
import { forgetKeptDrafts, keepDraft } from './keptDrafts';

/** What a member is writing or sending: there until it was accepted or given up, also at the next launch and after an expired session. */
export interface Draft<Along = unknown> {
  text: string;
  /** What goes with the text: a poll, or the comment that is answered. */
  along?: Along;
  /** What it changes, as that was when the change was begun. Unknown once an earlier try may have arrived. */
  opened?: Partial<PostRecord>;
  /** The app has ended before all its files were stored, and they are gone. */
  lacksFiles?: boolean;
  /** When it was first sent, unless it was refused: without an answer it may have arrived. Whoever changes it sends another one. */
  sentAt?: number;
  /** Its answer is still awaited. */
  isSending?: boolean;
}

/** By the same owner keys as the files that are attached: `post/news`, `comments/${postId}`, `chat/${partnerId}`. */
export type WritingState = Record<string, Draft>;

/**
 * The owner of what is typed into a form. Its files have other owners, since they aren't kept beyond the app. Who changes the shape of forms
 * gives them another name here: what an earlier version has kept would break the new one.
 */
export const formOwner = (about: string) => `form/${about}`;

const initialState: WritingState = {};
const nothing: Draft = { text: '' };

const slice = createSlice({
  name: 'writing',
  initialState,
  reducers: {
    /** What is changed meanwhile is no longer what was sent. */
    write: (state, { payload: { owner, ...change } }: PayloadAction<{ owner: string } & Partial<Draft>>) => {
      state[owner] = { ...(state[owner] ?? nothing), sentAt: undefined, isSending: undefined, ...change };
    },
    /** With its files, and the forms that belong to it, such as that of a poll. */
    clearDraft: (state, { payload: owner }: PayloadAction<string>) => {
      for (const each of Object.keys(state)) if (each === owner || each.startsWith(formOwner(`${owner}/`))) delete state[each];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(draftsGivenUp, () => ({}))
      .addCase(sessionEnded, (state) => {
        for (const draft of Object.values(state)) delete draft.isSending;
      }),
});

export const writing = slice.reducer;
export const { write, clearDraft } = slice.actions;
export const selectDraft = ({ writing }: RootState, owner: string) => writing[owner] ?? nothing;

export const isEmpty = ({ text, along }: Draft, media: Media) => !text && same(along ?? {}, {}) && Object.values(media).flat().length === 0;

/** Whatever changes a draft or its files changes them on the device. */
export const keepDrafts: Middleware<object, RootState> = ({ getState }) => (next) => (action) => {
  const before = getState();
  const result = next(action);
  const state = getState();
  if (draftsGivenUp.match(action)) forgetKeptDrafts();
  else
    for (const owner of Object.keys({ ...before.writing, ...state.writing }))
      if (state.writing[owner] !== before.writing[owner] || state.media[owner] !== before.media[owner]) keepDraft(owner, state.writing[owner], selectMediaState(state, owner));
  return result;
};
