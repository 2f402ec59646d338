import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { RRule, type Options } from 'rrule';
import type { Event } from './events';

dayjs.extend(utc);
dayjs.extend(timezone);

const year = 365 * 24 * 60 * 60_000;

type Dated = Pick<Event, 'startDate' | 'endDate' | 'recurringConfig'>;

const zoneOf = ({ recurringConfig }: Dated) => recurringConfig?.tzid ?? 'Europe/Berlin';

/** The rule counts by the clock on the wall, which it takes for the one of Greenwich. */
const onTheWall = (date: string, zone: string) => dayjs(date).tz(zone).utc(true).toDate();
const inTime = (wall: Date, zone: string) => dayjs.tz(wall.toISOString().slice(0, 19), zone).toISOString();

function ruleOf(event: Dated): Partial<Options> {
  const { freq = RRule.WEEKLY, interval = 1, count, until, bysetpos, byweekday } = event.recurringConfig ?? {};
  const zone = zoneOf(event);
  return {
    freq,
    interval: Number(interval) || 1,
    dtstart: onTheWall(event.startDate, zone),
    count: count ? Number(count) : undefined,
    until: until ? onTheWall(until, zone) : undefined,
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
    .map((startDate) => ({ startDate, endDate: new Date(Date.parse(startDate) + length).toISOString() }));
}

/** As calendar files write it: its first date and its rule. */
export const seriesLines = (event: Dated) => new RRule({ ...ruleOf(event), tzid: zoneOf(event) }).toString().split('\n');
