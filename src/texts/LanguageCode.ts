/** The app's languages in the order of the catalogue, each with its ISO 639-1 code. */
export const languageCodes = {
  GER: 'de',
  ENG: 'en',
  ITA: 'it',
  FRA: 'fr',
  HNG: 'hu',
  SP: 'es',
  KOR: 'ko',
  JAP: 'ja',
  CIN: 'zh',
  POL: 'pl',
  RUS: 'ru',
  NLD: 'nl',
  NOR: 'no',
} as const;

export type LanguageCode = keyof typeof languageCodes;

export const isLanguageCode = (value: unknown): value is LanguageCode =>
  typeof value === 'string' && Object.hasOwn(languageCodes, value);
