import { isRecord } from '@/api/ResponseEnvelope';
import { idOf } from '@/state/events/eventCopies';
import { same } from '@/state/writing';
import { daysLater, daysUntil } from '../eventDays';
import type { EventFormValues } from './eventForm';

const keyOf = (entry: unknown) => idOf(entry as string | { _id?: string }) ?? JSON.stringify(entry);

/** The association adds ids and numbers to what was typed, and writes numbers its own way. */
function holds(stored: unknown, typed: unknown): boolean {
  if (typed === undefined || typed === '') return stored === undefined || stored === '';
  if (typeof typed !== 'object' || typed === null || typed instanceof Date) return String(stored) === String(typed);
  if (typeof stored !== 'object' || stored === null) return false;
  if (Array.isArray(typed) && typed.length !== (stored as unknown[]).length) return false;
  return Object.entries(typed).every(([name, value]) => holds((stored as Record<string, unknown>)[name], value));
}

function listOver(latest: unknown[], typed: unknown[], opened: unknown[]) {
  const find = (list: unknown[], entry: unknown) => list.find((each) => keyOf(each) === keyOf(entry));
  const added = latest.filter((entry) => !find(opened, entry));
  const own = typed.flatMap((entry) => {
    const before = find(opened, entry);
    if (before === undefined) return [added.find((each) => holds(each, entry)) ?? entry]; // an earlier try may have arrived
    const now = find(latest, entry);
    if (now === undefined) return same(entry, before) ? [] : [entry];
    return [over(now, entry, before)];
  });
  return [...own, ...added.filter((entry) => !own.includes(entry))];
}

function over(latest: unknown, typed: unknown, opened: unknown): unknown {
  if (same(typed, opened)) return latest;
  if (Array.isArray(latest) && Array.isArray(typed) && Array.isArray(opened)) return listOver(latest, typed, opened);
  if (typed instanceof Date || !isRecord(latest) || !isRecord(typed) || !isRecord(opened)) return typed;
  return Object.fromEntries(Object.keys({ ...latest, ...typed }).map((name) => [name, over(latest[name], typed[name], opened[name])]));
}

type Dates = Pick<EventFormValues, 'startDate' | 'endDate'>;

/** Day and time are laid over each other on their own: one organiser may move an event while another one lets it end later. */
function datesOver(latest: Dates, typed: Dates, opened: Dates): Dates {
  const day = daysUntil(typed.startDate) === daysUntil(opened.startDate) ? latest.startDate : typed.startDate;
  const onThatDay = ({ startDate, endDate }: Dates): Dates => {
    const days = daysUntil(day) - daysUntil(startDate);
    return { startDate: daysLater(startDate, days), endDate: endDate && daysLater(endDate, days) };
  };
  const { startDate, endDate } = over(onThatDay(latest), onThatDay(typed), onThatDay(opened)) as Dates;
  return { startDate, endDate: endDate && endDate < startDate ? startDate : endDate };
}

/** The latest event with what was changed in the form since it was `opened`. What others have changed stays. */
export const changedOver = (latest: EventFormValues, typed: EventFormValues, opened: EventFormValues) =>
  ({ ...(over(latest, typed, opened) as EventFormValues), ...datesOver(latest, typed, opened) });

/** Whether the latest event holds all that was changed in the form. */
export const isStored = (latest: EventFormValues, typed: EventFormValues, opened: EventFormValues) =>
  holds(latest, { ...changedOver(latest, typed, opened), emailToInvite: '' });
