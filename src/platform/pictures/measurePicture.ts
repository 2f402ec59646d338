import { Image } from 'expo-image';
import { secured } from './secured';
import type { Size } from './zoom';

/** Of a large picture the size that it is shown in; the proportions are the same. It stays in the cache of pictures. */
export async function measurePicture(address: string): Promise<Size> {
  const picture = await Image.loadAsync(secured(address), { maxWidth: 400 });
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
