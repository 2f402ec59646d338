import { weekdayArray, type RecurrenceTexts, type Weekday } from './RecurrenceTexts';

const shorten = (name: string) => name.slice(0, 2).toUpperCase();

/** "MO" of "Montag"; the full name in languages where two short names would be the same. */
export function shortWeekday(texts: RecurrenceTexts, weekday: Weekday) {
  const distinct = new Set(weekdayArray.map((day) => shorten(texts[day]))).size === weekdayArray.length;
  return distinct ? shorten(texts[weekday]) : texts[weekday];
}
