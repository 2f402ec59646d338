import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { over, same } from '@/state/records/over';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { holdsSame, mediaActions, trimMedia, type Media } from './media';
import { useMedia } from './useMedia';

/** The files that each owner has begun with. */
const opened = new Map<string, Partial<Media>>();
/** What each owner's last save has made of the files, and what stood in the editor then. */
const sent = new Map<string, { files: Media; from: Media }>();

/** The files of a record that is being edited. What isn't changed follows the record. Changes outlive the screen until they are cleared. */
export function useChangedFiles(owner: string, stored: Partial<Media>, isEditing = true) {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const isLoaded = useAppSelector((state) => Boolean(state.media[owner]));
  const hasChanged = isLoaded && !holdsSame(media, stored);
  const clear = () => void dispatch(mediaActions.deleteAllAttachments(owner));

  /** Once the record holds the own save, only what was changed since counts. */
  const openedFor = (latest: Partial<Media>) => {
    const own = sent.get(owner);
    return own && holdsSame(own.files, latest) ? own.from : opened.get(owner);
  };
  const follow = useEffectEvent(() => {
    if (isLoaded && same(stored, opened.get(owner))) return;
    dispatch(mediaActions.setEditingAttachments({ owner, ...(isLoaded ? over(stored, media, openedFor(stored)) : stored) }));
    opened.set(owner, stored);
    sent.delete(owner);
  });
  const version = JSON.stringify(stored);
  useLayoutEffect(() => {
    if (isEditing || isLoaded) follow();
  }, [isEditing, isLoaded, version]);
  const end = useEffectEvent(() => {
    if (hasChanged) return;
    // What was picked before and arrives from now on is added to the record's files, and replaces none.
    opened.delete(owner);
    sent.delete(owner);
    if (isLoaded) clear();
  });
  useEffect(() => {
    if (!isEditing) end();
  }, [isEditing, hasChanged]);
  useEffect(() => () => end(), []);

  /** The latest files of the record with what was changed here, unless that was given up by signing out. */
  const read = (latest: Partial<Media>) => {
    const changed = store.getState().media[owner];
    const files = trimMedia(changed ? over(latest, changed, openedFor(latest)) : latest);
    if (changed) sent.set(owner, { files, from: trimMedia(changed) });
    return files;
  };

  return { media, hasChanged, clear, read };
}
