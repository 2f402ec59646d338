import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/platform/device/crash';
import { chooseDocument, chooseFromGallery, pickedBefore, takePhoto } from '@/platform/files/pickFiles';
import type { PickedFile } from '@/platform/files/PickedFile';
import { shrinkPicture } from '@/platform/pictures/shrinkPicture';
import { usePdfCover } from '@/platform/files/usePdfCover';
import { uploadDocument, uploadImage, uploadVideo } from '@/state/media/uploads';
import { showResponse } from '@/state/response';
import { writerId } from '@/state/session/session';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { currentDictionary } from '@/texts/textCatalogue';

/** In bytes. */
const largest = 2_048_000_000;

/** A photo may tell where it was taken. Drawn anew, as it is, it no longer does. */
const withoutPlace = (photo: PickedFile) => shrinkPicture(photo, { quality: 0.95, maxWidth: Infinity, maxHeight: Infinity });

async function tellUnreadable(): Promise<never> {
  const { unreadablePicture } = await import('@/texts/sentences/unreadablePicture');
  throw { message: unreadablePicture[currentDictionary().key] };
}

/** Of the gallery. What isn't given stays as it is by default. */
export interface FileOptions {
  /** From 0 to 1. */
  compressImageQuality?: number;
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  multiple?: boolean;
}

/** Of the pages of circles and units. */
export const smallPhotos: FileOptions = { compressImageQuality: 0.5, compressImageMaxWidth: 1500, compressImageMaxHeight: 1500 };

export interface UploadSettings {
  owner: string;
  addPictureDisabled?: boolean;
  addVideoDisabled?: boolean;
  /** All kinds of documents, in place of PDFs alone. */
  allFormats?: boolean;
  isPrivate?: boolean;
  fileOptions?: FileOptions;
  /** Each pick takes the place of what was there. */
  replaces?: boolean;
}

/** The pickers, each of which uploads what the member picks. The caller draws the `stage`. */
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
    let last: Promise<unknown> = Promise.resolve();
    files.filter(isSmallEnough).forEach((file, index) => {
      const common = { owner, isPrivate, renderUrl: file.uri };
      if (file.type.includes('video')) return void dispatch(uploadVideo({ ...common, file }));
      const ready = last.then(() => prepare(file)).catch(tellUnreadable); // large pictures, one at a time
      last = ready.catch(() => {});
      void dispatch(uploadImage({ ...common, file: ready, replaces: replaces && index === 0 }));
    });
  };

  const picker = `${writerId()}/${owner}`;
  const takeUp = useEffectEvent((files: PickedFile[]) => upload(files, withoutPlace));
  useEffect(() => void pickedBefore(picker).then(takeUp, captureException), [picker]);

  return {
    stage: cover.stage,
    fromCamera: async () => upload(await takePhoto(picker), withoutPlace),
    fromGallery: async () => {
      const files = await chooseFromGallery({ pictures: addVideoDisabled || !addPictureDisabled, videos: !addVideoDisabled, multiple, owner: picker });
      upload(files, (file) => shrinkPicture(file, { quality, maxWidth, maxHeight }));
    },
    fromDocuments: async () => {
      const file = await chooseDocument(allFormats ? '*/*' : 'application/pdf');
      if (!file || !isSmallEnough(file)) return;
      const thumb = file.type === 'application/pdf' ? cover.draw(file) : undefined;
      void dispatch(uploadDocument({ owner, isPrivate, file, thumb }));
    },
  };
}
