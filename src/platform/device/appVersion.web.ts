import { environment } from '@/platform/environment';

export const getAppVersion = () => `${environment.APP_VERSION} (0)`;
