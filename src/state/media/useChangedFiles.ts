import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { holdsSame, mediaActions, type Media } from './media';
import { useMedia } from './useMedia';

/** The files of a record that is being edited. They begin as stored. Changes outlive the screen until they are cleared. */
export function useChangedFiles(owner: string, stored: Partial<Media>, isEditing = true) {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const isLoaded = useAppSelector((state) => Boolean(state.media[owner]));
  const hasChanged = isLoaded && !holdsSame(media, stored);
  const clear = () => void dispatch(mediaActions.deleteAllAttachments(owner));

  const load = useEffectEvent(() => void dispatch(mediaActions.setEditingAttachments({ owner, ...stored })));
  useLayoutEffect(() => {
    if (isEditing && !isLoaded) load();
  }, [isEditing, isLoaded]);
  const end = useEffectEvent(() => {
    if (!hasChanged) clear();
  });
  useEffect(() => (isEditing ? () => end() : undefined), [isEditing]);

  return { media, hasChanged, clear };
}
