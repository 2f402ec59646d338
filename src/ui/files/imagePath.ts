import { joinAddress } from '@/api/address';
import { config } from '@/platform/config';
import { encodePath } from './encodePath';

export interface ImageSource {
  uri: string;
}

export type ImageSize = 'full' | 'small' | null | undefined;

export const isFullAddress = (stored: string) => /^https?:\/\//i.test(stored.trim());

/** A record holds an address, or the name of a file on the file host. */
function sourceOf(folder: string, stored: unknown): ImageSource | undefined {
  const file = typeof stored === 'object' && stored !== null && 'url' in stored ? stored.url : stored;
  const name = typeof file === 'string' ? file.trim() : '';
  if (!name) return undefined;
  return { uri: isFullAddress(name) ? name : joinAddress(config.SERVER_PATH, folder + encodePath(name)) };
}

export const imagePath = (size: ImageSize, file: string | null | undefined) => sourceOf(size === 'full' ? '/avatars/full/' : '/avatars/', file);

export const postImagePath = (size: ImageSize, file: string | null | undefined) => sourceOf(size === 'full' ? '/feeds/' : '/feeds/thumb/', file);
