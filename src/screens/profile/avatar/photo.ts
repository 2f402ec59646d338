import { ImageManipulator, SaveFormat, type ImageManipulatorContext } from 'expo-image-manipulator';
import type { PickedFile } from '@/platform/files/PickedFile';
import { savedAs, scaleInto } from '@/platform/pictures/smallerPicture';

export interface Photo {
  uri: string;
  width: number;
  height: number;
  /** The photo itself, as a "data:" address. */
  address: string;
  /** Transparent photos stay PNG: JPEG would make them black. */
  format: SaveFormat.JPEG | SaveFormat.PNG;
}

/** In pixels: sharp over a whole screen. */
const largest = { maxWidth: 1600, maxHeight: 1600 };

async function save(work: ImageManipulatorContext, format: Photo['format']): Promise<Photo> {
  const picture = await work.renderAsync();
  const { base64 = '', ...saved } = await picture.saveAsync({ base64: true, format, compress: 0.85 });
  return { ...saved, format, address: `data:image/${format};base64,${base64}` };
}

/** The whole photo in its own proportions, upright. Fails when the device can't open it. */
export async function readPhoto(file: PickedFile) {
  const work = ImageManipulator.manipulate(file.uri);
  const whole = await work.renderAsync();
  const scale = scaleInto({ ...largest, quality: 1 }, whole);
  if (scale < 1) work.resize({ width: Math.round(whole.width * scale) });
  return save(work, savedAs(file) === 'image/jpeg' ? SaveFormat.JPEG : SaveFormat.PNG);
}

interface Cut {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

/** The chosen square, as large as members see it in lists. */
export const cutPhoto = ({ uri, format }: Photo, cut: Cut) => save(ImageManipulator.manipulate(uri).crop(cut).resize({ width: 300, height: 300 }), format);
