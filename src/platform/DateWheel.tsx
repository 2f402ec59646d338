import DateTimePicker from '@react-native-community/datetimepicker';

export interface DateWheelProps {
  date: Date;
  onChange: (date: Date) => void;
  /** Of the member's language. */
  locale: string;
  /** What a screen reader says where the parts stand alone. */
  names: { day: string; month: string; year: string };
}

/** Turns to a day, whatever the time. */
export const DateWheel = ({ date, onChange, locale }: DateWheelProps) => (
  <DateTimePicker mode="date" display="spinner" themeVariant="light" locale={locale} value={date} onValueChange={(_event, turned) => onChange(turned)} />
);
