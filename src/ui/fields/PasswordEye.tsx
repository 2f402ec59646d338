import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';

interface Props {
  hidden?: boolean;
  /** The icon changes with `hidden`. */
  changes?: boolean;
  onPress: () => void;
}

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
