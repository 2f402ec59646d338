import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { clearDraft } from '@/state/drafts/writing';
import { take } from '@/state/records/over';
import { draftsGivenUp } from '@/state/session/session';
import type { RootState } from '@/state/store';

export type MediaKind = 'images' | 'videos' | 'documents';
export type Media = Record<MediaKind, AttachmentRecord[]>;

/**
 * The files that members attach, until they are sent. Each composer, form or event has its own, under an `owner`:
 *
 *   const owner = `comments/${postId}`;
 *   const media = useMedia(owner);
 *
 *   <RenderAttachments owner={owner} />
 *   <UploadMedia owner={owner} icon="plus" />
 *   <RoundButton disabled={isUploading(media)} onPress={() => send({ content, ...trimMedia(media) })} … />
 *
 *   dispatch(mediaActions.deleteAllAttachments(owner)); // sent, or given up
 *   dispatch(mediaActions.setEditingAttachments({ owner, ...post })); // what an item has already, or a refused one brings back
 *
 * They outlive the screen. With a draft of the same owner they also outlive the app.
 */
export type MediaState = Record<string, Media>;

const initialState: MediaState = {};
const noMedia: Media = { images: [], videos: [], documents: [] };

export const selectMediaState = ({ media }: RootState, owner: string) => media[owner] ?? noMedia;

/** A file has its `url` when the server has stored it. One whose upload fails is removed. */
export const isUploading = (media: Media) => Object.values(media).flat().some(({ url }) => !url);

/** Stands for files that are still being picked: nothing is uploaded yet. */
export const isAwaited = ({ url, progress }: AttachmentRecord) => !url && progress === null;

const trimmed = (files: AttachmentRecord[] = []) =>
  files.filter(({ url }) => url).map(({ renderUrl: _preview, progress: _progress, duration: _duration, ...file }) => file);

export const trimMedia = ({ images, videos, documents }: Partial<Media>): Media => ({
  images: trimmed(images),
  videos: trimmed(videos),
  documents: trimmed(documents),
});

interface Place {
  owner: string;
  type: MediaKind;
}
type Stored = { [Kind in MediaKind]?: AttachmentRecord[] | null };

const addressesOf = ({ images, videos, documents }: Stored) =>
  JSON.stringify([images, videos, documents].map((files) => files?.flatMap((file) => file?.url ?? []) ?? []));

export const holdsSame = (media: Media, stored: Stored) => !isUploading(media) && addressesOf(media) === addressesOf(stored);

/** Older records may lack a file: no upload will bring it any more. One that is `shown` already keeps its key: it may just be dragged. */
function loaded(files: AttachmentRecord[] | null = [], shown: readonly AttachmentRecord[] = []) {
  const rest = shown.filter(({ url }) => url);
  const keyOf = (file: AttachmentRecord, place: number) => take(rest, ({ url }) => url === file.url)?.key ?? file.key ?? `${place} ${file.url}`;
  return (files ?? []).filter((file) => file?.url || file?.progress !== undefined).map((file, place) => ({ ...file, key: keyOf(file, place) }));
}

const remove = (state: MediaState, { payload: owner }: PayloadAction<string>) => {
  delete state[owner];
};

const slice = createSlice({
  name: 'media',
  initialState,
  reducers: {
    setEditingAttachments: (state, { payload: { owner, images, videos, documents } }: PayloadAction<{ owner: string } & Stored>) => {
      const shown = state[owner];
      state[owner] = { images: loaded(images, shown?.images), videos: loaded(videos, shown?.videos), documents: loaded(documents, shown?.documents) };
    },
    /** Adds an entry for a new key. */
    setUploadingProgress: (state, { payload: { owner, type, file } }: PayloadAction<Place & { file: AttachmentRecord }>) => {
      const media = (state[owner] ??= { images: [], videos: [], documents: [] });
      const entry = media[type].find(({ key }) => key === file.key);
      if (entry) Object.assign(entry, file);
      else media[type].push(file);
    },
    /** Files that were added during the drag come last. */
    setAttachments: (state, { payload: { owner, type, order } }: PayloadAction<Place & { order: readonly AttachmentRecord[] }>) => {
      const keys = order.map(({ key }) => key);
      const placeOf = ({ key }: AttachmentRecord) => (keys.includes(key) ? keys.indexOf(key) : keys.length);
      state[owner]?.[type].sort((one, other) => placeOf(one) - placeOf(other));
    },
    /** `id` is the file's place in its list. */
    deleteAttachment: (state, { payload: { owner, type, id } }: PayloadAction<Place & { id: number }>) => {
      const media = state[owner];
      if (media) media[type] = media[type].filter((_file, index) => index !== id);
    },
    /** Files that were added while these were being sent stay. */
    deleteSent: (state, { payload: { owner, sent } }: PayloadAction<{ owner: string; sent: readonly AttachmentRecord[] }>) => {
      const keys = sent.map(({ key }) => key);
      const media = state[owner];
      if (!media) return;
      for (const type of ['images', 'videos', 'documents'] as const) media[type] = media[type].filter(({ key }) => !keys.includes(key));
    },
    deleteAllAttachments: remove,
  },
  extraReducers: (builder) => builder.addCase(draftsGivenUp, () => ({})).addCase(clearDraft, remove),
});

export const media = slice.reducer;
export const mediaActions = slice.actions;
