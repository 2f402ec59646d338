import { useState } from 'react';
import { DatePicker } from '@/ui/fields/DatePicker';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { dateToString } from '@/ui/words/dateToString';
import { storeDay } from '@/ui/words/storedDay';

interface Props {
  label: string;
  /** The stored value: an instant, "3/2020", or any other text. */
  value?: string;
  /** Shown where the value is no month. */
  fallback?: string;
  /** The choice begins there or later. */
  from?: string;
  onChange: (month: string) => void;
}

function monthOf(stored?: string) {
  const [month, year] = dateToString(stored, 'MM.YYYY').split('.').map(Number);
  return month && year ? new Date(year, month - 1, 1) : undefined;
}

export function MonthField({ label, value, fallback, from, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectFieldInput label={label} value={dateToString(value, 'MM.YYYY', fallback)} onPress={() => setIsOpen(true)} />
      {isOpen && (
        <DatePicker
          showModal
          modalHandler={() => setIsOpen(false)}
          modalName="month"
          date={monthOf(value)}
          minimumDate={monthOf(from) ?? null}
          dateHandler={(_name, date) => onChange(storeDay(date))}
        />
      )}
    </>
  );
}
