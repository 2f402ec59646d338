export interface TypedDate {
  day: string;
  month: string;
  year: string;
}

export type DatePart = keyof TypedDate;

const pad = (value: number, length: number) => String(value).padStart(length, '0');

export const typeDate = (date: Date): TypedDate => ({
  day: pad(date.getDate(), 2),
  month: pad(date.getMonth() + 1, 2),
  year: pad(date.getFullYear(), 4),
});

const isWithin = (text: string, least: number, most: number) => /^\d+$/.test(text) && Number(text) >= least && Number(text) <= most;

/** Zero months after January 0 is December: `Date` takes the last day of the month before for a day 0. */
const daysOf = (year: string, month: string) => new Date(Number(year), Number(month), 0).getDate();

/** The parts that make no date. */
export function wrongParts({ day, month, year }: TypedDate): DatePart[] {
  const monthIsRight = isWithin(month, 1, 12);
  const yearIsRight = isWithin(year, 1000, 2100);
  const days = monthIsRight ? daysOf(yearIsRight ? year : '2000', month) : 31;
  const right = { day: isWithin(day, 1, days), month: monthIsRight, year: yearIsRight };
  return (['day', 'month', 'year'] as const).filter((part) => !right[part]);
}

/** The typed day at the time of day of `date`. All parts at once: 31 January would leave April on the way to the 15th. */
export function moveToDay(date: Date, { day, month, year }: TypedDate) {
  const moved = new Date(date);
  moved.setFullYear(Number(year), Number(month) - 1, Number(day));
  return moved;
}
