import { Text, View, type TextInputProps } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { EntryField } from './EntryField';

type Props = Omit<TextInputProps, 'style'> & {
  value: string;
  placeholder: string;
  error?: string;
  isFocused?: boolean;
  radius?: number;
};

export const DateInput = ({ error, isFocused, radius = 50, ...field }: Props) => (
  <View className="min-w-[25%] shrink grow">
    <EntryField
      keyboardType="numeric"
      aria-label={field.placeholder}
      aria-invalid={Boolean(error)}
      placeholderTextColor={theme.TEXT_PRIMARY}
      className={cn('max-h-[150px] px-2 text-center', error && 'border-error', isFocused && 'border-active')}
      style={{ borderRadius: radius }}
      {...field}
    />
    {error ? (
      <Text aria-live="polite" className="mt-1 text-center font-regular text-xs text-error">
        • {error}
      </Text>
    ) : null}
  </View>
);
