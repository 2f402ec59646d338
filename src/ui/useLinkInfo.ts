import { useQuery } from '@tanstack/react-query';
import { getLinkInfo } from '@/api/linkPreview';
import { queryClient } from '@/api/queryClient';

const withScheme = (address: string) => (/^https?:\/\//i.test(address) ? address : `http://${address}`);

const infoOf = (url = '') => ({
  queryKey: ['link-preview', url],
  queryFn: () => getLinkInfo(withScheme(url)),
  staleTime: Infinity,
  gcTime: Infinity,
  retry: false,
  retryOnMount: false,
});

/** What the page behind an address shows of itself, once it is known. */
export function useLinkInfo(url: string | undefined) {
  const { data, isLoading } = useQuery({ ...infoOf(url), enabled: Boolean(url) });
  return { data: data && { ...data, url }, loading: isLoading };
}

/** Ends when it is known, or known to be out of reach. */
export const learnLinkInfo = (url: string) => queryClient.prefetchQuery(infoOf(url));
export const isLinkLearnt = (url: string) => queryClient.getQueryState(infoOf(url).queryKey)?.fetchStatus === 'idle';
