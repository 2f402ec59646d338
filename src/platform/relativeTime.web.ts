import type { TimeUnit } from './relativeTime';

type Numeric = 'auto' | 'always';

const formats = new Map<string, Intl.RelativeTimeFormat>();

/** Slow to create, and every row of a list wants one. */
function formatOf(language: string, numeric: Numeric) {
  const format = formats.get(language + numeric) ?? new Intl.RelativeTimeFormat(language, { numeric });
  formats.set(language + numeric, format);
  return format;
}

/** The browser knows the words. */
export const relativeTime = (language: string, amount: number, unit: TimeUnit) =>
  formatOf(language, amount === 0 ? 'auto' : 'always').format(amount, unit);
