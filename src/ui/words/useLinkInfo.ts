import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getLinkInfo } from '@/api/linkPreview';
import { learnOnce } from '@/ui/frame/learnOnce';
import { normalizeUrl } from './normalizeUrl';

const infos = learnOnce((address) => getLinkInfo(normalizeUrl(address)));
export const { get: linkInfo, learn: learnLinkInfo } = infos;

/** The title and picture of the page behind an address. After a failure, the next visit asks again. */
export function useLinkInfo(url: string) {
  const isOpen = useIsFocused();
  const info = infos.useFact(url);
  useEffect(() => {
    if (isOpen) void learnLinkInfo(url);
  }, [isOpen, url]);
  return info && { ...info, url };
}
