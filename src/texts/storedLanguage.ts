import { environment } from '@/platform/environment';
import { newSignal } from '@/platform/newSignal';
import { storage } from '@/platform/storage/storage';
import { isLanguageCode, type LanguageCode } from './LanguageCode';

const editionLanguages = new Map<string | undefined, LanguageCode>([
  ['tinrovel', 'ENG'],
  ['vux', 'ENG'],
  ['oqz', 'ENG'],
  ['sunderva', 'NLD'],
]);

const { tell, subscribe } = newSignal();
export const onLanguageStored = subscribe;

/** Unknown codes stand for German. */
export const knownLanguage = (code: string): LanguageCode => (isLanguageCode(code) ? code : 'GER');

/** The language of the last member on this device, or the edition's. */
export const getStoredLanguage = (): LanguageCode =>
  knownLanguage(storage.getString('userLang') || (editionLanguages.get(environment.APP_NAME) ?? 'GER'));

/** Changes the texts at once, unless a member is signed in: then the language of the own record counts. */
export function setLanguage(code: LanguageCode) {
  storage.set('userLang', code);
  tell();
}

export function keepLanguage({ language }: { language?: string }) {
  if (language) setLanguage(knownLanguage(language));
}
