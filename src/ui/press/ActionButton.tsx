import type { ReactNode } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { BusyContent } from './BusyContent';
import { Touchable } from './Touchable';

const looks = {
  default: { button: 'items-center bg-active', text: 'text-white', busy: '#fff' },
  text: { button: 'bg-transparent', text: 'text-active', busy: theme.ACTIVE_INPUT },
  error: { button: 'items-center bg-error', text: 'text-white', busy: '#fff' },
};
const sizes = {
  sm: { button: 'rounded-lg px-3 py-1', text: 'font-medium text-sm' },
  md: { button: 'rounded-field px-5 py-2', text: 'font-medium text-sm' },
  lg: { button: 'min-h-field w-full items-center rounded-field px-5 py-2', text: 'font-bold text-base' },
};

interface Props {
  onPress?: () => unknown;
  text?: string;
  children?: ReactNode;
  variant?: keyof typeof looks;
  size?: keyof typeof sizes;
  textColor?: string;
  styleButton?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

export function ActionButton({ onPress, text, children, variant = 'default', size = 'md', textColor, styleButton, disabled = false }: Props) {
  const look = looks[variant];
  return (
    <Touchable hasText disabled={disabled} onPress={onPress} className={cn(look.button, sizes[size].button)} styles={styleButton}>
      {(busy) => (
        <BusyContent busy={busy} color={textColor ?? look.busy}>
          <Text className={cn('text-center', look.text, sizes[size].text)} style={textColor ? { color: textColor } : undefined}>
            {children}
            {text}
          </Text>
        </BusyContent>
      )}
    </Touchable>
  );
}
