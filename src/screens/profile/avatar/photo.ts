import { ImageManipulator, SaveFormat, type ImageManipulatorContext } from 'expo-image-manipulator';
import { scaleInto } from '@/platform/pictures/smallerPicture';

export interface Photo {
  uri: string;
  width: number;
  height: number;
  /** The photo itself, as a "data:" address. */
  address: string;
}

/** Sharp over the whole screen. */
const largest = { maxWidth: 1600, maxHeight: 1600 };

async function save(work: ImageManipulatorContext): Promise<Photo> {
  const picture = await work.renderAsync();
  const { base64 = '', ...saved } = await picture.saveAsync({ base64: true, format: SaveFormat.JPEG, compress: 0.85 });
  return { ...saved, address: `data:image/jpeg;base64,${base64}` };
}

/** The whole photo in its own proportions, upright. Fails when the device can't open it. */
export async function readPhoto(uri: string) {
  const work = ImageManipulator.manipulate(uri);
  const whole = await work.renderAsync();
  const scale = scaleInto({ ...largest, quality: 1 }, whole);
  if (scale < 1) work.resize({ width: Math.round(whole.width * scale) });
  return save(work);
}

export interface Cut {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

/** The chosen square, as large as members see it in lists. */
export const cutPhoto = ({ uri }: Photo, cut: Cut) => save(ImageManipulator.manipulate(uri).crop(cut).resize({ width: 300, height: 300 }));
