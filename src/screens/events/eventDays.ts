import dayjs from 'dayjs';
import type { BirthdayEntry } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { formatDate } from '@/ui/events/formatDate';
import { storedDay } from '@/ui/words/storedDay';

/** Such as 20260517, in device time. */
export const dayOf = (date: Date) => date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();

/** Where the clocks change, a day is no 24 hours long: days are counted as in Greenwich. */
export const daysUntil = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;

export function daysLater(date: Date, days: number) {
  const later = new Date(date);
  later.setDate(date.getDate() + days);
  return later;
}

/**
 * When an event begins on its first day, and on each further one from `first` to `last`: an open end may be stored as the year 9999.
 * Only an end that is shown counts.
 */
function startsOf({ startDate, endDate, hideEndDate }: EventRecord, first: Date, last: Date) {
  const start = dayjs(startDate).toDate();
  if (!startDate || Number.isNaN(start.getTime())) return [];
  const end = hideEndDate && endDate ? dayjs(endDate).toDate() : start;
  const from = Math.max(1, daysUntil(first) - daysUntil(start));
  const to = Math.min(daysUntil(end), daysUntil(last)) - daysUntil(start);
  const further = Array.from({ length: Math.max(0, to - from + 1) || 0 }, (_none, place) => daysLater(start, from + place));
  return [start, ...further];
}

/** The start of an event that began before `day`, with its date: on a further day the time alone would be wrong. */
export const earlierStart = ({ startDate }: EventRecord, day: number) => (startDate && dayOf(dayjs(startDate).toDate()) < day ? formatDate(startDate) : undefined);

/** From the Monday before a month begins to the Sunday after its end. */
export function weeksOf(month: number) {
  const [year, number] = [new Date(month).getFullYear(), new Date(month).getMonth()];
  const daysBefore = (new Date(year, number, 1).getDay() + 6) % 7;
  const weeks = Math.ceil((daysBefore + new Date(year, number + 1, 0).getDate()) / 7);
  return Array.from({ length: weeks * 7 }, (_none, place) => new Date(year, number, 1 + place - daysBefore));
}

export interface DayEntries {
  events: EventRecord[];
  birthdays: BirthdayEntry[];
}

/** What is on in the weeks of a month, by the day. */
export function entriesByDay(month: number, events: readonly EventRecord[], birthdays: readonly BirthdayEntry[] = []) {
  const days = new Map<number, DayEntries>();
  const entriesOf = (date: Date) => {
    const entries = days.get(dayOf(date)) ?? { events: [], birthdays: [] };
    days.set(dayOf(date), entries);
    return entries;
  };
  const weeks = weeksOf(month);
  const [first = new Date(month), last = first] = [weeks[0], weeks.at(-1)];
  for (const event of events) for (const start of startsOf(event, first, last)) entriesOf(start).events.push(event);
  for (const entry of birthdays) entriesOf(storedDay(entry.birthday) ?? new Date(NaN)).birthdays.push(entry);
  return days;
}

/** An event on one of its days, or the heading of a day. */
export interface AgendaRow {
  key: string;
  date: Date;
  event?: EventRecord;
}

/**
 * All events day by day, from today on: further days of an event up to a year ahead. While further events are to come, nothing
 * stands behind the last one: they belong between.
 */
export function agendaRows(events: readonly EventRecord[], today: Date, hasMore: boolean): AgendaRow[] {
  const begin = dayjs(today).startOf('day').valueOf();
  const end = hasMore ? dayjs(events.at(-1)?.startDate).valueOf() : Infinity;
  const rows = events
    .flatMap((event) => startsOf(event, today, daysLater(today, 365)).map((date) => ({ key: `${event._id} ${event.startDate} ${date.getTime()}`, date, event })))
    .filter(({ date }) => date.getTime() >= begin && date.getTime() <= end)
    .sort((one, other) => one.date.getTime() - other.date.getTime());
  let last = 0;
  return rows.flatMap((row) => {
    const day = dayOf(row.date);
    if (day === last) return [row];
    last = day;
    return [{ key: String(day), date: row.date }, row];
  });
}
