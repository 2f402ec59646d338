import { joinAddress } from '@/api/address';
import { getConfig } from '@/platform/config';
import { encodePath } from './encodePath';
import { isFullAddress } from './imagePath';
import { isURIEncoded } from './isURIEncoded';

/** Where a stored document or its preview picture is fetched, and what a copied link holds. Paths on the file host are plain text: a "%" in them is one. */
export function documentAddress(stored: string | undefined) {
  if (!stored?.trim()) return undefined;
  if (isFullAddress(stored)) return isURIEncoded(stored.trim());
  return joinAddress(getConfig().config.SERVER_PATH ?? '', encodePath(stored.replaceAll('%', '%25')));
}
