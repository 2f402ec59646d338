import { environment } from '@/platform/environment';
import { languageCodes, type LanguageCode } from './LanguageCode';
import type { LanguageDictionary, ServerWords } from './LanguageDictionary';
import { loadedLanguages, loadLanguage } from './languages';
import { getStoredLanguage, knownLanguage } from './storedLanguage';

export interface TextCatalogue {
  words: ServerWords;
  /** Always the same record for a language. German replaces one that hasn't loaded. */
  dictionary: (code: LanguageCode) => LanguageDictionary;
}

/** Builds each dictionary when it is first needed. */
export function buildTextCatalogue(settings: Partial<ServerWords> = {}): TextCatalogue {
  const words: ServerWords = {
    guest_naming_singular: settings.guest_naming_singular ?? 'Gast',
    guest_naming_plural: settings.guest_naming_plural ?? 'Gäste',
    member_naming_singular: settings.member_naming_singular ?? 'Mitglied',
    maximal_membership_count: settings.maximal_membership_count ?? 9999,
    support_email: settings.support_email ?? environment.SUPPORT_EMAIL ?? '',
    support_phone: settings.support_phone ?? environment.SUPPORT_PHONE ?? '',
  };
  const built: Partial<Record<LanguageCode, LanguageDictionary>> = {};

  const dictionary = (code: LanguageCode): LanguageDictionary => {
    const language = loadedLanguages[code];
    if (!language) return dictionary('GER');
    return (built[code] ??= {
      key: code,
      key2: languageCodes[code],
      dataSource: { industry: language.industry },
      rrEventLabels: language.rrEventLabels,
      ...language.texts(words),
    });
  };
  return { words, dictionary };
}

let catalogue = buildTextCatalogue();

/** Builds a new catalogue only when one of the server's words has changed. */
export function textCatalogue(settings: Partial<ServerWords>): TextCatalogue {
  const next = buildTextCatalogue(settings);
  if (JSON.stringify(next.words) !== JSON.stringify(catalogue.words)) catalogue = next;
  return catalogue;
}

/** For texts outside the screens. */
export const currentDictionary = () => catalogue.dictionary(getStoredLanguage());

/** For texts outside the screens, in any language. German replaces one that can't be loaded. */
export async function loadDictionary(code: string = getStoredLanguage()): Promise<LanguageDictionary> {
  const language = knownLanguage(code);
  await loadLanguage(language);
  return catalogue.dictionary(language);
}
