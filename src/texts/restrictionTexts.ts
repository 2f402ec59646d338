import type { DictionaryTexts, LanguageDictionary } from './LanguageDictionary';

export type RestrictionTexts = DictionaryTexts['privacy']['restrictions'];

/**
 * What a guest reads instead of a member feature. The server's texts count only together, if there is an `overall`; the one about likes
 * always counts. The dictionary fills in empty ones.
 */
export function restrictionTexts(dictionary: LanguageDictionary, server: Record<string, string | undefined>): RestrictionTexts {
  const counted = server.overall ? server : { likes: server.likes };
  const given = Object.entries(counted).filter(([, text]) => text);
  return { ...dictionary.privacy.restrictions, ...Object.fromEntries(given) };
}
