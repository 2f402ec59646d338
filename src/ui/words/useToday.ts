import { useNow } from './useNow';

/** Changes at midnight, since the app may stay open overnight. */
export const useToday = () => new Date(useNow((now) => new Date(now).setHours(0, 0, 0, 0)));
