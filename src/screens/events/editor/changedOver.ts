import { over, same } from '@/state/records/over';
import { ruleOf } from '@/ui/events/recurrence/configRRules';
import { daysLater, daysUntil } from '../eventDays';
import type { EventFormValues } from './eventForm';
import { sentParts } from './eventPayload';

type Dates = Pick<EventFormValues, 'startDate' | 'endDate'>;

/** Day and time are laid over each other on their own: one organiser may move an event while another one lets it end later. */
function datesOver(latest: Dates, typed: Dates, opened: Dates): Dates {
  const day = over(daysUntil(latest.startDate), daysUntil(typed.startDate), daysUntil(opened.startDate));
  const onThatDay = ({ startDate, endDate }: Dates): Dates => {
    const days = day - daysUntil(startDate);
    return { startDate: daysLater(startDate, days), endDate: endDate && daysLater(endDate, days) };
  };
  const { startDate, endDate } = over(onThatDay(latest), onThatDay(typed), onThatDay(opened));
  return { startDate, endDate: endDate && endDate < startDate ? startDate : endDate };
}

const asSent = (values: EventFormValues) => ({ ...values, parts: sentParts(values.parts), recurringRules: ruleOf(values.recurringRules) }) as EventFormValues;

/** What was typed over the event as it is by now, for the form. */
export const typedOver = (latest: EventFormValues, typed: EventFormValues, opened: EventFormValues): EventFormValues =>
  ({ ...over(latest, typed, opened), ...datesOver(latest, typed, opened) });

/**
 * The latest event with what was changed in the form since it was opened, and since each try that got no answer: those are `before`. What others
 * have changed stays.
 */
export const changedOver = (latest: EventFormValues, typed: EventFormValues, ...before: EventFormValues[]) =>
  before.reduce((event, each) => typedOver(event, asSent(typed), asSent(each)), asSent(latest));

/** Whether the latest event holds all that was changed in the form. */
export const isStored = (latest: EventFormValues, typed: EventFormValues, ...before: EventFormValues[]) =>
  same(changedOver(latest, typed, ...before), asSent(latest));
