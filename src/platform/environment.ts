import values from 'build-environment';

/** Nothing is built without these. */
type Given = 'API_PRODUCTION' | 'SERVER_PATH_PROD' | 'WEB_APP_LINK' | 'FIREBASE_CONFIG_DATA_BASE_URL' | 'APP_NAME' | 'APP_FULL_NAME' | 'APP_INFO' | 'APP_VERSION';

export type Environment = Readonly<Record<string, string | undefined> & Record<Given, string>>;

/** The build environment: named texts compiled into the edition's build. */
export const environment = values as Environment;
