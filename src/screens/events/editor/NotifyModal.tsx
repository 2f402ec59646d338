import { useState } from 'react';
import { Text } from 'react-native';
import type { NotifyAudience } from '@/api/events';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface Props {
  type: 'change' | 'reminder';
  /** How many have registered. */
  isEventHaveMembers: number;
  onSelect: (audience: NotifyAudience) => void;
  onClose: () => void;
}

/** Asks who is told of the event. */
export function NotifyModal({ type, isEventHaveMembers, onSelect, onClose }: Props) {
  const { btn, eventLabels: { eventChangedModal, eventReminder } } = useLanguage();
  const isChange = type === 'change';
  const [choice, setChoice] = useState<NotifyAudience>(isChange && isEventHaveMembers ? 'only_confirmed' : 'nobody');
  const rows: [NotifyAudience, string][] = [
    ['all_invited', isChange ? eventChangedModal.allInvited : eventReminder.allinvited],
    ['only_confirmed', isEventHaveMembers ? eventChangedModal.onlyConfirmed : eventChangedModal.noConfirmationsYet],
    ['only_not_confirmed', isChange ? eventChangedModal.onlyNotConfirmed : eventReminder.onlyNotConfirmed],
    ['nobody', isChange ? eventChangedModal.nobody : eventReminder.no],
  ];
  const title = isChange ? eventChangedModal.title : eventReminder.title;

  return (
    <AlertModal showModal showCloseBtn modalTitle={title} modalHandler={onClose}>
      <Text className="mb-4 text-center font-regular text-sm text-text">
        {isChange ? eventChangedModal.subTitle : (
          <>
            {eventReminder.subTitleFirstPart}
            <Text className="font-bold">{eventReminder.not}</Text>
            {eventReminder.subTitleSecondPart}
          </>
        )}
      </Text>
      <RadioGroup label={title} className="mb-4">
        {rows.map(([value, label]) => (
          <RadioButton key={value} item={{ label, value }} checked={choice === value} onChange={setChoice} disabled={value === 'only_confirmed' && !isEventHaveMembers} />
        ))}
      </RadioGroup>
      <ButtonBackground label={choice === 'nobody' ? btn.saveAndCloseBtn : btn.saveAndSendBtn} onPress={() => onSelect(choice)} />
    </AlertModal>
  );
}
