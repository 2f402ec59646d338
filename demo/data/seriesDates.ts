import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { RRule, type Options } from 'rrule';
import type { RecurringConfig } from '../../src/api/EventRecord';
import type { Event } from './events';

dayjs.extend(utc);
dayjs.extend(timezone);

const day = 24 * 60 * 60_000;
const year = 365 * day;
const weekdays = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];

type Dated = Pick<Event, 'startDate' | 'endDate' | 'recurringConfig'> & Partial<Pick<Event, 'removedDates'>>;

const zoneOf = ({ recurringConfig }: Pick<Dated, 'recurringConfig'>) => recurringConfig?.tzid ?? 'Europe/Berlin';

/** The rule counts by the clock on the wall, which it takes for the one of Greenwich. */
const onTheWall = (date: string, zone: string) => dayjs(date).tz(zone).utc(true).toDate();
const inTime = (wall: Date, zone: string) => dayjs.tz(wall.toISOString().slice(0, 19), zone).toISOString();

/** A series lasts until its last day is over, whatever time of day its end names: the dates may have moved since. */
const lastMoment = (until: string, zone: string) => new Date(onTheWall(until, zone).setUTCHours(23, 59, 59, 0));

export function endsBeforeItBegins({ startDate, recurringConfig }: Pick<Dated, 'startDate' | 'recurringConfig'>) {
  const zone = zoneOf({ recurringConfig });
  return recurringConfig?.until ? lastMoment(recurringConfig.until, zone) < onTheWall(startDate, zone) : false;
}

function ruleOf(event: Dated): Partial<Options> {
  const { freq = RRule.WEEKLY, interval = 1, count, until, bysetpos, byweekday } = event.recurringConfig ?? {};
  const zone = zoneOf(event);
  return {
    freq,
    interval: Number(interval) || 1,
    dtstart: onTheWall(event.startDate, zone),
    count: count ? Number(count) : undefined,
    until: until ? lastMoment(until, zone) : undefined,
    bysetpos: bysetpos || undefined,
    byweekday: byweekday?.map((day) => RRule[day as 'MO']),
  };
}

/** The dates of a series, each at the same time of day. Without an end they go on for a year. */
export function seriesDates(event: Dated) {
  const zone = zoneOf(event);
  const length = Date.parse(event.endDate) - Date.parse(event.startDate);
  return new RRule(ruleOf(event))
    .between(new Date(0), new Date(Date.now() + year), true)
    .map((wall) => inTime(wall, zone))
    .filter((startDate) => !event.removedDates?.includes(startDate))
    .map((startDate) => ({ startDate, endDate: new Date(Date.parse(startDate) + length).toISOString() }));
}

/** As calendar files write it: its first date, its rule and what is left out. */
export const seriesLines = (event: Dated) => [
  ...new RRule({ ...ruleOf(event), tzid: zoneOf(event) }).toString().split('\n'),
  ...(event.removedDates ?? []).map((date) => `EXDATE:${date.replace(/[-:]|\.\d+/g, '')}`),
];

/**
 * Where the dates of a series go when one of them is put from `from` to `to`: all to the new time of day, and as many days on
 * as that one, unless the rule names other weekdays.
 */
export function movedWith(from: string, to: string, recurringConfig: RecurringConfig) {
  const zone = zoneOf({ recurringConfig });
  const { byweekday = [] } = recurringConfig;
  const wall = (date: string) => onTheWall(date, zone).getTime();
  const dayOf = (date: string) => Math.floor(wall(date) / day);
  const days = dayOf(to) - dayOf(from);
  const suits = (place: number) => byweekday.length === 0 || byweekday.includes(weekdays[new Date(place * day).getUTCDay()] ?? '');
  return (date: string) => {
    const before = dayOf(date);
    const place = suits(before + days) ? before + days : before;
    return inTime(new Date(place * day + (wall(to) % day)), zone);
  };
}
