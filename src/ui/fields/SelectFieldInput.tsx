import { ActivityIndicator, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { formatString } from '@/ui/words/formatString';
import { fieldBox } from './fieldBox';
import { Label } from './Label';

interface Props {
  label: string;
  /** The chosen text. Without one, the field shows the label. */
  value?: string;
  onPress?: () => unknown;
  disabled?: boolean;
  /** The caller shows a list right under the field. */
  isOpen?: boolean;
  /** The choice is being saved. */
  busy?: boolean;
}

const shorten = (text: string) => (text.length > 30 ? formatString(29, text) : text);

export const SelectFieldInput = ({ label, value = '', onPress, disabled = false, isOpen = false, busy = false }: Props) => (
  <View className="w-full">
    {value.trim() ? <Label>{label}</Label> : null}
    <Touchable
      label={value.trim() ? `${label}: ${value}` : label}
      disabled={disabled}
      onPress={onPress}
      className={cn(fieldBox, 'bg-background-primary', isOpen && 'rounded-br-none')}
    >
      <Text className={cn('shrink font-regular text-base', value && !disabled ? 'text-text' : 'text-muted')}>{shorten(value) || label}</Text>
      {busy && <ActivityIndicator aria-label={label} size="small" color={theme.BUTTON_SECONDARY} />}
      {!disabled && !busy && <Icon name={isOpen ? 'menu-up' : 'menu-down'} size={20} color={theme.BUTTON_SECONDARY} />}
    </Touchable>
  </View>
);
