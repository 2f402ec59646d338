import { useState } from 'react';
import { Text, View } from 'react-native';
import { DateWheel } from '@/platform/DateWheel';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Touchable } from '@/ui/press/Touchable';
import { noonOf } from '@/ui/words/noonOf';

export interface BirthdayPickerProps {
  /** Where the wheel starts, else today. */
  birthday?: Date;
  showModal: boolean;
  closeModal: () => void;
  onSubmit: (birthday: Date) => void;
}

/** Keeps the date last turned to. Only saving hands it on. */
export function BirthdayPicker({ birthday, showModal, closeModal, onSubmit }: BirthdayPickerProps) {
  const { btn, profileDetails, datePickerComponent, key2 } = useLanguage();
  const [date, setDate] = useState(() => noonOf(birthday ?? new Date()));
  if (!showModal) return null;

  const save = () => {
    onSubmit(date);
    closeModal();
  };
  const action = (label: string, onPress: () => void) => (
    <Touchable hasText onPress={onPress} className="px-3 py-3">
      <Text className="font-medium text-sm text-button">{label}</Text>
    </Touchable>
  );
  const header = (
    <View className="flex-row items-center justify-between border-b border-surface bg-white">
      {action(btn.cancelBtn, closeModal)}
      <Text role="heading" className="shrink py-2 text-center font-heading-bold text-sm text-text">
        {profileDetails.birthday}
      </Text>
      {action(btn.saveBtn, save)}
    </View>
  );

  return (
    <DialogFrame dropsIn title={profileDetails.birthday} header={header} onClose={closeModal} className="max-h-[310px] bg-white">
      <View className="py-5">
        <DateWheel date={date} onChange={setDate} locale={key2} names={datePickerComponent} />
      </View>
    </DialogFrame>
  );
}
