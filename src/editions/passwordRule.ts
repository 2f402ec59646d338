import { environment } from '@/platform/environment';

/** The fewest characters of a password. */
export const passwordLength = ['mervo', 'iyq'].includes(environment.APP_NAME ?? '') ? 12 : 8;
