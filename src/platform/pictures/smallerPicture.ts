import type { PickedFile } from '@/platform/files/PickedFile';

export interface PictureLimits {
  quality: number;
  maxWidth: number;
  maxHeight: number;
}

/** Animations and drawings have to stay as they are. */
export const canShrink = ({ type }: PickedFile) => type.startsWith('image/') && !/gif|svg/.test(type);

export const scaleInto = ({ maxWidth, maxHeight }: PictureLimits, { width, height }: { width: number; height: number }) =>
  Math.min(1, maxWidth / width, maxHeight / height);

/** The format to save a picture in: its own if that can be transparent, else JPEG. */
export const savedAs = ({ type }: PickedFile) => (type === 'image/png' || type === 'image/webp' ? type : 'image/jpeg');

export const renamed = ({ name, type }: PickedFile, saved: string) =>
  saved === type ? name : `${name.replace(/\.\w+$/, '')}.${saved === 'image/jpeg' ? 'jpg' : 'png'}`;
