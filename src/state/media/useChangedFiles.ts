import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { over, same } from '@/state/records/over';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { holdsSame, mediaActions, trimMedia, type Media } from './media';
import { useMedia } from './useMedia';

/** The files that each owner has begun with, and those that stood in the editor at each save since: it may have arrived without an answer. */
const before = new Map<string, Partial<Media>[]>();

/** The files of a record that is being edited. What isn't changed follows the record. Changes outlive the screen until they are cleared. */
export function useChangedFiles(owner: string, stored: Partial<Media>, isEditing = true) {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const isLoaded = useAppSelector((state) => Boolean(state.media[owner]));
  const hasChanged = isLoaded && !holdsSame(media, stored);
  const clear = () => void dispatch(mediaActions.deleteAllAttachments(owner));

  const changed = (latest: Partial<Media>, typed: Media) => over(latest, typed, ...(before.get(owner) ?? [{}]));
  const follow = useEffectEvent(() => {
    if (isLoaded && same(stored, before.get(owner)?.[0])) return;
    dispatch(mediaActions.setEditingAttachments({ owner, ...(isLoaded ? changed(stored, media) : stored) }));
    before.set(owner, [stored]);
  });
  const version = JSON.stringify(stored);
  useLayoutEffect(() => {
    if (isEditing || isLoaded) follow();
  }, [isEditing, isLoaded, version]);
  const end = useEffectEvent(() => {
    if (hasChanged) return;
    // What was picked before and arrives from now on is added to the record's files, and replaces none.
    before.delete(owner);
    if (isLoaded) clear();
  });
  useEffect(() => {
    if (!isEditing) end();
  }, [isEditing, hasChanged]);
  useEffect(() => () => end(), []);

  /** The latest files of the record with what was changed here, unless that was given up by signing out. */
  const read = (latest: Partial<Media>) => {
    const typed = store.getState().media[owner];
    if (!typed) return trimMedia(latest);
    const files = trimMedia(changed(latest, typed));
    before.set(owner, [...(before.get(owner) ?? [{}]), trimMedia(typed)]);
    return files;
  };

  return { media, hasChanged, clear, read };
}
