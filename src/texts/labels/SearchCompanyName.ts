/*
 * Gives Firma in every language, with another German word for each of qeo, zuw and iyq.
 */
import { editionLabel, inEveryLanguage } from './editionLabel';

export const SearchCompanyName = editionLabel(inEveryLanguage('Firma'), [
  { editions: ['qeo'], use: inEveryLanguage('Organisation') },
  { editions: ['zuw'], use: inEveryLanguage('Arbeitgeber') },
  { editions: ['iyq'], use: inEveryLanguage('Dienststelle') },
]);
