/*
 * Gives Basis in every language, or Person in the edition qeo.
 */
import { editionLabel, inEveryLanguage } from './editionLabel';

export const ProfileBasis = editionLabel(inEveryLanguage('Basis'), [
  { editions: ['qeo'], use: inEveryLanguage('Person') },
]);
