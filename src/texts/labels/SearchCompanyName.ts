import { editionLabel, inEveryLanguage } from './editionLabel';

export const SearchCompanyName = editionLabel(inEveryLanguage('Firma'), [
  { editions: ['qeo'], words: inEveryLanguage('Organisation') },
  { editions: ['zuw'], words: inEveryLanguage('Arbeitgeber') },
  { editions: ['iyq'], words: inEveryLanguage('Dienststelle') },
]);
