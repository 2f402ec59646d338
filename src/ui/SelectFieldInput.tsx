import { Text, View } from 'react-native';
import { getConfig } from '@/app/config';
import { cn } from './cn';
import { fieldBox } from './fieldBox';
import { formatString } from './formatString';
import { Icon } from './Icon';
import { Label } from './Label';
import { Touchable } from './Touchable';

const { theme } = getConfig();

interface Props {
  label: string;
  /** The text of the choice; without one the label stands in the field. */
  value?: string;
  onPress?: () => unknown;
  disabled?: boolean;
  /** A list drawn by the caller stands open right under the field. */
  isOpen?: boolean;
}

const shorten = (text: string) => (text.length > 30 ? formatString(29, text) : text);

/** A field whose value is picked elsewhere: the caller opens the picker. */
export const SelectFieldInput = ({ label, value = '', onPress, disabled = false, isOpen = false }: Props) => (
  <View className="w-full">
    {value.trim() ? <Label>{label}</Label> : null}
    <Touchable
      label={value.trim() ? `${label}: ${value}` : label}
      disabled={!disabled}
      onPress={onPress}
      className={cn(fieldBox, 'bg-background-primary', isOpen && 'rounded-br-none')}
    >
      <Text className={cn('shrink font-regular text-base', value && !disabled ? 'text-text' : 'text-muted')}>{shorten(value) || label}</Text>
      {!disabled && <Icon name={isOpen ? 'menu-up' : 'menu-down'} size={20} color={theme.BUTTON_SECONDARY} />}
    </Touchable>
  </View>
);
