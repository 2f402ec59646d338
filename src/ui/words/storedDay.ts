import dayjs from 'dayjs';

/**
 * A birthday or a join date has no time of day. Stored at noon in Greenwich and read from its first ten characters, it is the same
 * day in every time zone.
 */
export const storeDay = (day: Date) => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12)).toISOString();

/** When that day begins on this device. */
export function storedDay(stored: unknown) {
  const day = typeof stored === 'string' && stored ? dayjs(stored.replace(/^(\d{4}-\d\d-\d\d)T.*$/, '$1')) : undefined;
  return day?.isValid() ? day.toDate() : undefined;
}
