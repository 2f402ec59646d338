import { Image } from 'expo-image';

/** Loads the picture into the image cache. */
export async function checkIfImageExists(address: string | null | undefined, callback?: (exists: boolean) => void) {
  const exists = address ? await Image.prefetch(address).catch(() => false) : false;
  callback?.(exists);
}
