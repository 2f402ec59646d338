import { useEffect, useEffectEvent } from 'react';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { ZorvelRecord } from '@/api/zorvel';
import { isUploading, mediaActions, selectMediaState } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { useMedia } from '@/state/media/useMedia';
import { showResponse } from '@/state/response';
import { useAppDispatch, type AppThunk } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { saveZorvel } from './saveZorvel';

/** As the galleries take them. */
export const photosOf = ({ photo }: ZorvelRecord): AttachmentRecord[] =>
  (photo ?? []).flatMap((each) => {
    const file = typeof each === 'string' ? { url: each } : { ...each, url: each?.url ?? each?.thumb };
    return file.url ? file : [];
  });

const addressesOf = (photos: AttachmentRecord[]) => photos.flatMap(({ url }) => url ?? []);

/** Waits for what is still going up. Ends with whether there was something to save. */
const savePhotos = (unit: ZorvelRecord, owner: string): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(uploadsEnded(owner)).catch(() => {}); // the member has been told
  const photo = addressesOf(selectMediaState(getState(), owner).images);
  return dispatch(saveZorvel(unit, 'photo', (stored) => (addressesOf(photosOf(stored)).join() === photo.join() ? undefined : { photo })));
};

/** The photos of a unit while they are changed: a new or removed one is saved at once, their order with the end. */
export function useZorvelPhotos(unit: ZorvelRecord, isEditing: boolean) {
  const owner = `zorvel/${unit._id}`;
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const media = useMedia(owner);

  const save = async () => {
    try {
      if (await dispatch(savePhotos(unit, owner))) showToast({ type: 'success', text: messages.changesSaved });
    } catch (error) {
      dispatch(showResponse(error));
    }
  };
  const begin = () => {
    if (!isUploading(media)) dispatch(mediaActions.setEditingAttachments({ owner, images: photosOf(unit) }));
  };

  const shown = isEditing && !isUploading(media) ? addressesOf(media.images).sort().join() : undefined;
  const saveChange = useEffectEvent(() => {
    if (shown !== addressesOf(photosOf(unit)).sort().join()) void save();
  });
  useEffect(() => {
    if (shown !== undefined) saveChange();
  }, [shown]);

  const saveOrder = useEffectEvent(() => void save());
  useEffect(() => (isEditing ? () => saveOrder() : undefined), [isEditing]);

  return { owner, begin };
}
