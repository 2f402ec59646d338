import { environment } from '@/platform/environment';

export const packageVersion = environment.APP_VERSION ?? '';

export const getAppVersion = () => `${packageVersion} (0)`;
