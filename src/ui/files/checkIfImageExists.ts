import { Image } from 'expo-image';

/** Whether a picture can be shown. It is in the image cache then. */
export async function checkIfImageExists(address: string | null | undefined, callback?: (exists: boolean) => void) {
  const exists = address ? await Image.prefetch(address).catch(() => false) : false;
  callback?.(exists);
}
