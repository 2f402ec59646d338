interface TypedDate {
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

/** `Date` takes day 0 for the last day of the month before. */
const daysOf = (year: string, month: string) => new Date(Number(year), Number(month), 0).getDate();

export function wrongParts({ day, month, year }: TypedDate): DatePart[] {
  const monthIsRight = isWithin(month, 1, 12);
  const yearIsRight = isWithin(year, 1000, 2100);
  const days = monthIsRight ? daysOf(yearIsRight ? year : '2000', month) : 31;
  const right = { day: isWithin(day, 1, days), month: monthIsRight, year: yearIsRight };
  return (['day', 'month', 'year'] as const).filter((part) => !right[part]);
}

/** Changed one by one, 31 January would become 1 May on its way to 15 April. */
export function moveToDay(date: Date, { day, month, year }: TypedDate) {
  const moved = new Date(date);
  moved.setFullYear(Number(year), Number(month) - 1, Number(day));
  return moved;
}
