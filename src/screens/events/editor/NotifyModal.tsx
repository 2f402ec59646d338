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
  const { btn, eventLabels: { eventChangedModal: change, eventReminder: reminder } } = useLanguage();
  const isChange = type === 'change';
  const [choice, setChoice] = useState<NotifyAudience>(isChange && isEventHaveMembers ? 'only_confirmed' : 'nobody');
  const unchanged = <>{reminder.subTitleFirstPart}<Text className="font-bold">{reminder.not}</Text>{reminder.subTitleSecondPart}</>;
  const texts = isChange
    ? { title: change.title, question: change.subTitle, all: change.allInvited, others: change.onlyNotConfirmed, nobody: change.nobody }
    : { title: reminder.title, question: unchanged, all: reminder.allinvited, others: reminder.onlyNotConfirmed, nobody: reminder.no };
  const rows: [NotifyAudience, string][] = [
    ['all_invited', texts.all],
    ['only_confirmed', isEventHaveMembers ? change.onlyConfirmed : change.noConfirmationsYet],
    ['only_not_confirmed', texts.others],
    ['nobody', texts.nobody],
  ];

  return (
    <AlertModal showModal showCloseBtn modalTitle={texts.title} modalHandler={onClose}>
      <Text className="mb-4 text-center font-regular text-sm text-text">{texts.question}</Text>
      <RadioGroup label={texts.title} className="mb-4">
        {rows.map(([value, label]) => (
          <RadioButton key={value} item={{ label, value }} checked={choice === value} onChange={setChoice} disabled={value === 'only_confirmed' && !isEventHaveMembers} />
        ))}
      </RadioGroup>
      <ButtonBackground label={choice === 'nobody' ? btn.saveAndCloseBtn : btn.saveAndSendBtn} onPress={() => onSelect(choice)} />
    </AlertModal>
  );
}
