const shown = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric', second: 'numeric', hour12: false } as const;

/** What the clocks of a time zone show at a moment, as a date of this device. A zone that the device doesn't know counts as its own. */
export function clockIn(timeZone: string | undefined, moment: Date | string) {
  const date = new Date(moment);
  try {
    const numbers = new Intl.DateTimeFormat('en-US', { ...shown, timeZone }).format(date).match(/\d+/g) ?? [];
    const [month = 0, day = 0, year = 0, hour = 0, minute = 0, second = 0] = numbers.map(Number);
    return new Date(year, month - 1, day, hour % 24, minute, second);
  } catch {
    return date;
  }
}

/** The other way round: when the clocks there show that. */
export const momentIn = (timeZone: string | undefined, clock: Date) => new Date(2 * clock.getTime() - clockIn(timeZone, clock).getTime());
