import { captureException } from '@/platform/device/crash';
import { imagePath, isFullAddress, type ImageSize, type ImageSource } from '@/ui/files/imagePath';

type Photo = string | { url?: string } | null | undefined;

async function largestThere(size: ImageSize, file: string): Promise<ImageSource | undefined> {
  const wanted = imagePath(size, file);
  if (!wanted) return undefined;
  try {
    const { status } = await fetch(wanted.uri);
    return status === 404 ? imagePath('small', file) : wanted;
  } catch (error) {
    console.error('Error  ==== ', error);
    captureException(error);
    return undefined;
  }
}

/** The member's large photo, or the small one if there is no other. */
export function profileImagePath(size: ImageSize, photo: Photo) {
  const file = typeof photo === 'object' ? photo?.url : photo;
  if (!file?.trim()) return undefined;
  return isFullAddress(file) ? imagePath(size, file) : largestThere(size, file);
}
