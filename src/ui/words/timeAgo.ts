import dayjs from 'dayjs';
import { device } from '@/platform/device/device';
import { relativeTime, type TimeUnit } from '@/texts/relativeTime';
import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import type { DateValue } from './configDate';

const day = 24 * 60 * 60;
/** No seconds: they would be wrong as soon as they are read. */
const seconds: [TimeUnit, number][] = [
  ['year', 365.25 * day],
  ['month', 30.44 * day],
  ['week', 7 * day],
  ['day', day],
  ['hour', 60 * 60],
];

/** "vor 3 Tagen". `now` comes from `useNow`, which follows the servers' clock. A date in the future counts as now, unless `allowFuture` is set. */
export function timeAgo(date: DateValue, now: number, languageCode: LanguageCode = 'GER', allowFuture = false) {
  const away = dayjs(date).diff(now + device.clockOffset) / 1000;
  if (Number.isNaN(away)) return '';
  const difference = allowFuture ? away : Math.min(away, 0);
  const [unit, length] = seconds.find(([, least]) => Math.abs(difference) >= least) ?? ['minute', 60];
  return relativeTime(languageCodes[languageCode], Math.trunc(difference / length), unit);
}
