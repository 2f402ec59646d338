import type { DateWheelProps } from './DateWheel';

const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);
const daysOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

const dateParts = ['day', 'month', 'year'] as const;
type DatePart = (typeof dateParts)[number];
type Part = DatePart | 'hour' | 'minute';

const partsOf = (locale: string): readonly DatePart[] =>
  new Intl.DateTimeFormat(locale).formatToParts().flatMap(({ type }) => dateParts.filter((part) => part === type));

/** "14", or "2 PM" in some languages. */
function hourIn(locale: string, hour: number) {
  const parts = new Intl.DateTimeFormat(locale, { hour: 'numeric' }).formatToParts(new Date(2000, 0, 1, hour));
  return parts.flatMap(({ type, value }) => (type === 'hour' || type === 'dayPeriod' ? [value] : [])).join(' ');
}

/** A list for each part. A phone's browser shows it as a wheel. */
export function DateWheel({ date, onChange, mode = 'date', locale, names, lastYear }: DateWheelProps) {
  const shown = { day: date.getDate(), month: date.getMonth(), year: date.getFullYear(), hour: date.getHours(), minute: date.getMinutes() };
  const steps = numbers(0, 11).map((step) => step * 5);
  const choices: Record<Part, number[]> = {
    day: numbers(1, daysOf(shown.year, shown.month)),
    month: numbers(0, 11),
    year: [...new Set([...numbers(1900, lastYear ?? new Date().getFullYear()), shown.year])].sort((one, other) => other - one),
    hour: numbers(0, 23),
    minute: [...new Set([...steps, shown.minute])].sort((one, other) => one - other),
  };
  const monthName = new Intl.DateTimeFormat(locale, { month: 'long' });
  const inWords: Partial<Record<Part, (choice: number) => string>> = {
    month: (choice) => monthName.format(new Date(2000, choice, 1)),
    hour: (choice) => hourIn(locale, choice),
    minute: (choice) => String(choice).padStart(2, '0'),
  };

  const turn = (part: Part, to: number) => {
    const next = { ...shown, [part]: to };
    const turned = new Date(date);
    turned.setFullYear(next.year, next.month, Math.min(next.day, daysOf(next.year, next.month)));
    if (mode === 'time') turned.setHours(next.hour, next.minute, 0, 0);
    onChange(turned);
  };

  return (
    <div className="flex flex-wrap justify-center gap-1 px-2">
      {(mode === 'time' ? (['hour', 'minute'] as const) : partsOf(locale)).map((part) => (
        <select
          key={part}
          aria-label={part === 'hour' || part === 'minute' ? new Intl.DisplayNames(locale, { type: 'dateTimeField' }).of(part) : names[part]}
          value={shown[part]}
          onChange={({ target }) => turn(part, Number(target.value))}
          className="h-[56px] min-w-0 cursor-pointer rounded-tile border border-solid border-border bg-white px-2 font-regular text-base text-text"
        >
          {choices[part].map((choice) => (
            <option key={choice} value={choice}>
              {inWords[part]?.(choice) ?? choice}
            </option>
          ))}
        </select>
      ))}
    </div>
  );
}
