import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import type { DateWheelProps } from './DateWheel';

/** Android shows its wheels in a dialog of its own, which opens at once. */
export function DateWheel({ date, onChange, mode = 'date' }: DateWheelProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({ mode, display: 'spinner', is24Hour: true, value: date, onValueChange: (_event, turned) => onChange(turned) }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}
