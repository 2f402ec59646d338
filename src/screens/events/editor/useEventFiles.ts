import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { EventRecord } from '@/api/EventRecord';
import { isUploading, mediaActions, selectMediaState, trimMedia, type Media } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { store, useAppDispatch } from '@/state/store';

const addresses = (files: readonly AttachmentRecord[] = []) => files.flatMap(({ url }) => url ?? []).join();

/** The title image and the document of an event while it's edited; its other pictures and its films stay as they are. */
export function useEventFiles(about: string, event?: EventRecord) {
  const dispatch = useAppDispatch();
  const { images = [], videos = [], documents = [] } = event ?? {};
  const [title, ...furtherImages] = images;
  const owners = { title: `${about}/title`, documents: about };
  const [pictures, files] = [useMedia(owners.title), useMedia(owners.documents)];
  const hasChanged = addresses(pictures.images) !== addresses(title && [title]) || addresses(files.documents) !== addresses(documents);

  const clear = () => {
    for (const owner of Object.values(owners)) dispatch(mediaActions.deleteAllAttachments(owner));
  };
  const begin = useEffectEvent(() => {
    if (store.getState().media[owners.documents]) return; // they have outlived the screen
    dispatch(mediaActions.setEditingAttachments({ owner: owners.title, images: title && [title] }));
    dispatch(mediaActions.setEditingAttachments({ owner: owners.documents, documents }));
  });
  useLayoutEffect(() => begin(), []);
  const leave = useEffectEvent(() => {
    if (!hasChanged && !isUploading(pictures) && !isUploading(files)) clear();
  });
  useEffect(() => () => leave(), []);

  /** As they are by now, which may be later than the last drawing. */
  const read = (): Media => {
    const [picture, document] = [owners.title, owners.documents].map((owner) => trimMedia(selectMediaState(store.getState(), owner)));
    return { images: [...(picture?.images ?? []), ...furtherImages], videos, documents: document?.documents ?? [] };
  };
  return { owners, hasChanged, isUploading: isUploading(pictures) || isUploading(files), read, clear };
}
