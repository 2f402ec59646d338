import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { holdsSame, mediaActions, type Media } from './media';
import { useMedia } from './useMedia';

/** The files of a record that is being edited. They follow the record until they are changed. Changes outlive the screen until they are cleared. */
export function useChangedFiles(owner: string, stored: Partial<Media>, isEditing = true) {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const isLoaded = useAppSelector((state) => Boolean(state.media[owner]));
  const hasChanged = isLoaded && !holdsSame(media, stored);
  const clear = () => void dispatch(mediaActions.deleteAllAttachments(owner));

  const followed = useRef(stored);
  const follow = useEffectEvent(() => {
    if (!isLoaded || holdsSame(media, followed.current)) dispatch(mediaActions.setEditingAttachments({ owner, ...stored }));
    followed.current = stored;
  });
  const version = JSON.stringify(stored);
  useLayoutEffect(() => {
    if (isEditing) follow();
  }, [isEditing, isLoaded, version]);
  const end = useEffectEvent(() => {
    if (!hasChanged) clear();
  });
  useEffect(() => (isEditing ? () => end() : undefined), [isEditing]);

  return { media, hasChanged, clear };
}
