import { QueryClient } from '@tanstack/react-query';

/**
 * The one cache for server answers that live outside the store. It comes with the first screen that uses it, so there
 * is no provider: `useQuery(options, queryClient)`.
 */
export const queryClient = new QueryClient();
