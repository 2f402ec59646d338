import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { captureException, isFault } from '@/platform/crash';
import { storage } from '@/platform/storage';
import { mediaActions, selectMediaState, trimMedia, type Media } from './media/media';
import { showResponse } from './response';
import type { AppThunk, RootState } from './store';

/** What a member is writing. */
export interface Draft<Along = unknown> {
  text: string;
  /** What goes with the text: a poll, the comment that is answered, the post that is changed. */
  along?: Along;
}

/** By the same owner keys as the files that are attached: `post/news`, `comments/${postId}`, `chat/${partnerId}`. */
export type WritingState = Partial<Record<string, Draft>>;

const initialState: WritingState = {};
const nothing: Draft = { text: '' };

const slice = createSlice({
  name: 'writing',
  initialState,
  reducers: {
    write: (state, { payload: { owner, ...change } }: PayloadAction<{ owner: string } & Partial<Draft>>) => {
      state[owner] = { ...(state[owner] ?? nothing), ...change };
    },
    clearDraft: (state, { payload: owner }: PayloadAction<string>) => {
      delete state[owner];
    },
  },
});

export const writing = slice.reducer;
export const { write, clearDraft } = slice.actions;
export const selectDraft = ({ writing }: RootState, owner: string) => writing[owner] ?? nothing;

export const isEmpty = ({ text, along }: Draft, media: Media) => !text && !along && Object.values(media).flat().length === 0;

/** A refused draft comes back whole. What has been written since stays, below it. */
export const giveBack =
  (owner: string, draft: Draft, media: Media): AppThunk =>
  (dispatch, getState) => {
    const later = selectDraft(getState(), owner);
    const laterMedia = selectMediaState(getState(), owner);
    dispatch(write({ owner, text: [draft.text, later.text].filter(Boolean).join('\n'), along: later.along ?? draft.along }));
    dispatch(
      mediaActions.setEditingAttachments({
        owner,
        images: [...media.images, ...laterMedia.images],
        videos: [...media.videos, ...laterMedia.videos],
        documents: [...media.documents, ...laterMedia.documents],
      }),
    );
  };

export type SentDraft<Along> = Draft<Along> & Media;

/** Empties the bar at once. A draft that `send` rejects is back in it, with the reason, also at the next visit. */
export const sendDraft =
  <Along>(owner: string, send: (draft: SentDraft<Along>) => Promise<unknown>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const token = storage.getString('token');
    const draft = selectDraft(getState(), owner) as Draft<Along>;
    const media = selectMediaState(getState(), owner);
    if (isEmpty(draft, media)) return false; // the second tap of a double tap
    dispatch(clearDraft(owner));
    dispatch(mediaActions.deleteAllAttachments(owner));
    try {
      await send({ ...draft, ...trimMedia(media) });
      return true;
    } catch (error) {
      if (isFault(error)) captureException(error);
      if (token !== storage.getString('token')) return false; // another member's bar
      dispatch(giveBack(owner, draft, media));
      dispatch(showResponse(error));
      return false;
    }
  };
