import { getLinkInfo } from '@/api/linkPreview';
import { learnOnce } from '@/ui/frame/learnOnce';
import { normalizeUrl } from './normalizeUrl';

/** Null for a page that has nothing to show. */
const infos = learnOnce((address) => getLinkInfo(normalizeUrl(address)).catch(() => null));
export const { get: linkInfo, learn: learnLinkInfo } = infos;

/** What the page behind an address shows of itself. */
export function useLinkInfo(url: string | undefined) {
  const info = infos.useFact(url || undefined);
  return { data: info ? { ...info, url } : undefined, loading: Boolean(url) && info === undefined };
}
