import { Text, View } from 'react-native';
import { getConfig } from '@/app/config';
import { cn } from './cn';
import { Icon } from './Icon';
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

const shorten = (text: string) => (text.length > 30 ? `${text.slice(0, 29)}...` : text);

/** A field whose value is picked elsewhere: the caller opens the picker. */
export const SelectFieldInput = ({ label, value = '', onPress, disabled = false, isOpen = false }: Props) => (
  <View className="w-full">
    {value.trim() ? <Text className="mb-1 ml-3 font-regular text-sm tracking-[0.5px] text-muted">{label}</Text> : null}
    <Touchable
      label={value.trim() ? `${label}: ${value}` : label}
      disabled={!disabled}
      onPress={onPress}
      className={cn(
        'min-h-field w-full flex-row items-center justify-between rounded-field border border-border bg-background-primary py-2 pl-4 pr-3',
        isOpen && 'rounded-br-none',
      )}
    >
      <Text className={cn('shrink font-regular text-base', value && !disabled ? 'text-text' : 'text-muted')}>{shorten(value) || label}</Text>
      {!disabled && <Icon name={isOpen ? 'menu-up' : 'menu-down'} size={20} color={theme.BUTTON_SECONDARY} />}
    </Touchable>
  </View>
);
