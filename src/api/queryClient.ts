import { QueryClient } from '@tanstack/react-query';

/** The one cache for server answers that live outside the store. */
export const queryClient = new QueryClient();
