import { Image } from 'expo-image';
import { secured } from './secured';
import type { Size } from './zoom';

/** Only the proportions are right: a large picture is loaded 400 pixels wide, and stays in the cache. */
export async function measurePicture(address: string): Promise<Size> {
  const picture = await Image.loadAsync(secured(address), { maxWidth: 400 });
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
