import dayjs from 'dayjs';

export type DateValue = string | number | Date;

/** In the device's time: "17.05.2024", "05.2024" or "2024-05-17". */
export function configDate(date: DateValue | null | undefined, mode: 'day' | 'month' = 'day', iso = false) {
  if (!date) return undefined;
  const read = dayjs(date);
  if (!read.isValid()) return '';
  if (iso) return read.format('YYYY-MM-DD');
  return read.format(mode === 'month' ? 'MM.YYYY' : 'DD.MM.YYYY');
}
