import { onlineManager, QueryClient } from '@tanstack/react-query';
import { onNetworkState } from '@/platform/network/network';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/**
 * The cache for server answers outside the store, such as a record of a single screen:
 *
 * const { data, isPending, error, refetch } = useQuery({ queryKey: ['company', id], queryFn: () => getCompany(id) }, queryClient);
 *
 * The key names all that the answer depends on. The next visit shows the last answer while it is loaded again. For a paged list
 * there is `usePagedList`. The cache loads with the first screen that uses it, so there is no provider.
 */
export const queryClient = new QueryClient({
  // A refused request isn't repeated, and whoever comes back to the window finds it as it was.
  defaultOptions: { queries: { retry: false, refetchOnWindowFocus: false } },
});

// Queries run again when the network returns, on phones too.
onlineManager.setEventListener((setOnline) => onNetworkState(({ isConnected }) => setOnline(isConnected !== false)));
queryClient.mount(); // otherwise queries that began without a network would wait for good

// Answers for one member are removed before the next.
keyValueStore.addOnValueChangedListener((key) => {
  if (key === 'token') queryClient.clear();
});
