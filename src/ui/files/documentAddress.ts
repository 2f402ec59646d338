import { joinAddress } from '@/api/address';
import { config } from '@/platform/config';
import { encodePath } from './encodePath';
import { isFullAddress } from './imagePath';
import { isURIEncoded } from './isURIEncoded';

/** The address of a stored document or its preview. Paths on the file host are plain text: a "%" in them means itself. */
export function documentAddress(stored: string | undefined) {
  if (!stored?.trim()) return undefined;
  if (isFullAddress(stored)) return isURIEncoded(stored.trim());
  return joinAddress(config.SERVER_PATH, encodePath(stored.replaceAll('%', '%25')));
}
