import { nanoid, type Middleware } from '@reduxjs/toolkit';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import * as api from '@/api/uploads';
import type { PickedFile } from '@/platform/PickedFile';
import { showResponse } from '@/state/response';
import type { AppThunk, RootState } from '@/state/store';
import { mediaActions, selectMediaState, type MediaKind } from './media';

/** What ends the uploads under way, by the key of their entry. */
const running = new Map<string, AbortController>();

/** An upload ends with its entry, whatever removes that. */
export const endUploads: Middleware<object, RootState> = ({ getState }) => (next) => (action) => {
  const result = next(action);
  if (running.size > 0) {
    const kept = new Set(Object.values(getState().media).flatMap((media) => Object.values(media ?? {}).flat()).map(({ key }) => key));
    for (const [key, upload] of running) if (!kept.has(key)) upload.abort();
  }
  return result;
};

interface Upload {
  owner: string;
  /** A promise where it has to be prepared first. */
  file: PickedFile | Promise<PickedFile>;
  /** Shown from the start. */
  renderUrl?: string;
  receiverId?: string;
  isPrivate?: boolean;
  /** Once it is stored, the files go that were in the list before it. */
  replaces?: boolean;
}

type Send = (options: { targetId?: string; isPrivate?: boolean; signal: AbortSignal }, show: (renderUrl: string) => void) => Promise<AttachmentRecord>;

/** The entry is there at once, so that the files keep the order in which they were picked. */
const upload =
  (type: MediaKind, { owner, renderUrl, receiverId: targetId, isPrivate, replaces }: Omit<Upload, 'file'>, send: Send): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const keys = () => selectMediaState(getState(), owner)[type].map(({ key }) => key);
    const remove = (wanted?: string) => dispatch(mediaActions.deleteAttachment({ owner, type, id: keys().indexOf(wanted) }));
    const key = nanoid();
    const ending = new AbortController();
    const { signal } = ending;
    const tell = (file: AttachmentRecord) => {
      if (!signal.aborted) dispatch(mediaActions.setUploadingProgress({ owner, type, file: { ...file, key } }));
    };

    const earlier = replaces ? keys() : [];
    tell({ renderUrl, progress: 0 });
    running.set(key, ending);
    try {
      const stored = await send({ targetId, isPrivate, signal }, (preview) => tell({ renderUrl: preview }));
      if (signal.aborted) return;
      tell({ ...stored, progress: null });
      earlier.forEach((each) => remove(each));
    } catch (error) {
      if (signal.aborted) return;
      remove(key);
      dispatch(showResponse(error));
    } finally {
      running.delete(key);
    }
  };

export const uploadImage = ({ file, ...rest }: Upload) => upload('images', rest, async (options) => api.uploadImage(await file, options));
export const uploadVideo = ({ file, ...rest }: Upload) => upload('videos', rest, async (options) => api.uploadVideo(await file, options));
/** `thumb` is a picture of its first page, if there is one. */
export const uploadDocument = ({ file, thumb, ...rest }: Upload & { thumb?: Promise<PickedFile | undefined> }) =>
  upload('documents', rest, async (options, show) => {
    const preview = await thumb;
    if (preview) show(preview.uri);
    return api.uploadDocument(await file, { ...options, thumb: preview });
  });
