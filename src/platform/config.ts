import { createElement, type ComponentType } from 'react';
import { environment as env } from './environment';

/** The colours and fonts of the edition, each the text of the build key of the same name. */
const themeKeys = [
  /** Names and titles, mostly of what can be opened. */
  'TOUCHABLE_PRIMARY',
  /** The ground of messages, white or nearly. The association's own colour is `BUTTON_PRIMARY`. */
  'COLOR_PRIMARY',
  /** What stands out: a pin, a day with events. */
  'COLOR_SECONDARY',
  'TEXT_PRIMARY',
  'TEXT_SECONDARY',
  /** Buttons, which have white letters. */
  'BUTTON_PRIMARY',
  /** Icons, and buttons of less weight. */
  'BUTTON_SECONDARY',
  /** The titles and arrows above the screens. */
  'BUTTON_ICON',
  'BUTTON_LIGHT',
  'LINK_COLOR',
  'ICON_PRIMARY',
  'BACKGROUND',
  /** Above the screens, and between the cards. */
  'BACKGROUND_SECONDARY',
  /** In cards and fields. */
  'BACKGROUND_PRIMARY',
  'ERROR_PRIMARY',
  /** What is chosen or being typed in. */
  'ACTIVE_INPUT',
  /** The browser's own bar on phones. */
  'NAV_BAR',
  'FONT_PRIMARY_BOLD',
  'FONT_PRIMARY_MEDIUM',
  'FONT_PRIMARY_REGULAR',
  'FONT_PRIMARY_LIGHT',
  'FONT_SECONDARY_BOLD',
  'FONT_SECONDARY_MEDIUM',
  'FONT_SECONDARY_REGULAR',
  'FONT_SECONDARY_LIGHT',
  'ICON_BORDER',
  'ICON_BACKGROUND',
  /** The label above advertisements. */
  'ADD_BACKGROUND',
  'WITH_STATUS_BERUF',
] as const;

export type Theme = Partial<Record<(typeof themeKeys)[number], string>>;

/** Only the exact texts "true" and "false" count; anything else takes the fallback. */
export const parseBoolean = (value: string | undefined, fallback = false) =>
  value === 'true' ? true : value === 'false' ? false : fallback;

