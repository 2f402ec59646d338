/*
 * Gives Firma in every language, or Arbeitgeber in the edition zuw.
 */
import { editionLabel, inEveryLanguage } from './editionLabel';

export const ViewCompanyName = editionLabel(inEveryLanguage('Firma'), [
  { editions: ['zuw'], use: inEveryLanguage('Arbeitgeber') },
]);
