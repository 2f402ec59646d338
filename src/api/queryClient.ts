import { QueryClient } from '@tanstack/react-query';
import { keyValueStore } from '@/platform/keyValueStore';

/**
 * The one cache for server answers that live outside the store. It comes with the first screen that uses it, so there
 * is no provider: `useQuery(options, queryClient)`.
 */
export const queryClient = new QueryClient();

// What one member was answered is nothing for the next.
keyValueStore.addOnValueChangedListener((key) => {
  if (key === 'token') queryClient.clear();
});
