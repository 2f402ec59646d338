import { useId, useState, type Ref } from 'react';
import { View, type BlurEvent, type FocusEvent, type StyleProp, type TextInput, type TextInputProps, type TextStyle } from 'react-native';
import type { UnverifiedField } from '@/api/UserProfile';
import { townField } from '@/platform/fields/townField';
import { cn } from '@/ui/cn';
import { EntryField } from './EntryField';
import { ErrorLabel } from './ErrorLabel';
import { Label } from './Label';
import { PasswordEye } from './PasswordEye';
import { withoutBlanks } from './patterns';
import { tiedError } from './tiedError';
import { UnverifiedStrip } from './UnverifiedStrip';

/** iOS has other names for the kinds of fields than Android and browsers. */
const autoComplete = {
  name: 'name',
  givenName: 'given-name',
  familyName: 'family-name',
  emailAddress: 'email',
  password: 'current-password',
  newPassword: 'new-password',
  postalCode: 'postal-code',
  addressCity: townField,
} satisfies Record<string, TextInputProps['autoComplete']>;

const hasNoBlanks = new Set(['email', 'emailRepeat', 'password']);

type Props = Pick<TextInputProps, 'secureTextEntry' | 'multiline' | 'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'onSubmitEditing' | 'editable'> & {
  name: string;
  value?: string | number;
  onChange?: (text: string) => void;
  onBlur?: (event: BlurEvent) => void;
  onFocus?: (event: FocusEvent) => void;
  error?: string;
  touched?: boolean;
  placeholder: string;
  /** The caption. Without it, the placeholder also stands above the field. */
  label?: string;
  type?: keyof typeof autoComplete;
  /** A password that the app has made: it is readable at first. */
  startsShown?: boolean;
  /** A stored password: it may be used, but not read, by whoever holds the device. */
  staysHidden?: boolean;
  innerRef?: Ref<TextInput>;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
  /** The new value of this field that still waits for its confirmation. */
  unverifiedFields?: UnverifiedField;
};

export function FormInput(props: Props) {
  const { name, value = '', onChange, onBlur, onFocus, error, touched, placeholder, label, type, secureTextEntry, startsShown = false, staysHidden, multiline, innerRef, disabled, editable, style, unverifiedFields, ...field } = props;
  const [hidden, setHidden] = useState(secureTextEntry && !startsShown);
  const errorId = useId();
  const caption = label || placeholder;
  const message = touched ? error : undefined;

  return (
    <View className="w-full">
      <Label>{caption}</Label>
      <View className="z-10">
        <EntryField
          autoCorrect={secureTextEntry ? false : undefined} // a password that is shown is a text like any other: the keyboard would learn it
          {...field}
          ref={innerRef}
          id={name}
          value={String(value)}
          onChangeText={(text) => onChange?.(hasNoBlanks.has(name) ? withoutBlanks(text) : text)}
          onFocus={onFocus}
          onBlur={onBlur}
          placeholder={placeholder}
          aria-label={caption}
          aria-invalid={Boolean(message)}
          {...tiedError(errorId, message)}
          textContentType={type}
          autoComplete={type && autoComplete[type]}
          secureTextEntry={hidden || staysHidden}
          multiline={multiline}
          readOnly={disabled && !editable}
          className={cn('bg-white', multiline && 'max-h-[192px] rounded-card', secureTextEntry && 'pr-12')}
          style={style}
        />
        {secureTextEntry && !staysHidden && <PasswordEye changes hidden={hidden} onPress={() => setHidden(!hidden)} />}
      </View>
      <UnverifiedStrip entry={unverifiedFields} />
      <ErrorLabel id={errorId}>{message}</ErrorLabel>
    </View>
  );
}
