const minute = 60_000;
const hour = 60 * minute;
export const day = 24 * hour;

const iso = (time: number) => new Date(time).toISOString();

export const now = () => iso(Date.now());
export const minutesAgo = (count: number) => iso(Date.now() - count * minute);
export const hoursAgo = (count: number) => iso(Date.now() - count * hour);
export const daysAgo = (count: number) => iso(Date.now() - count * day);
export const inDays = (count: number) => iso(Date.now() + count * day);
