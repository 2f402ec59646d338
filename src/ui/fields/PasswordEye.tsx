import { getConfig } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';

const { theme } = getConfig();

interface Props {
  hidden?: boolean;
  /** The icon tells whether the characters are hidden. */
  changes?: boolean;
  onPress: () => void;
}

/** Shows and hides what is typed into a secret field, at the field's right end. */
export function PasswordEye({ hidden, changes = false, onPress }: Props) {
  const spoken = useSpokenNames();
  const isCrossed = changes && !hidden;
  return (
    <IconButton
      icon={isCrossed ? 'eye-off' : 'eye'}
      size={20}
      color={isCrossed ? theme.ICON_BORDER : theme.BUTTON_SECONDARY}
      label={spoken('showPassword')}
      aria-pressed={!hidden}
      onPress={onPress}
      className="absolute right-0.5 top-0.5"
    />
  );
}
