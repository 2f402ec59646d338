import type { PickedFile } from '@/platform/files/PickedFile';

export interface PictureLimits {
  /** From 0 to 1. */
  quality: number;
  maxWidth: number;
  maxHeight: number;
}

/** Animations and drawings would lose what they are. */
export const canShrink = ({ type }: PickedFile) => type.startsWith('image/') && !/gif|svg/.test(type);

export const scaleInto = ({ maxWidth, maxHeight }: PictureLimits, { width, height }: { width: number; height: number }) =>
  Math.min(1, maxWidth / width, maxHeight / height);

/** What a picture is saved as: its own format if that can be transparent, else JPEG. */
export const savedAs = ({ type }: PickedFile) => (type === 'image/png' || type === 'image/webp' ? type : 'image/jpeg');

/** A file's name with the ending of what it has become. */
export const renamed = ({ name, type }: PickedFile, saved: string) =>
  saved === type ? name : `${name.replace(/\.\w+$/, '')}.${saved === 'image/jpeg' ? 'jpg' : 'png'}`;
