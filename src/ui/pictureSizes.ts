import { useEffect, useSyncExternalStore } from 'react';
import { measurePicture, type PictureSize } from '@/platform/measurePicture';

/** Records don't tell how large a picture is. By its address, once it was seen or asked for. */
const sizes = new Map<string, PictureSize>();
const asked = new Map<string, Promise<void>>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const pictureSize = (address: string) => sizes.get(address);

async function measure(address: string) {
  try {
    sizes.set(address, await measurePicture(address));
    listeners.forEach((listener) => listener());
  } catch {
    asked.delete(address);
  }
}

/** Fetches the picture too. Ends when the size is known, or when the picture can't be loaded. */
export function learnPictureSize(address: string) {
  const learning = asked.get(address) ?? measure(address);
  asked.set(address, learning);
  return learning;
}

/** Undefined until it is known. */
export function usePictureSize(address: string | undefined) {
  const read = () => (address === undefined ? undefined : sizes.get(address));
  useEffect(() => {
    if (address !== undefined) void learnPictureSize(address);
  }, [address]);
  return useSyncExternalStore(subscribe, read, read);
}
