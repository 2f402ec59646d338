import type { TimeUnit } from './relativeTime';

/** The browser knows the words. */
export const relativeTime = (language: string, amount: number, unit: TimeUnit) =>
  new Intl.RelativeTimeFormat(language, { numeric: amount === 0 ? 'auto' : 'always' }).format(amount, unit);
