import { nanoid } from '@reduxjs/toolkit';
import { isUnanswered } from '@/api/noAnswer';
import { captureException, isFault } from '@/platform/device/crash';
import { mediaActions, selectMediaState, trimMedia, type Media } from '@/state/media/media';
import { same } from '@/state/records/over';
import { showResponse } from '@/state/response';
import type { AppThunk, RootState } from '@/state/store';
import { clearDraft, isEmpty, selectDraft, write, type Draft } from './writing';

// Everything that a member sends is a draft until the association has said yes: it tells whether it is on its way, since when,
// and whether it may have arrived.

/** The awaited answers, by owner: the state can't hold promises. */
const answers = new Map<string, Promise<unknown>>();

export const answerTo = (state: RootState, owner: string) => (selectDraft(state, owner).isSending ? answers.get(owner) : undefined);

/**
 * Sends `what`, or the draft that `owner` has already. While it is on its way, a second call waits for the same answer. If none came, the
 * next call begins with `find`, which returns what the server has made of the earlier try, if that has arrived.
 */
export const sendOnce =
  <Made>(owner: string, what: unknown, send: () => Promise<Made>, find: () => Promise<Made | undefined> = async () => undefined): AppThunk<Promise<Made>> =>
  async (dispatch, getState) => {
    if (what !== undefined && !same(selectDraft(getState(), owner).along, what)) dispatch(write({ owner, along: what }));
    const running = answerTo(getState(), owner);
    if (running) return running as Promise<Made>;

    const { sentAt } = selectDraft(getState(), owner);
    const answer = (async () => (sentAt ? await find() : undefined) ?? send())();
    const sent = { owner, sentAt: sentAt ?? Date.now() };
    answers.set(owner, answer);
    dispatch(write({ ...sent, isSending: true }));
    const isLast = () => answerTo(getState(), owner) === answer;
    try {
      const made = await answer;
      if (isLast()) dispatch(clearDraft(owner));
      return made;
    } catch (failure) {
      // A refusal says nothing about an earlier try, which may have arrived.
      const mayHaveArrived = sentAt !== undefined || isUnanswered(failure);
      if (isLast()) dispatch(write(mayHaveArrived ? { ...sent, opened: undefined } : { owner }));
      throw failure;
    }
  };

/** A sent text waits here for its answer, so that its bar is free for the next one. */
const sentFrom = (owner: string) => `sent/${owner}/`;
const sentTexts = ({ writing }: RootState, owner: string) =>
  Object.entries(writing).flatMap(([place, draft]) => (place.startsWith(sentFrom(owner)) ? { place, ...draft } : []));

/** Whether a text from this bar is on its way. */
export const isSending = (state: RootState, owner: string) => sentTexts(state, owner).some((sent) => sent.isSending);

/** A text that wasn't accepted, while the next one is being written. */
const waitingFrom = (state: RootState, owner: string) => sentTexts(state, owner).find((sent) => !sent.isSending);
export const waitingText = (state: RootState, owner: string) => waitingFrom(state, owner)?.text;

/** With its files. */
export const putDraft =
  (owner: string, draft: Draft, media: Partial<Media>): AppThunk =>
  (dispatch) => {
    dispatch(write({ owner, ...draft }));
    dispatch(mediaActions.setEditingAttachments({ owner, ...media }));
  };

const move =
  (from: string, to: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(putDraft(to, selectDraft(getState(), from), selectMediaState(getState(), from)));
    dispatch(clearDraft(from));
  };

/** What wasn't accepted stands in its bar again, as soon as that is empty: two texts never become one. */
export const refillBar =
  (owner: string): AppThunk =>
  (dispatch, getState) => {
    const waiting = waitingFrom(getState(), owner);
    if (waiting && isEmpty(selectDraft(getState(), owner), selectMediaState(getState(), owner))) dispatch(move(waiting.place, owner));
  };

/** For a text that was refused after it had left its bar for good. */
export const returnToBar =
  (owner: string, draft: Draft, media: Partial<Media>): AppThunk =>
  (dispatch) => {
    dispatch(putDraft(sentFrom(owner) + nanoid(), draft, media));
    dispatch(refillBar(owner));
  };

export type SentDraft<Along> = Draft<Along> & Media;

/** The content of a bar as it is sent. Undefined if the bar is empty, as after the first tap of a double tap. */
function written<Along>(state: RootState, owner: string): SentDraft<Along> | undefined {
  const draft = selectDraft(state, owner) as Draft<Along>;
  const media = selectMediaState(state, owner);
  return isEmpty(draft, media) ? undefined : { ...draft, ...trimMedia(media) };
}

/** Empties a bar whose text is kept elsewhere from now on, as chat messages are. */
export const emptyBar =
  (owner: string): AppThunk<SentDraft<unknown> | undefined> =>
  (dispatch, getState) => {
    const draft = written(getState(), owner);
    dispatch(clearDraft(owner));
    return draft;
  };

/**
 * Sends what stands in a bar, and tells whether it was accepted. `sentAt` is there if an earlier try got no answer: then `send` looks
 * first whether that has arrived.
 */
export const sendDraft =
  <Along>(owner: string, send: (draft: SentDraft<Along>) => Promise<unknown>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const draft = written<Along>(getState(), owner);
    if (!draft) return false;
    const place = sentFrom(owner) + nanoid();
    dispatch(move(owner, place));
    try {
      await dispatch(sendOnce(place, undefined, () => send(draft)));
      return true;
    } catch (error) {
      if (isFault(error)) captureException(error);
      dispatch(showResponse(error));
      return false;
    } finally {
      dispatch(refillBar(owner));
    }
  };
