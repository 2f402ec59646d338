import { Text, View } from 'react-native';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';

interface Props<Value> {
  item: { label: string; value: Value };
  checked: boolean;
  onChange: (value: Value) => unknown;
  disabled?: boolean;
}

export const RadioButton = <Value,>({ item: { label, value }, checked, onChange, disabled = false }: Props<Value>) => (
  <Touchable
    hasText
    role="radio"
    aria-checked={checked}
    disabled={disabled}
    onPress={() => onChange(value)}
    className={cn('w-full flex-row items-center justify-start gap-3 px-1 py-1', disabled && 'opacity-40')}
  >
    <View className="h-5 w-5 items-center justify-center rounded-full border border-border">
      {checked && <View className="h-4 w-4 rounded-full bg-active" />}
    </View>
    <Text className="shrink font-heading-medium text-base text-text">{label}</Text>
  </Touchable>
);
