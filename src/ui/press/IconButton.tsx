import { cn } from '@/ui/cn';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Touchable } from './Touchable';

interface Props {
  icon: IconName;
  label: string;
  onPress?: () => unknown;
  size?: number;
  color?: string;
  disabled?: boolean;
  className?: string;
}

export const IconButton = ({ icon, size, color, disabled = false, className, ...rest }: Props) => (
  <Touchable {...rest} disabled={disabled} className={cn('h-touch w-touch items-center rounded-full', disabled && 'opacity-40', className)}>
    <Icon name={icon} size={size} color={color} />
  </Touchable>
);
