import dayjs from 'dayjs';
import type { DateValue } from '@/ui/words/configDate';

/** Whole years on today's date. Who was born on 29 February is a year older on 1 March. */
export function getAge(birthday: DateValue) {
  const born = dayjs(birthday);
  const today = dayjs();
  if (!born.isValid()) return '';
  const isStillToCome = today.month() < born.month() || (today.month() === born.month() && today.date() < born.date());
  return String(Math.max(0, today.year() - born.year() - (isStillToCome ? 1 : 0)));
}
