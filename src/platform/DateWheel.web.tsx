import type { DateWheelProps } from './DateWheel';

type Part = keyof DateWheelProps['names'];

const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);
const daysOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** Day, month and year in the order of the language. */
const partsOf = (locale: string) =>
  new Intl.DateTimeFormat(locale).formatToParts().flatMap(({ type }) => (type === 'day' || type === 'month' || type === 'year' ? [type] : []));

/** Each part is a list of the browser, which a phone shows as a wheel. */
export function DateWheel({ date, onChange, locale, names }: DateWheelProps) {
  const shown = { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
  const choices = {
    day: numbers(1, daysOf(shown.year, shown.month)),
    month: numbers(0, 11),
    year: numbers(1900, new Date().getFullYear()).reverse(),
  };
  const monthName = new Intl.DateTimeFormat(locale, { month: 'long' });

  const turn = (part: Part, to: number) => {
    const next = { ...shown, [part]: to };
    const turned = new Date(date);
    turned.setFullYear(next.year, next.month, Math.min(next.day, daysOf(next.year, next.month)));
    onChange(turned);
  };

  return (
    <div className="flex justify-center gap-1 px-2">
      {partsOf(locale).map((part) => (
        <select
          key={part}
          aria-label={names[part]}
          value={shown[part]}
          onChange={({ target }) => turn(part, Number(target.value))}
          className="h-[56px] min-w-0 cursor-pointer rounded-tile border border-solid border-border bg-white px-2 font-regular text-base text-text"
        >
          {choices[part].map((choice) => (
            <option key={choice} value={choice}>
              {part === 'month' ? monthName.format(new Date(2000, choice, 1)) : choice}
            </option>
          ))}
        </select>
      ))}
    </div>
  );
}
