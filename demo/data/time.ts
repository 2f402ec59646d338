const hour = 60 * 60_000;
const day = 24 * hour;

const iso = (time: number) => new Date(time).toISOString();

export const now = () => iso(Date.now());
export const hoursAgo = (count: number) => iso(Date.now() - count * hour);
export const daysAgo = (count: number) => iso(Date.now() - count * day);
/** At a full hour, as events begin. */
export const inDays = (count: number, hour = 18) => iso(new Date(Date.now() + count * day).setHours(hour, 0, 0, 0));
/** As the back end words it inside of texts: 24.12.2026 18:30 */
export const worded = (date: string) =>
  new Date(date).toLocaleString('de-DE', { dateStyle: 'medium', timeStyle: 'short' }).replace(',', '');
