import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { environment } from '@/platform/environment';

export const packageVersion = environment.APP_VERSION ?? '';

/** With the build number: "3.0.0 (412)". */
export const getAppVersion = () => `${nativeApplicationVersion ?? packageVersion} (${nativeBuildVersion ?? '0'})`;
