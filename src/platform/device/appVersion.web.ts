import { environment } from '@/platform/environment';

export const packageVersion = environment.APP_VERSION ?? '';

/** A page has no build number of its own. */
export const getAppVersion = () => `${packageVersion} (0)`;
