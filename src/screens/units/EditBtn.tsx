/*
 * A round button with a pencil while reading and a check while editing, or nothing when showButton
 * is false. The mode belongs to the parent, and a press only calls onPress.
 */
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { RoundButton } from '@/ui/press/RoundButton';

interface Props {
  showButton: boolean;
  editMode: boolean;
  onPress: () => unknown;
}

/** Begins and ends the editing. */
export function EditBtn({ showButton, editMode, onPress }: Props) {
  // The hooks stand before the test of showButton, because they have to run on each render.
  const { btn } = useLanguage();
  const spoken = useSpokenNames();
  return showButton ? (
    <RoundButton
      icon={editMode ? 'check' : 'pencil-outline'}
      size={36}
      background={getConfig().theme.ACTIVE_INPUT}
      label={editMode ? btn.saveBtn : spoken('edit')}
      onPress={onPress}
    />
  ) : null;
}
