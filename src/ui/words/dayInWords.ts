import type { LanguageCode } from '@/texts/LanguageCode';
import { dateObj } from './dateObj';

/** "17. Mai 1986" */
export const dayInWords = (date: Date, language: LanguageCode) =>
  `${String(date.getDate()).padStart(2, '0')}. ${dateObj[language].monthNames[date.getMonth()]} ${date.getFullYear()}`;
