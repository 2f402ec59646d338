export const weekdayArray = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'] as const;

export type Weekday = (typeof weekdayArray)[number];

interface Frequency {
  /** the noun: week */
  single: string;
  /** the adverb: weekly */
  regular: string;
}

/** A typed number may be a text. */
type Typed = number | string;

/** The words of recurring events. No screen reads the optional ones. */
export interface RecurrenceTexts
  extends Record<Weekday, string>,
    Record<'YEARLY' | 'MONTHLY' | 'WEEKLY' | 'DAILY' | 'SINGLE' | 'CUSTOM', Frequency> {
  title: string;
  freq?: string;
  interval: string;
  notRepeat: string;
  notRepeatEdit: string;
  every?: string;
  month?: string;
  week?: string;
  last?: string;
  on: string;
  everyMonthOn?: string;
  ofTheMonth?: string;
  editLabel: string;
  thisDate: string;
  thisDateAndFollowing: string;
  allDates: string;
  after: string;
  time: string;
  times: string;
  neverEnds: string;
  until: string;
  repeatedDefault: (rule: { frequency: string; freq: Typed }) => string;
  /** `day`: of the month */
  repeatedMonthly: (rule: { day: string; interval: Typed }) => string;
  /** `day`: a weekday; `bysetpos`: which of them in the month, -1 for the last */
  repeatedMonthlyBySetPos: (rule: { day: string; interval: Typed; bysetpos: Typed }) => string;
  repeatedYearly: (rule: { interval: Typed }) => string;
  repeatedWeekly: (rule: { interval: Typed; byweekday?: string[] }) => string;
  repeatedDaily: (rule: { interval: Typed }) => string;
}
