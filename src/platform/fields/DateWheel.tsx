import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';

export interface DateWheelProps {
  date: Date;
  onChange: (date: Date) => void;
  /** Turns to a day, whatever the time, or to a time of that day. */
  mode?: 'date' | 'time';
  /** Of the member's language. */
  locale: string;
  /** What a screen reader says where the parts stand alone. */
  names: { day: string; month: string; year: string };
  /** Else this year is the last one. */
  lastYear?: number;
}

/** Five minutes a step, unless it starts between two of them. */
export const DateWheel = ({ date, onChange, mode = 'date', locale }: DateWheelProps) => {
  const [minuteInterval] = useState<1 | 5>(() => (date.getMinutes() % 5 === 0 ? 5 : 1));
  return (
    <DateTimePicker
      mode={mode}
      display="spinner"
      themeVariant="light"
      locale={locale}
      minuteInterval={minuteInterval}
      value={date}
      onValueChange={(_event, turned) => onChange(turned)}
    />
  );
};
