import type { DictionaryTexts, LanguageDictionary } from './LanguageDictionary';

export type RestrictionTexts = DictionaryTexts['privacy']['restrictions'];

/**
 * What a guest reads where a feature is for members. The server's texts count only as a whole, with an `overall`, except the
 * one about likes; what it leaves empty the dictionary says.
 */
export function restrictionTexts(dictionary: LanguageDictionary, server: Record<string, string | undefined>): RestrictionTexts {
  const counted = server.overall ? server : { likes: server.likes };
  const given = Object.entries(counted).filter(([, text]) => text);
  return { ...dictionary.privacy.restrictions, ...Object.fromEntries(given) };
}
