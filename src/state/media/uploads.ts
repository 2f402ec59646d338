import { nanoid, type Middleware } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { isUnanswered, leftBehind } from '@/api/noAnswer';
import * as api from '@/api/uploads';
import type { PickedFile } from '@/platform/files/PickedFile';
import { storage } from '@/platform/storage/storage';
import { showResponse } from '@/state/response';
import type { AppThunk, RootState } from '@/state/store';
import { mediaActions, selectMediaState, type MediaKind } from './media';

interface Running {
  owner: string;
  ending: AbortController;
  /** Resolves to the failure, if there is one. */
  outcome: Promise<unknown>;
}

/** By the key of the file's entry. */
const running = new Map<string, Running>();

/** Calls off an upload when its entry is removed. */
export const endUploads: Middleware<object, RootState> = ({ getState }) => (next) => (action) => {
  const result = next(action);
  if (running.size > 0) {
    const kept = new Set(Object.values(getState().media).flatMap((media) => Object.values(media).flat()).map(({ key }) => key));
    for (const [key, { ending }] of running) if (!kept.has(key)) ending.abort();
  }
  return result;
};

let free = 3;
const waiting: (() => void)[] = [];

/** Phones and browsers hold few connections to a host, and the rest of the app needs some, too. */
async function withFewOthers<Answer>(send: () => Promise<Answer>) {
  if (free > 0) free -= 1;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  try {
    return await send();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else free += 1;
  }
}

const untilBack = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', () => {
      subscription.remove();
      resolve();
    });
  });

/** An iPhone cuts off the upload of an app that isn't open. The upload begins anew when the member comes back. */
async function sendWhole<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  let wasAway = false;
  const subscription = AppState.addEventListener('change', (state) => (wasAway ||= state === 'background'));
  try {
    return await send();
  } catch (error) {
    if (!wasAway || !isUnanswered(error)) throw error;
  } finally {
    subscription.remove();
  }
  await untilBack();
  return sendWhole(send);
}

interface Upload {
  owner: string;
  /** A promise, if the file has to be prepared first. */
  file: PickedFile | Promise<PickedFile>;
  /** A picture of a document's first page. */
  thumb?: Promise<PickedFile | undefined>;
  /** A preview, shown at once. */
  renderUrl?: string;
  receiverId?: string;
  isPrivate?: boolean;
  /** The file replaces the first one once it is stored, and calls off earlier replacements. */
  replaces?: boolean;
}

/** Adds the entry at once, so that the files keep the order in which they were picked. */
const uploadWith =
  (send: typeof api.uploadDocument, type: MediaKind) =>
  ({ owner, file, thumb, renderUrl, receiverId: targetId, isPrivate, replaces }: Upload): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const files = () => selectMediaState(getState(), owner)[type];
    const remove = (wanted?: string) => dispatch(mediaActions.deleteAttachment({ owner, type, id: files().findIndex((file) => file.key === wanted) }));
    const key = nanoid();
    const ending = new AbortController();
    const { signal } = ending;
    const tell = (news: AttachmentRecord) => {
      if (!signal.aborted) dispatch(mediaActions.setUploadingProgress({ owner, type, file: { ...news, key } }));
    };

    const earlier = replaces ? files().filter(({ url }, place) => place === 0 || !url) : [];
    tell({ renderUrl, progress: 0 });
    const upload = async () => {
      try {
        const [ready, cover] = await Promise.all([file, thumb]);
        if (cover) tell({ renderUrl: cover.uri });
        const stored = await withFewOthers(() => sendWhole(() => send(ready, { targetId, isPrivate, signal, thumb: cover })));
        if (signal.aborted) return;
        tell({ ...stored, progress: null });
        if (replaces) dispatch(mediaActions.setAttachments({ owner, type, order: [{ key }] }));
        earlier.forEach((each) => remove(each.key));
      } catch (error) {
        await new Promise((resolve) => setTimeout(resolve, 0)); // a page that is being closed ends its requests, too: it is gone by then, and shows no failure
        if (signal.aborted) return;
        remove(key);
        dispatch(showResponse(error));
        return error;
      } finally {
        running.delete(key);
      }
    };
    const outcome = upload();
    running.set(key, { owner, ending, outcome });
    await outcome;
  };

export const uploadImage = uploadWith(api.uploadImage, 'images');
export const uploadVideo = uploadWith(api.uploadVideo, 'videos');
export const uploadDocument = uploadWith(api.uploadDocument, 'documents');

/**
 * An iPhone may fetch what was picked from the cloud for minutes after its picker has closed. `pick` tells when it opens: from then on an
 * entry stands for the files, and texts and saves wait for them. Whoever removes it, or signs out, doesn't get them.
 */
export const uploadPicked =
  (owner: string, pick: (onOpen: () => void) => Promise<PickedFile[]>, upload: (files: PickedFile[]) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const awaited = { key: nanoid(), progress: null };
    const ending = new AbortController();
    const outcome = new Promise<void>((resolve) => ending.signal.addEventListener('abort', () => resolve()));
    const onOpen = () => {
      dispatch(mediaActions.setUploadingProgress({ owner, type: 'images', file: awaited }));
      running.set(awaited.key, { owner, ending, outcome });
    };
    try {
      const files = await pick(onOpen);
      if (!ending.signal.aborted) upload(files);
    } finally {
      dispatch(mediaActions.deleteSent({ owner, sent: [awaited] })); // `endUploads` then lets the saves go on
      running.delete(awaited.key);
    }
  };

/** For a save with files: waits for the uploads, and fails with the first one that does. A removed file may still be in the queue. */
export async function uploadsEnded(owner: string): Promise<void> {
  const uploads = [...running.values()].filter((upload) => upload.owner === owner && !upload.ending.signal.aborted);
  if (uploads.length === 0) return;
  const sender = storage.getString('userID');
  const failure = (await Promise.all(uploads.map(({ outcome }) => outcome))).find(Boolean);
  if (failure) throw failure;
  if (sender !== storage.getString('userID')) throw leftBehind(); // the files went with the session, and what was to be saved with them
  return uploadsEnded(owner); // more may have been picked meanwhile
}
