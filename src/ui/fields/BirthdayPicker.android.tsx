import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { noonOf } from '@/ui/words/storedDay';
import type { BirthdayPickerProps } from './BirthdayPicker';

/** Android shows its date wheel in a dialog of its own. */
export function BirthdayPicker({ birthday, showModal, closeModal, onSubmit }: BirthdayPickerProps) {
  const { btn, profileDetails } = useLanguage();
  const [date, setDate] = useState(() => noonOf(birthday ?? new Date()));

  const ask = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      title: profileDetails.birthday,
      positiveButton: { label: btn.saveBtn },
      negativeButton: { label: btn.cancelBtn },
      value: date,
      onValueChange: (_event, chosen) => {
        setDate(chosen);
        onSubmit(chosen);
        closeModal();
      },
      onDismiss: closeModal,
    }),
  );
  useEffect(() => {
    if (showModal) ask();
  }, [showModal]);
  return null;
}
