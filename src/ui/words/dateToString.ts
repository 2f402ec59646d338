import dayjs from 'dayjs';
import type { DateValue } from './configDate';
import { storedDay } from './storedDay';

/** Older records hold a month as "3/2020". */
const monthAndYear = /^\s*(0?[1-9]|1[0-2])\s*\/\s*(\d{4})\b/;

function read(value: DateValue | null) {
  if (typeof value !== 'string') return dayjs(value);
  if (!value.includes('/')) return dayjs(storedDay(value) ?? null);
  const [, month, year] = monthAndYear.exec(value) ?? [];
  return dayjs(month && year ? `${year}-${month}` : null);
}

/** A date from a profile. `fallback` stands in for a value that is no date. */
export function dateToString(value: DateValue | null = '', format: 'DD.MM.YYYY' | 'MM.YYYY' = 'DD.MM.YYYY', fallback = '') {
  const date = read(value);
  return date.isValid() ? date.format(format) : fallback;
}
