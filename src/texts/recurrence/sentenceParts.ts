const isOne = (interval: number | string) => Number(interval) === 1;

/** " 2." of "every 2. week"; nothing when it is every week. */
export const step = (interval: number | string) => (isOne(interval) ? '' : ` ${interval}.`);

export const stepBefore = (interval: number | string) => (isOne(interval) ? '' : `${interval}. `);

/** Some languages also write a typed 1. */
export const exactStep = (interval: number | string) => (interval === 1 ? '' : ` ${interval}.`);

/** "15."; a word stands as it is. */
export const dayOfMonth = (day: string) => (day.length > 2 ? day : `${day}.`);

export const position = (bysetpos: number | string, last: string) => (Number(bysetpos) === -1 ? last : `${bysetpos}.`);

/** " on Monday, Tuesday and Friday"; nothing without days. */
export function onDays(days: string[] = [], on: string, and: string) {
  if (!days.length) return '';
  const others = days.slice(0, -1).join(', ');
  return ` ${on} ${others}${others && ` ${and} `}${days.at(-1)}`;
}

/** The ending of "every" goes with the frequency that follows it. */
export const ending = (freq: number | string, yearly = 's', others = 'n') =>
  Number(freq) === 2 ? '' : Number(freq) === 0 ? yearly : others;
