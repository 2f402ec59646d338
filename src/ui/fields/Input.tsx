import { useId, useState, type Ref } from 'react';
import { Text, View, type TextInput, type TextInputProps } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { EntryField } from './EntryField';
import { Label } from './Label';
import { PasswordEye } from './PasswordEye';
import { tiedError } from './tiedError';

type Props = Omit<TextInputProps, 'style' | 'secureTextEntry'> & {
  value: string;
  /** Also stands above the filled field, unless there is a `label`. */
  placeholder: string;
  label?: string;
  /** Hides `error` while the member types. */
  isFocused?: boolean;
  error?: string;
  /** Hides what is typed, and shows an eye to reveal it. */
  security?: boolean;
  hint?: string;
  radius?: number;
  innerRef?: Ref<TextInput>;
};

/** A text field whose text, focus and error belong to the screen. */
export function Input({ label, isFocused, error, security, hint, radius = 50, innerRef, className, ...field }: Props) {
  const [hidden, setHidden] = useState(security);
  const errorId = useId();
  const message = isFocused ? undefined : error;
  const caption = label || (field.value.trim() && field.placeholder);

  return (
    <View className="w-full">
      {caption ? <Label>{caption}</Label> : null}
      <View>
        <EntryField
          ref={innerRef}
          aria-label={label || field.placeholder}
          aria-invalid={Boolean(message)}
          {...tiedError(errorId, message)}
          secureTextEntry={hidden}
          autoCorrect={security ? false : undefined}
          className={cn('max-h-[150px]', isFocused && 'border-active', security && 'pr-12', className)}
          style={{ borderRadius: radius }}
          {...field}
        />
        {security && <PasswordEye hidden={hidden} onPress={() => setHidden(!hidden)} />}
      </View>
      {hint ? (
        <View className="mt-1 flex-row items-center px-3">
          <Icon name="information-outline" size={16} color={theme.TEXT_SECONDARY} />
          <Text className="ml-1 shrink font-regular text-xs text-muted">{hint}</Text>
        </View>
      ) : null}
      {message ? (
        <Text id={errorId} aria-live="polite" className="mb-5 mt-1 px-3 font-regular text-sm text-error">
          • {message}
        </Text>
      ) : null}
    </View>
  );
}
