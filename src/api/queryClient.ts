import { onlineManager, QueryClient } from '@tanstack/react-query';
import { onNetworkState } from '@/platform/network/network';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/**
 * The one cache for server answers that live outside the store, such as a record that a single screen shows:
 *
 * const { data, isPending, error, refetch } = useQuery({ queryKey: ['company', id], queryFn: () => getCompany(id) }, queryClient);
 *
 * The key says all that the answer depends on. What was loaded stands there at the next visit while it is asked for again.
 * For a paged list there is `usePagedList`. The cache comes with the first screen that uses it, so there is no provider.
 */
export const queryClient = new QueryClient({
  // A refusal stays one, and whoever comes back to the window wants to find it as it was.
  defaultOptions: { queries: { retry: false, refetchOnWindowFocus: false } },
});

// A returning network asks again, on phones too.
onlineManager.setEventListener((setOnline) => onNetworkState(({ isConnected }) => setOnline(isConnected !== false)));
queryClient.mount(); // else what was asked for without a network would wait for good

// What one member was answered is nothing for the next.
keyValueStore.addOnValueChangedListener((key) => {
  if (key === 'token') queryClient.clear();
});
