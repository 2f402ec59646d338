import { useEffect, useEffectEvent, useRef } from 'react';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { ZorvelRecord } from '@/api/zorvel';
import { isUploading, mediaActions, selectMediaState } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { useMedia } from '@/state/media/useMedia';
import { over } from '@/state/records/over';
import { showResponse } from '@/state/response';
import { useAppDispatch, type AppThunk } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { photosOf } from '@/ui/files/photosOf';
import { saveZorvel } from './saveZorvel';

const addressesOf = (photos: AttachmentRecord[]) => photos.flatMap(({ url }) => url ?? []);

interface Editor {
  /** The addresses of the photos that are saved. */
  saved?: string[];
}

/** Waits for running uploads. Ends with whether there was something to save. */
const savePhotos = (unit: ZorvelRecord, owner: string, editor: Editor): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await uploadsEnded(owner).catch(() => {}); // the upload itself has told why it failed
  if (!getState().media[owner]) return false; // given up by signing out, which removes no photo of the unit
  const photos = addressesOf(selectMediaState(getState(), owner).images);
  if (photos.join() === editor.saved?.join()) return false;
  let isCompared = false; // a later save may take the place of this one
  const changes = (stored: ZorvelRecord) => {
    isCompared = true;
    const before = addressesOf(photosOf(stored));
    const photo = over(before, photos, editor.saved) as string[];
    return photo.join() === before.join() ? undefined : { photo };
  };
  const isSaved = await dispatch(saveZorvel(unit, 'photo', changes));
  if (isCompared) editor.saved = photos;
  return isSaved;
};

/** The photos of a unit while they are changed: a new or removed one is saved at once, their order with the end. */
export function useZorvelPhotos(unit: ZorvelRecord, isEditing: boolean) {
  const owner = `zorvel/${unit._id}`;
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const editor = useRef<Editor>({});

  const save = async () => {
    try {
      if (await dispatch(savePhotos(unit, owner, editor.current))) showToast({ type: 'success', text: messages.changesSaved });
    } catch (error) {
      dispatch(showResponse(error));
    }
  };
  const begin = () => {
    const { saved } = editor.current;
    const isToBeSaved = saved && addressesOf(media.images).join() !== saved.join();
    if (isUploading(media) || isToBeSaved) return;
    const images = photosOf(unit);
    editor.current = { saved: addressesOf(images) };
    dispatch(mediaActions.setEditingAttachments({ owner, images }));
  };

  const shown = isEditing && !isUploading(media) ? addressesOf(media.images).sort().join() : undefined;
  const saveChange = useEffectEvent(() => {
    if (shown !== [...(editor.current.saved ?? [])].sort().join()) void save();
  });
  useEffect(() => {
    if (shown !== undefined) saveChange();
  }, [shown]);

  const saveOrder = useEffectEvent(() => void save());
  useEffect(() => (isEditing ? () => saveOrder() : undefined), [isEditing]);

  return { owner: isEditing ? owner : undefined, begin };
}
