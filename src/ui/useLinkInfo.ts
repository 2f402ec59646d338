import { useQuery } from '@tanstack/react-query';
import { getLinkInfo } from '@/api/linkPreview';

const withScheme = (address: string) => (/^https?:\/\//i.test(address) ? address : `http://${address}`);

/** What the page behind an address shows of itself, once it is known. */
export function useLinkInfo(url: string | undefined) {
  const { data, isLoading } = useQuery({
    queryKey: ['link-preview', url],
    queryFn: () => getLinkInfo(withScheme(url ?? '')),
    enabled: Boolean(url),
    staleTime: Infinity,
    retry: false,
  });
  return { data: data && { ...data, url }, loading: isLoading };
}
