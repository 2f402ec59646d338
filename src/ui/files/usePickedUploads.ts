import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/platform/device/crash';
import { chooseDocument, chooseFromGallery, pickedBefore, takePhoto } from '@/platform/files/pickFiles';
import type { PickedFile } from '@/platform/files/PickedFile';
import { newQueue } from '@/platform/newQueue';
import { shrinkPicture } from '@/platform/pictures/shrinkPicture';
import { usePdfCover } from '@/platform/files/usePdfCover';
import { uploadDocument, uploadImage, uploadPicked, uploadVideo } from '@/state/media/uploads';
import { showResponse } from '@/state/response';
import { writerId } from '@/state/session/session';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { currentDictionary } from '@/texts/textCatalogue';

/** In bytes. */
const largest = 2_048_000_000;

/** Draws a photo anew, which removes the place where it was taken. */
const withoutPlace = (photo: PickedFile) => shrinkPicture(photo, { quality: 0.95, maxWidth: Infinity, maxHeight: Infinity });

async function tellUnreadable(): Promise<never> {
  const { unreadablePicture } = await import('@/texts/sentences/unreadablePicture');
  throw { message: unreadablePicture[currentDictionary().key] };
}

/** For pictures from the gallery. */
interface FileOptions {
  compressImageQuality?: number;
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  multiple?: boolean;
}

/** For the pages of circles and units. */
export const smallPhotos: FileOptions = { compressImageQuality: 0.5, compressImageMaxWidth: 1500, compressImageMaxHeight: 1500 };

export interface UploadSettings {
  owner: string;
  addPictureDisabled?: boolean;
  addVideoDisabled?: boolean;
  /** Allows all kinds of documents, not only PDFs. */
  allFormats?: boolean;
  isPrivate?: boolean;
  fileOptions?: FileOptions;
  /** Each pick replaces the one before. */
  replaces?: boolean;
}

/** The pickers. Each uploads what the member picks. The caller has to draw the `stage`. */
export function usePickedUploads({ owner, addPictureDisabled, addVideoDisabled, allFormats, isPrivate, fileOptions, replaces }: UploadSettings) {
  const { responseHandler } = useLanguage();
  const dispatch = useAppDispatch();
  const cover = usePdfCover();
  const { compressImageQuality: quality = 0.9, compressImageMaxWidth: maxWidth = 1600, compressImageMaxHeight: maxHeight = 1600, multiple = true } = fileOptions ?? {};

  const isSmallEnough = ({ size = 0 }: PickedFile) => {
    if (size > largest) dispatch(showResponse({ message: responseHandler.maximalVideoSize }));
    return size <= largest;
  };

  const upload = (files: PickedFile[], prepare: (file: PickedFile) => PickedFile | Promise<PickedFile>) => {
    const queue = newQueue(); // the pictures are large
    files.filter(isSmallEnough).forEach((file, index) => {
      const common = { owner, isPrivate, renderUrl: file.uri };
      if (file.type.includes('video')) return void dispatch(uploadVideo({ ...common, file }));
      void dispatch(uploadImage({ ...common, file: queue(() => prepare(file)).catch(tellUnreadable), replaces: replaces && index === 0 }));
    });
  };

  const picker = `${writerId()}/${owner}`;
  const takeUp = useEffectEvent((files: PickedFile[]) => upload(files, withoutPlace));
  useEffect(() => void pickedBefore(picker).then(takeUp, captureException), [picker]);

  return {
    stage: cover.stage,
    fromCamera: async () => upload(await takePhoto(picker), withoutPlace),
    fromGallery: () => {
      const kinds = { pictures: addVideoDisabled || !addPictureDisabled, videos: !addVideoDisabled };
      const pick = (onOpen: () => void) => chooseFromGallery({ ...kinds, multiple, owner: picker, onOpen });
      return dispatch(uploadPicked(owner, pick, (files) => upload(files, (file) => shrinkPicture(file, { quality, maxWidth, maxHeight }))));
    },
    fromDocuments: async () => {
      const file = await chooseDocument(allFormats ? '*/*' : 'application/pdf');
      if (!file || !isSmallEnough(file)) return;
      const thumb = file.type === 'application/pdf' ? cover.draw(file) : undefined;
      void dispatch(uploadDocument({ owner, isPrivate, file, thumb }));
    },
  };
}
