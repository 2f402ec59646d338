import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { RoundButton } from './RoundButton';

interface Props {
  showButton: boolean;
  editMode: boolean;
  onPress: () => unknown;
  size?: number;
  disabled?: boolean;
}

/** Begins and ends the editing. */
export function EditBtn({ showButton, editMode, size = 36, ...button }: Props) {
  const { btn } = useLanguage();
  const spoken = useSpokenNames();
  return showButton ? (
    <RoundButton
      {...button}
      icon={editMode ? 'check' : 'pencil-outline'}
      size={size}
      background={theme.ACTIVE_INPUT}
      label={editMode ? btn.saveBtn : spoken('edit')}
    />
  ) : null;
}
