import { createElement, type ComponentType } from 'react';
import { environment } from './environment';

/** The colours and fonts of the edition, each the text of the build key of the same name. */
export interface Theme {
  /** Names and titles, mostly of what can be opened. */
  TOUCHABLE_PRIMARY?: string;
  /** The ground of messages, white or nearly. The association's own colour is `BUTTON_PRIMARY`. */
  COLOR_PRIMARY?: string;
  /** What stands out: a pin, a day with events. */
  COLOR_SECONDARY?: string;
  TEXT_PRIMARY?: string;
  TEXT_SECONDARY?: string;
  /** Buttons, which have white letters. */
  BUTTON_PRIMARY?: string;
  /** Icons, and buttons of less weight. */
  BUTTON_SECONDARY?: string;
  /** The titles and arrows above the screens. */
  BUTTON_ICON?: string;
  BUTTON_LIGHT?: string;
  LINK_COLOR?: string;
  ICON_PRIMARY?: string;
  BACKGROUND?: string;
  /** Above the screens, and between the cards. */
  BACKGROUND_SECONDARY?: string;
  /** In cards and fields. */
  BACKGROUND_PRIMARY?: string;
  ERROR_PRIMARY?: string;
  /** What is chosen or being typed in. */
  ACTIVE_INPUT?: string;
  /** The browser's own bar on phones. */
  NAV_BAR?: string;
  FONT_PRIMARY_BOLD?: string;
  FONT_PRIMARY_MEDIUM?: string;
  FONT_PRIMARY_REGULAR?: string;
  FONT_PRIMARY_LIGHT?: string;
  FONT_SECONDARY_BOLD?: string;
  FONT_SECONDARY_MEDIUM?: string;
  FONT_SECONDARY_REGULAR?: string;
  FONT_SECONDARY_LIGHT?: string;
  ICON_BORDER?: string;
  ICON_BACKGROUND?: string;
  /** The label above advertisements. */
  ADD_BACKGROUND?: string;
  WITH_STATUS_BERUF?: string;
}

/** Only the exact texts "true" and "false" count; anything else takes the fallback. */
export const parseBoolean = (value: string | undefined, fallback = false) =>
  value === 'true' ? true : value === 'false' ? false : fallback;

export function setConfig() {
  const env = environment;
  const theme: Theme = {
    TOUCHABLE_PRIMARY: env.TOUCHABLE_PRIMARY,
    COLOR_PRIMARY: env.COLOR_PRIMARY,
    COLOR_SECONDARY: env.COLOR_SECONDARY,
    TEXT_PRIMARY: env.TEXT_PRIMARY,
    TEXT_SECONDARY: env.TEXT_SECONDARY,
    BUTTON_PRIMARY: env.BUTTON_PRIMARY,
    BUTTON_SECONDARY: env.BUTTON_SECONDARY,
    BUTTON_ICON: env.BUTTON_ICON,
    BUTTON_LIGHT: env.BUTTON_LIGHT,
    LINK_COLOR: env.LINK_COLOR,
    ICON_PRIMARY: env.ICON_PRIMARY,
    BACKGROUND: env.BACKGROUND,
    BACKGROUND_SECONDARY: env.BACKGROUND_SECONDARY,
    BACKGROUND_PRIMARY: env.BACKGROUND_PRIMARY,
    ERROR_PRIMARY: env.ERROR_PRIMARY,
    ACTIVE_INPUT: env.ACTIVE_INPUT,
    NAV_BAR: env.NAV_BAR,
    FONT_PRIMARY_BOLD: env.FONT_PRIMARY_BOLD,
    FONT_PRIMARY_MEDIUM: env.FONT_PRIMARY_MEDIUM,
    FONT_PRIMARY_REGULAR: env.FONT_PRIMARY_REGULAR,
    FONT_PRIMARY_LIGHT: env.FONT_PRIMARY_LIGHT,
    FONT_SECONDARY_BOLD: env.FONT_SECONDARY_BOLD,
    FONT_SECONDARY_MEDIUM: env.FONT_SECONDARY_MEDIUM,
    FONT_SECONDARY_REGULAR: env.FONT_SECONDARY_REGULAR,
    FONT_SECONDARY_LIGHT: env.FONT_SECONDARY_LIGHT,
    ICON_BORDER: env.ICON_BORDER,
    ICON_BACKGROUND: env.ICON_BACKGROUND,
    ADD_BACKGROUND: env.ADD_BACKGROUND,
    WITH_STATUS_BERUF: env.WITH_STATUS_BERUF,
  };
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
    APP_INFO: JSON.parse(env.APP_INFO ?? '') as unknown,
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

/** Hands the component a fresh `theme` and `config` each time it is drawn. */
export function withConfig<Props extends BuildConfiguration>(component: ComponentType<Props>) {
  return function Configured(props: Omit<Props, keyof BuildConfiguration>) {
    return createElement(component, { ...props, ...getConfig() } as Props);
  };
}
