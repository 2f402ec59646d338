import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import { dateObj } from './dateObj';

const lengths = {
  long: { day: 'numeric', month: 'long', year: 'numeric' },
  short: { day: 'numeric', month: 'short' },
} as const;

/** Each takes a while to make. */
const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(language: LanguageCode, length: keyof typeof lengths) {
  const key = `${language} ${length}`;
  const format = formats.get(key) ?? new Intl.DateTimeFormat(languageCodes[language], { ...lengths[length], timeZone: 'UTC' });
  formats.set(key, format);
  return format;
}

/** "17. Mai 1986", in short "17. Mai", and in each other language as it is written there. */
export function dayInWords(date: Date, language: LanguageCode, length: keyof typeof lengths = 'long') {
  const [day, month, year] = [date.getDate(), date.getMonth(), date.getFullYear()];
  if (language !== 'GER') return formatOf(language, length).format(Date.UTC(year, month, day));
  const { monthNames, monthNamesShort } = dateObj.GER;
  const start = `${String(day).padStart(2, '0')}. `;
  return start + (length === 'long' ? `${monthNames[month]} ${year}` : monthNamesShort[month]);
}
