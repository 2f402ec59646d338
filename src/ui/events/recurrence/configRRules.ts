import type { RecurringConfig } from '@/api/EventRecord';
import { weekdayArray, type RecurrenceTexts, type Weekday } from '@/texts/recurrence/RecurrenceTexts';
import { shortWeekday } from '@/texts/recurrence/shortWeekday';
import { configDate } from '@/ui/words/configDate';
import { clockIn, momentIn } from './clockIn';

/** The first four as rrule libraries number them. The last two are never stored. */
export enum eFrequency {
  YEARLY = 0,
  MONTHLY = 1,
  WEEKLY = 2,
  DAILY = 3,
  SINGLE = 8,
  CUSTOM = 9,
}

/** A rule while it's being edited, or as it is stored. A stored one has no `endType`: it ends by its `count` or `until`, if it has one. */
export interface RecurringRulesForm extends Omit<RecurringConfig, 'until'> {
  until?: Date | string;
  endType?: 'none' | 'count' | 'until';
}

export const weekdayOf = (date: Date | string): Weekday => weekdayArray[(new Date(date).getDay() + 6) % 7] ?? 'MO';

/** Which weekday of its month a date is, told from the first and, in the last week, from the last one. */
export function positionsOf(date: Date) {
  const position = Math.ceil(date.getDate() / 7);
  return [...(position <= 4 ? [position] : []), ...(position >= 4 ? [-1] : [])];
}

const inOrder = (days: readonly string[] = []) => weekdayArray.filter((day) => days.includes(day));

/** The day on which a series ends is one of its own time zone. */
function endOf({ endType, count, until, tzid }: RecurringRulesForm): Pick<RecurringConfig, 'count' | 'until'> {
  if (endType === 'until' && until) return { until: momentIn(tzid, new Date(new Date(until).setHours(23, 59, 59, 0))).toISOString() };
  return endType === 'count' ? { count } : {};
}

function endInWords({ count, until, tzid }: RecurringConfig, texts: RecurrenceTexts) {
  if (until) return ` (${texts.until} ${configDate(clockIn(tzid, until))}).`;
  // "5 Terminen" goes with "nach", which doesn't stand here.
  return count ? ` (${count} ${Number(count) > 1 ? texts.times : texts.time}).`.replace('Terminen', 'Termine') : '';
}

function inWords(rule: RecurringConfig, start: Date, texts: RecurrenceTexts) {
  const interval = rule.interval || 1;
  const days = inOrder(rule.byweekday);
  const [first = weekdayOf(start)] = days;
  switch (rule.freq) {
    case eFrequency.YEARLY: return texts.repeatedYearly({ interval });
    case eFrequency.MONTHLY: return rule.bysetpos
      ? texts.repeatedMonthlyBySetPos({ day: texts[first], interval, bysetpos: rule.bysetpos })
      : texts.repeatedMonthly({ day: String(start.getDate()), interval });
    case eFrequency.WEEKLY: return texts.repeatedWeekly({ interval, byweekday: days.map((day) => (days.length < 3 ? texts[day] : shortWeekday(texts, day))) });
    default: return texts.repeatedDaily({ interval });
  }
}

const ownZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

interface Given {
  startDate?: Date | string;
  rules?: RecurringRulesForm;
  labels: RecurrenceTexts;
  /** A single event can be pressed to repeat it, and says so. */
  isEditMode?: boolean;
}

function chosenRule({ freq, interval, bysetpos, byweekday, tzid = ownZone(), ...end }: RecurringRulesForm): RecurringConfig {
  const isOnWeekday = freq === eFrequency.MONTHLY && Boolean(interval && bysetpos);
  return {
    freq, interval, tzid, ...endOf({ ...end, tzid }),
    ...(isOnWeekday && { bysetpos, byweekday }),
    ...(freq === eFrequency.WEEKLY && byweekday?.length && { byweekday: inOrder(byweekday) }),
  };
}

const isStored = (rules: RecurringRulesForm): rules is RecurringConfig => !rules.endType;

/** A rule as it is stored. One that is stored already stays as it is, with all that others have put into it. A single event has none. */
export function ruleOf(rules: RecurringRulesForm = {}) {
  if (rules.freq === undefined || rules.freq === eFrequency.SINGLE) return undefined;
  return isStored(rules) ? rules : chosenRule(rules);
}

/** A rule as it is stored, empty for a single event, and as a sentence. */
// eslint-disable-next-line drawing/drawn-anew -- only where the rule alone is asked for
export function configRRules({ startDate = new Date(), rules = {}, labels, isEditMode = true }: Given) {
  const recurringConfig = ruleOf(rules);
  if (!recurringConfig) return { recurringConfig: {}, recurringLabel: rules.freq === undefined && isEditMode ? labels.notRepeatEdit : labels.notRepeat };
  const sentence = inWords(recurringConfig, clockIn(recurringConfig.tzid, startDate), labels);
  const end = endInWords(recurringConfig, labels);
  return { recurringConfig, recurringLabel: end ? sentence.replace(/\.$/, '') + end : sentence };
}
