import { isRecord } from '@/api/ResponseEnvelope';
import { idOf } from '@/state/session/me';
import { same } from '@/state/writing';
import { ruleOf } from '@/ui/events/recurrence/configRRules';
import { daysLater, daysUntil } from '../eventDays';
import type { EventFormValues } from './eventForm';
import { sentParts } from './eventPayload';

type Fields = Record<string, unknown>;

const keyOf = (entry: unknown) => idOf(entry as string | { _id?: string }) ?? JSON.stringify(entry);

const textOf = (value: unknown = '') => String(value);

function listOver(latest: unknown[] = [], typed: unknown[], opened: unknown[] = []) {
  const find = (list: unknown[], entry: unknown) => list.find((each) => keyOf(each) === keyOf(entry));
  const added = latest.filter((entry) => !find(opened, entry));
  const own = typed.flatMap((entry) => {
    const [now, before] = [find(latest, entry), find(opened, entry)];
    if (now) return [before ? over(now, entry, before) : now];
    if (same(entry, before)) return []; // others have removed it
    return [added.find((each) => same(over(each, entry), each)) ?? entry]; // an earlier try may have arrived
  });
  return [...own, ...added.filter((entry) => !own.includes(entry))];
}

const recordOver = (latest: Fields = {}, typed: Fields, opened: Fields = {}) =>
  Object.fromEntries(Object.keys({ ...latest, ...typed }).map((name) => [name, over(latest[name], typed[name], opened[name])]));

/** The same as `latest` if that holds all changes. The association leaves out what is empty, and writes numbers its own way. */
function over(latest: unknown, typed: unknown, opened?: unknown): unknown {
  if (same(typed, opened)) return latest;
  if (Array.isArray(typed)) return listOver(latest as unknown[], typed, opened as unknown[]);
  if (isRecord(typed) && !(typed instanceof Date)) return recordOver(latest as Fields, typed, opened as Fields);
  return textOf(typed) === textOf(latest) ? latest : typed;
}

type Dates = Pick<EventFormValues, 'startDate' | 'endDate'>;

/** Day and time are laid over each other on their own: one organiser may move an event while another one lets it end later. */
function datesOver(latest: Dates, typed: Dates, opened: Dates): Dates {
  const day = over(daysUntil(latest.startDate), daysUntil(typed.startDate), daysUntil(opened.startDate)) as number;
  const onThatDay = ({ startDate, endDate }: Dates): Dates => {
    const days = day - daysUntil(startDate);
    return { startDate: daysLater(startDate, days), endDate: endDate && daysLater(endDate, days) };
  };
  const { startDate, endDate } = over(onThatDay(latest), onThatDay(typed), onThatDay(opened)) as Dates;
  return { startDate, endDate: endDate && endDate < startDate ? startDate : endDate };
}

const asSent = (values: EventFormValues) => ({ ...values, parts: sentParts(values.parts) });

/** The latest event with what was changed in the form since it was `opened`. What others have changed stays. */
export const changedOver = (latest: EventFormValues, typed: EventFormValues, opened: EventFormValues) =>
  ({ ...(over(asSent(latest), asSent(typed), asSent(opened)) as EventFormValues), ...datesOver(latest, typed, opened) });

/** Whether the latest event holds all that was changed in the form. */
export const isStored = (latest: EventFormValues, typed: EventFormValues, opened: EventFormValues) =>
  same(changedOver(latest, { ...typed, recurringRules: ruleOf(typed.recurringRules) }, opened), asSent(latest));
