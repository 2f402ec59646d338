import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import { dateObj } from './dateObj';

const parts = {
  day: { day: 'numeric', month: 'long', year: 'numeric' },
  'short day': { day: 'numeric', month: 'short' },
  month: { month: 'long', year: 'numeric' },
} as const;

type Length = keyof typeof parts;

/** Kept, since each takes a while to make. */
const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(language: LanguageCode, length: Length) {
  const key = `${language} ${length}`;
  const format = formats.get(key) ?? new Intl.DateTimeFormat(languageCodes[language], { ...parts[length], timeZone: 'UTC' });
  formats.set(key, format);
  return format;
}

function inGerman(date: Date, length: Length) {
  const { monthNames, monthNamesShort } = dateObj.GER;
  const day = String(date.getDate()).padStart(2, '0');
  if (length === 'short day') return `${day}. ${monthNamesShort[date.getMonth()]}`;
  const month = `${monthNames[date.getMonth()]} ${date.getFullYear()}`;
  return length === 'day' ? `${day}. ${month}` : month;
}

/** "17. Mai 1986", "17. Mai" or "Mai 1986", in the language's own way. */
export const dayInWords = (date: Date, language: LanguageCode, length: Length = 'day') =>
  language === 'GER' ? inGerman(date, length) : formatOf(language, length).format(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
