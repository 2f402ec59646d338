import { useState, type ComponentProps } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { Button } from '@/ui/press/Button';
import { dayInWords } from '@/ui/words/dayInWords';
import { BirthdayPicker } from './BirthdayPicker';

interface Props extends Pick<ComponentProps<typeof Button>, 'touched' | 'error' | 'unverifiedFields'> {
  value?: Date;
  onChange: (birthday: Date) => void;
  onOpen: () => void;
}

export function BirthdayField({ value, onChange, onOpen, ...state }: Props) {
  const { profileDetails, datePicker, key } = useLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    onOpen();
    setIsOpen(true);
  };
  return (
    <>
      <Button variant="input" label={profileDetails.birthday} value={value ? dayInWords(value, key) : datePicker.selectDateLabel} onPress={open} {...state} />
      <BirthdayPicker key={value?.getTime()} birthday={value} showModal={isOpen} closeModal={() => setIsOpen(false)} onSubmit={onChange} />
    </>
  );
}
