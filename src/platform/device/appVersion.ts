import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { environment } from '@/platform/environment';

/** With the build number: "3.0.0 (412)". */
export const getAppVersion = () => `${nativeApplicationVersion ?? environment.APP_VERSION} (${nativeBuildVersion ?? '0'})`;
