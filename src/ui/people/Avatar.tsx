import { View } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { PictureOr } from '@/ui/files/PictureOr';
import { Icon } from '@/ui/icons/Icon';

interface Props {
  image?: string;
  size?: number;
  className?: string;
}

/** A member's round photo, or a figure where there is none. */
export function Avatar({ image, size = 48, className }: Props) {
  return (
    <View
      className={cn('items-center justify-center overflow-hidden rounded-full web:overflow-visible border border-border bg-icon-background', className)}
      style={{ width: size, height: size }}
    >
      <PictureOr address={image}><Icon name="account" size={size * 0.7} color={theme.ICON_BORDER} /></PictureOr>
    </View>
  );
}
