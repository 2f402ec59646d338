import dayjs, { type Dayjs } from 'dayjs';
import type { BirthdayEntry } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';

/** 20260517 in device time: 300 events are told apart by it at once. */
export const dayOf = (date: Date) => date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();

/** When an event begins on each of its days: at the same time of day, also when the clocks change. Only an end that is shown counts. */
function startsOf({ startDate, endDate, hideEndDate }: EventRecord) {
  const start = dayjs(startDate);
  if (!startDate || !start.isValid()) return [];
  const further = hideEndDate && endDate ? dayjs(endDate).startOf('day').diff(start.startOf('day'), 'day') : 0;
  return Array.from({ length: 1 + Math.min(3660, Math.max(0, further || 0)) }, (_none, days) => start.add(days, 'day'));
}

export interface DayEntries {
  events: EventRecord[];
  birthdays: BirthdayEntry[];
}

/** What is on, by the day. */
export function entriesByDay(events: readonly EventRecord[], birthdays: readonly BirthdayEntry[] = []) {
  const days = new Map<number, DayEntries>();
  const entriesOf = (date: Dayjs) => {
    const day = dayOf(date.toDate());
    const entries = days.get(day) ?? { events: [], birthdays: [] };
    days.set(day, entries);
    return entries;
  };
  for (const event of events) for (const start of startsOf(event)) entriesOf(start).events.push(event);
  for (const entry of birthdays) entriesOf(dayjs(entry.birthday)).birthdays.push(entry);
  return days;
}

/** An event on one of its days, or the heading of a day. */
export interface AgendaRow {
  key: string;
  date: Date;
  event?: EventRecord;
}

/** All events day by day, from today on. While further ones are to come, nothing stands behind the last one: they belong between. */
export function agendaRows(events: readonly EventRecord[], today: Date, hasMore: boolean): AgendaRow[] {
  const begin = dayjs(today).startOf('day').valueOf();
  const end = hasMore ? dayjs(events.at(-1)?.startDate).valueOf() : Infinity;
  const rows = events
    .flatMap((event) => startsOf(event).map((start) => ({ key: `${event._id} ${event.startDate} ${start.valueOf()}`, date: start.toDate(), event })))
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
