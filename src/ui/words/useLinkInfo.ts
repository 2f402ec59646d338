import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getLinkInfo } from '@/api/linkPreview';
import { learnOnce } from '@/ui/frame/learnOnce';
import { normalizeUrl } from './normalizeUrl';

const infos = learnOnce((address) => getLinkInfo(normalizeUrl(address)));
export const { get: linkInfo, learn: learnLinkInfo } = infos;

/** What the page behind an address shows of itself. What could not be had is asked for again at the next visit. */
export function useLinkInfo(url: string | undefined) {
  const isOpen = useIsFocused();
  const info = infos.useFact(url || undefined);
  useEffect(() => {
    if (isOpen && url) void learnLinkInfo(url);
  }, [isOpen, url]);
  return info && { ...info, url };
}
