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

/** A code without a dictionary speaks German. */
export const knownLanguage = (code: string): LanguageCode => (isLanguageCode(code) ? code : 'GER');

/** The language of the last member on this device, else the edition's. */
export const getStoredLanguage = (): LanguageCode =>
  knownLanguage(storage.getString('userLang') || (editionLanguages.get(environment.APP_NAME) ?? 'GER'));

/** Shows at once unless a member is signed in: the language of the own record wins. */
export function setLanguage(code: LanguageCode) {
  storage.set('userLang', code);
  tell();
}

/** A member's record that names no language changes nothing. */
export function keepLanguage({ language }: { language?: string }) {
  if (language) setLanguage(knownLanguage(language));
}
