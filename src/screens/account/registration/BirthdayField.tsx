import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { BirthdayPicker } from '@/ui/fields/BirthdayPicker';
import { Button } from '@/ui/press/Button';
import { dateObj } from '@/ui/words/dateObj';
import type { SignUpValues } from './signUpData';

export function BirthdayField() {
  const { profileDetails, datePicker, key } = useLanguage();
  const { values: { birthday }, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SignUpValues>();
  const [isOpen, setIsOpen] = useState(false);

  const inWords = (date: Date) => `${String(date.getDate()).padStart(2, '0')}. ${dateObj[key].monthNames[date.getMonth()]} ${date.getFullYear()}`;
  const open = () => {
    void setFieldTouched('birthday');
    setIsOpen(true);
  };

  return (
    <>
      <Button
        variant="input"
        label={profileDetails.birthday}
        value={birthday ? inWords(birthday) : datePicker.selectDateLabel}
        touched={touched.birthday !== undefined}
        error={errors.birthday}
        onPress={open}
      />
      <BirthdayPicker showModal={isOpen} closeModal={() => setIsOpen(false)} onSubmit={(date) => void setFieldValue('birthday', date)} />
    </>
  );
}
