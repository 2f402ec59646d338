import { useEffect, useEffectEvent } from 'react';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { ZorvelRecord } from '@/api/zorvel';
import { isUploading } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { same } from '@/state/records/over';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { photosOf } from '@/ui/files/photosOf';
import { saveZorvel } from './saveZorvel';

const addressesOf = (photos: AttachmentRecord[]) => photos.flatMap(({ url }) => url ?? []);

/** The photos of a unit while they are changed: a new or removed one is saved at once, their order with the end. */
export function useZorvelPhotos(unit: ZorvelRecord, isEditing: boolean) {
  const owner = `zorvel/${unit._id}`;
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const images = photosOf(unit);
  const { media, hasChanged, read } = useChangedFiles(owner, { images }, isEditing);

  const change = (latest: ZorvelRecord) => {
    const [before, photo] = [photosOf(latest), read({ images: photosOf(latest) }).images].map(addressesOf);
    return same(photo, before) ? undefined : { photo };
  };
  const save = async () => {
    try {
      await uploadsEnded(owner).catch(() => {}); // the upload itself has told why it failed
      if (await dispatch(saveZorvel(unit._id, 'photo', change))) showToast({ type: 'success', text: messages.changesSaved });
    } catch (error) {
      dispatch(showResponse(error));
    }
  };

  const shown = isEditing && !isUploading(media) ? addressesOf(media.images).sort().join() : undefined;
  const saveChange = useEffectEvent(() => {
    if (hasChanged && shown !== addressesOf(images).sort().join()) void save();
  });
  useEffect(() => {
    if (shown !== undefined) saveChange();
  }, [shown, hasChanged]);

  const saveRest = useEffectEvent(() => {
    if (hasChanged) void save();
  });
  useEffect(() => (isEditing ? () => saveRest() : undefined), [isEditing]);

  return isEditing ? owner : undefined;
}
