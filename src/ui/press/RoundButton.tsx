import { View } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { BusyContent } from './BusyContent';
import { Touchable } from './Touchable';

interface Props {
  icon: IconName;
  label: string;
  onPress?: () => unknown;
  /** The visible size, 30 to 45 points. The pressable area is never smaller than a fingertip. */
  size?: number;
  color?: string;
  background?: string;
  disabled?: boolean;
  /** See Touchable. */
  isBusy?: boolean;
  className?: string;
}

export function RoundButton({ icon, size = 40, color = '#fff', background = theme.BUTTON_PRIMARY, disabled = false, className, ...rest }: Props) {
  const ink = disabled ? theme.ICON_BORDER : color;
  return (
    <Touchable {...rest} disabled={disabled} className={cn('items-center self-start rounded-full', className)}>
      {(busy) => (
        <View
          className="items-center justify-center rounded-full"
          style={{ width: size, height: size, backgroundColor: disabled ? theme.BACKGROUND_SECONDARY : background }}
        >
          <BusyContent busy={busy} color={ink}>
            <Icon name={icon} size={Math.round(size * 0.6)} color={ink} />
          </BusyContent>
        </View>
      )}
    </Touchable>
  );
}
