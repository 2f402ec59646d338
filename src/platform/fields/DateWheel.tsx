import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';

export interface DateWheelProps {
  date: Date;
  onChange: (date: Date) => void;
  /** "date" keeps the time of `date`, and "time" keeps its day. */
  mode?: 'date' | 'time';
  locale: string;
  /** For screen readers. */
  names: { day: string; month: string; year: string };
  lastYear?: number;
}

/** In steps of five minutes, unless it begins between two of them. */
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
