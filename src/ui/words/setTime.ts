import dayjs from 'dayjs';
import type { DateValue } from './configDate';

export interface TimeParts {
  hours: string;
  minutes: string;
}

/** "09:05", or its two parts. */
export function setTime(date: DateValue, asObject?: false): string;
export function setTime(date: DateValue, asObject: true): TimeParts;
export function setTime(date: DateValue, asObject = false) {
  const read = dayjs(date);
  const [hours, minutes] = read.isValid() ? [read.format('HH'), read.format('mm')] : ['', ''];
  if (asObject) return { hours, minutes };
  return hours && `${hours}:${minutes}`;
}