export function setConfig() {
  const theme: Theme = Object.fromEntries(themeKeys.map((key) => [key, env[key]]));
  /** Switches without a comment change nothing. */
  const config = {
    /** Base address of the REST back end. */
    API: env.API_PRODUCTION,
    /** Base address of stored files. */
    SERVER_PATH: env.SERVER_PATH_PROD,
    /** Put before an event image's file name that is no full address. */
    EVENT_CONTENT_PATH: env.EVENT_CONTENT_PATH_PROD,
    FIREBASE_CONFIG_AUTH_DOMAIN: env.FIREBASE_CONFIG_AUTH_DOMAIN,
    FIREBASE_CONFIG_DATA_BASE_URL: env.FIREBASE_CONFIG_DATA_BASE_URL,
    FIREBASE_CONFIG_PROJECT_ID: env.FIREBASE_CONFIG_PROJECT_ID,
    FIREBASE_CONFIG_STORAGE_BUCKET: env.FIREBASE_CONFIG_STORAGE_BUCKET,
    FIREBASE_CONFIG_MESSAGING_SENDER_ID: env.FIREBASE_CONFIG_MESSAGING_SENDER_ID,
    FIREBASE_CONFIG_MEASUREMENT_ID: env.FIREBASE_CONFIG_MEASUREMENT_ID,
    FIREBASE_ANDROID_CONFIG_API_KEY: env.FIREBASE_ANDROID_CONFIG_API_KEY,
    FIREBASE_ANDROID_CONFIG_APP_ID: env.FIREBASE_ANDROID_CONFIG_APP_ID,
    IOS_CONFIG_API_KEY: env.IOS_CONFIG_API_KEY,
    IOS_CONFIG_APP_ID: env.IOS_CONFIG_APP_ID,
    WEB_APP_LINK: env.WEB_APP_LINK,
    /** The edition code: picks logo, option lists, words and the branches of many screens. */
    APP_NAME: env.APP_NAME,
    APP_FULL_NAME: env.APP_FULL_NAME,
    ZORVEL_FUNCTION_NAME: env.ZORVEL_FUNCTION_NAME,
    WITH_APP_INFO_LINK: parseBoolean(env.WITH_APP_INFO_LINK),
    /** Mentor and mentee fields of the profile. */
    WITH_MENTOR: parseBoolean(env.WITH_MENTOR),
    /** Partner field of the profile. */
    WITH_PARTNER: parseBoolean(env.WITH_PARTNER),
    /** Street and address fields of the profile. */
    WITH_ADRESS: parseBoolean(env.WITH_ADRESS),
    /** Landline number in the member profile. */
    WITH_TELEPHONE: parseBoolean(env.WITH_TELEPHONE),
    WITHOUT_APP_INFO_CONDITIONS: parseBoolean(env.WITHOUT_APP_INFO_CONDITIONS),
    /** No contacts, no contact requests. */
    WITHOUT_CONTACTS: parseBoolean(env.WITHOUT_CONTACTS),
    APP_INFO: JSON.parse(env.APP_INFO) as unknown,
    /** The app information shows the logo without its lettering. */
    SIGNUP_LOGO_NO_TEXT: parseBoolean(env.SIGNUP_LOGO_NO_TEXT),
    /** The sign-in screen shows the lettered logo. */
    SIGN_IN_TEXT_LOGO: parseBoolean(env.SIGN_IN_TEXT_LOGO),
    /** Interests in the member profile. */
    WITH_INTERESSEN_LIST: parseBoolean(env.WITH_INTERESSEN_LIST),
    /** Language switch on the sign-in screen. */
    WITH_TRANSLATE_TOGGLE: parseBoolean(env.WITH_TRANSLATE_TOGGLE),
    /** Signed out, the app opens on "SignIn" instead of "SignUp". */
    FIRST_LOGIN: parseBoolean(env.FIRST_LOGIN),
    /** Mobile number in the member profile. */
    SHOW_MOBILE: parseBoolean(env.SHOW_MOBILE),
    /** Membership status in the profile's memberships. */
    WITH_ZORVEL_STATUS: parseBoolean(env.WITH_ZORVEL_STATUS),
    /** E-mail address in the member profile. */
    SHOW_EMAIL: parseBoolean(env.SHOW_EMAIL),
    EVENT_DEFAULT_KREIS: parseBoolean(env.EVENT_DEFAULT_KREIS),
    ZORVEL_EDIT_DATE: env.ZORVEL_EDIT_DATE || 'Beitrittszeitpunkt',
    /** Birthday with age in the member profile. */
    SHOW_AGE: parseBoolean(env.SHOW_AGE),
    /** Studies in profiles and in the search. */
    WITH_EDUCATION: parseBoolean(env.WITH_EDUCATION, true),
    /** Career in profiles and in the search. */
    WITH_WORK: parseBoolean(env.WITH_WORK, true),
    /** Mentoring by regions and several requests at a time … */
    WUK_MENTORING: parseBoolean(env.WUK_MENTORING),
    /** … or for holders of scholarships, with topics, values to agree to and one request at a time. */
    VUD_MENTORING: parseBoolean(env.VUD_MENTORING),
  };
  return { theme, config };
}

export type BuildConfiguration = ReturnType<typeof setConfig>;
export type EditionConfig = BuildConfiguration['config'];

export const getConfig = (): BuildConfiguration => setConfig();

/** They never change while the app runs. */
export const { theme, config } = getConfig();

/** Hands the component a fresh `theme` and `config` each time it is drawn. */
export function withConfig<Props extends BuildConfiguration>(component: ComponentType<Props>) {
  return function Configured(props: Omit<Props, keyof BuildConfiguration>) {
    return createElement(component, { ...props, ...getConfig() } as Props);
  };
}
