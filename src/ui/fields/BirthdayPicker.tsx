import { useState } from 'react';
import { View } from 'react-native';
import { DateWheel } from '@/platform/fields/DateWheel';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { SaveBar } from '@/ui/dialogs/SaveBar';
import { noonOf } from '@/ui/words/storedDay';

export interface BirthdayPickerProps {
  /** The date that the wheel shows first, by default today. */
  birthday?: Date;
  showModal: boolean;
  closeModal: () => void;
  onSubmit: (birthday: Date) => void;
}

export function BirthdayPicker({ birthday, showModal, closeModal, onSubmit }: BirthdayPickerProps) {
  const { profileDetails, datePickerComponent, key2 } = useLanguage();
  const [date, setDate] = useState(() => noonOf(birthday ?? new Date()));
  const save = () => {
    onSubmit(date);
    closeModal();
  };
  return (
    <DialogFrame
      isOpen={showModal}
      dropsIn
      title={profileDetails.birthday}
      header={<SaveBar title={profileDetails.birthday} onCancel={closeModal} onSave={save} />}
      onClose={closeModal}
      className="max-h-[310px] bg-white"
    >
      <View className="py-5">
        <DateWheel date={date} onChange={setDate} locale={key2} names={datePickerComponent} />
      </View>
    </DialogFrame>
  );
}
