import { useNow } from './useNow';

/** The day that it is, from its first moment. The app may stay open overnight. */
export const useToday = () => new Date(useNow((now) => new Date(now).setHours(0, 0, 0, 0)));
