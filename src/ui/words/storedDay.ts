import dayjs from 'dayjs';

/** A birthday or a join date has no time of day. Noon in Greenwich is the same day in every time zone. */
export const storeDay = (day: Date) => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12)).toISOString();

/** Midnight or about noon in Greenwich. Earlier apps stored the moment of the choice. */
const withoutTime = /^(\d{4}-\d\d-\d\d)(T(00:00:00|1[0-3]:).*)?$/;

/** Noon of that day on this device. Some days have no midnight, where the clocks change then. */
export function storedDay(stored: unknown) {
  const day = typeof stored === 'string' && stored ? dayjs(stored.replace(withoutTime, '$1T12')) : undefined;
  return day?.isValid() ? noonOf(day.toDate()) : undefined;
}

/**
 * For a date wheel of the system. For days before 1970, it may know another time zone offset than the app's engine, and would show midnight
 * as the day before.
 */
export const noonOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);
