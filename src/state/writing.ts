import { createSlice, type Middleware, type PayloadAction } from '@reduxjs/toolkit';
import { captureException, isFault } from '@/platform/device/crash';
import { forgetKeptDrafts, keepDraft } from './keptDrafts';
import { mediaActions, selectMediaState, trimMedia, type Media } from './media/media';
import { showResponse } from './response';
import { draftsGivenUp, writerId } from './session/session';
import type { AppThunk, RootState } from './store';

/** What a member is writing: there until it was sent or given up, also at the next launch and after an expired session. */
export interface Draft<Along = unknown> {
  text: string;
  /** What goes with the text: a poll, the comment that is answered, the post that is changed. */
  along?: Along;
  /** The app has ended before all its files were stored, and they are gone. */
  lacksFiles?: boolean;
  /** When it was first sent, if no yes has come: it may have arrived all the same. Whoever changes it sends another one. */
  sentAt?: number;
}

/** By the same owner keys as the files that are attached: `post/news`, `comments/${postId}`, `chat/${partnerId}`. */
export type WritingState = Partial<Record<string, Draft>>;

/** What stands in a form. Its files have owners of their own, since they aren't kept beyond the app: the record may have newer ones by then. */
export const formOwner = (about: string) => `form/${about}`;

const initialState: WritingState = {};
const nothing: Draft = { text: '' };

const slice = createSlice({
  name: 'writing',
  initialState,
  reducers: {
    write: (state, { payload: { owner, ...change } }: PayloadAction<{ owner: string } & Partial<Draft>>) => {
      state[owner] = { ...(state[owner] ?? nothing), sentAt: undefined, ...change };
    },
    /** With the forms that belong to the text, such as that of a poll. */
    clearDraft: (state, { payload: owner }: PayloadAction<string>) => {
      for (const each of Object.keys(state)) if (each === owner || each.startsWith(formOwner(`${owner}/`))) delete state[each];
    },
  },
  extraReducers: (builder) => builder.addCase(draftsGivenUp, () => ({})),
});

export const writing = slice.reducer;
export const { write, clearDraft } = slice.actions;
export const selectDraft = ({ writing }: RootState, owner: string) => writing[owner] ?? nothing;

interface Whole {
  draft: Draft;
  media: Media;
}

/** What has been written later stands below. */
const join = (one: Whole, later: Whole): Whole => ({
  draft: {
    text: [one.draft.text, later.draft.text].filter(Boolean).join('\n'),
    along: later.draft.along ?? one.draft.along,
    sentAt: later.draft.text ? undefined : one.draft.sentAt,
  },
  media: {
    images: [...one.media.images, ...later.media.images],
    videos: [...one.media.videos, ...later.media.videos],
    documents: [...one.media.documents, ...later.media.documents],
  },
});

/** Sent, but not answered yet. The device still keeps them, above what is written meanwhile: the app may end before the answer comes. */
const onTheirWay = new Set<Whole & { owner: string }>();
const sentFrom = (owner: string) => [...onTheirWay].filter((sent) => sent.owner === owner);

function keep(state: RootState, owner: string) {
  const media = selectMediaState(state, owner);
  const draft = state.writing[owner];
  const [first, ...later]: Whole[] = [...sentFrom(owner), ...(draft ? [{ draft, media }] : [])];
  const whole = first && later.reduce(join, first);
  keepDraft(owner, whole?.draft, whole?.media ?? media);
}

/** For chat messages: `chat/unsent` keeps them from then on. What has been written in the bar since stays. */
export function forgetSent(state: RootState, owner: string) {
  for (const sent of sentFrom(owner)) onTheirWay.delete(sent);
  keep(state, owner);
}

/** Whatever changes a draft or its files changes them on the device. */
export const keepDrafts: Middleware<object, RootState> = ({ getState }) => (next) => (action) => {
  const before = getState();
  const result = next(action);
  const { writing, media } = getState();
  if (draftsGivenUp.match(action)) {
    onTheirWay.clear();
    forgetKeptDrafts();
  } else if (writing !== before.writing || media !== before.media)
    for (const owner of Object.keys({ ...before.writing, ...writing }))
      if (writing[owner] !== before.writing[owner] || media[owner] !== before.media[owner]) keep(getState(), owner);
  return result;
};

export const isEmpty = ({ text, along }: Draft, media: Media) => !text && !along && Object.values(media).flat().length === 0;

/** A refused draft comes back whole. What has been written since stays. */
export const giveBack =
  (owner: string, draft: Draft, media: Media): AppThunk =>
  (dispatch, getState) => {
    const whole = join({ draft, media }, { draft: selectDraft(getState(), owner), media: selectMediaState(getState(), owner) });
    dispatch(write({ owner, ...whole.draft }));
    dispatch(mediaActions.setEditingAttachments({ owner, ...whole.media }));
  };

export type SentDraft<Along> = Draft<Along> & Media;

/** Empties the bar at once, and the device once it is sent. A draft that `send` rejects is back, with the reason, also at the next visit. */
export const sendDraft =
  <Along>(owner: string, send: (draft: SentDraft<Along>) => Promise<unknown>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const writer = writerId();
    const draft = selectDraft(getState(), owner) as Draft<Along>;
    const media = selectMediaState(getState(), owner);
    if (isEmpty(draft, media)) return false; // the second tap of a double tap
    const sent = { owner, draft: { ...draft, sentAt: draft.sentAt ?? Date.now() }, media };
    onTheirWay.add(sent);
    dispatch(clearDraft(owner));
    dispatch(mediaActions.deleteAllAttachments(owner));
    try {
      await send({ ...draft, ...trimMedia(media) });
      onTheirWay.delete(sent);
      if (writer === writerId()) keep(getState(), owner);
      return true;
    } catch (error) {
      onTheirWay.delete(sent);
      if (isFault(error)) captureException(error);
      if (writer !== writerId()) return false; // another member's bar
      dispatch(giveBack(owner, sent.draft, media));
      dispatch(showResponse(error));
      return false;
    }
  };
