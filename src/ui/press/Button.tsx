import { useId, type ReactElement } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { ErrorLabel } from '@/ui/fields/ErrorLabel';
import { fieldBox } from '@/ui/fields/fieldBox';
import { Label } from '@/ui/fields/Label';
import { ReviewStrip } from '@/ui/fields/ReviewStrip';
import { tiedError } from '@/ui/fields/tiedError';
import { Icon } from '@/ui/icons/Icon';
import { BusyContent } from './BusyContent';
import { Touchable } from './Touchable';

const wide = 'min-h-field w-full items-center rounded-field px-5 py-2';
const field = cn(fieldBox, 'bg-background');
const looks = {
  default: { box: wide, text: 'text-center font-medium text-sm tracking-[0.5px] text-button', busy: theme.BUTTON_PRIMARY },
  filled: { box: cn(wide, 'bg-button'), text: 'text-center font-medium text-sm tracking-[0.5px] text-white', busy: '#fff' },
  secondary: { box: 'self-center rounded-full bg-button px-5 py-2', text: 'text-center font-medium text-sm text-white', busy: '#fff' },
  text: { box: 'items-start', text: 'font-regular text-sm text-button-secondary', busy: theme.BUTTON_SECONDARY },
  input: { box: field, text: 'shrink font-regular text-base text-border', busy: theme.BUTTON_SECONDARY },
  'input-without-icon': { box: field, text: 'shrink font-regular text-base text-border', busy: theme.BUTTON_SECONDARY },
};

interface Props {
  label: string | ReactElement;
  onPress?: () => unknown;
  variant?: keyof typeof looks;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  /** The chosen value, for a field that opens a picker. */
  value?: string;
  touched?: boolean;
  error?: string;
  unverifiedFields?: { newValue: string };
  disabled?: boolean;
}

export function Button({ label, onPress, variant = 'default', textStyle, viewStyle, value, touched, error, unverifiedFields, disabled = false }: Props) {
  const { buttonComponent } = useLanguage();
  const errorId = useId();
  const look = looks[variant];
  const caption = value && typeof label === 'string' ? label : '';
  const message = touched ? error : undefined;
  const isInText = variant === 'text' || variant === 'secondary';

  return (
    <View className={isInText ? '' : 'w-full'}>
      {caption !== '' && <Label>{caption}</Label>}
      <Touchable
        {...(caption ? { label: `${caption}: ${value}` } : { hasText: true })}
        {...tiedError(errorId, message)}
        disabled={disabled}
        onPress={onPress}
        className={cn('z-10', look.box)}
        styles={viewStyle}
      >
        {(busy) => (
          <>
            <BusyContent busy={busy} color={look.busy}>
              <Text className={cn(look.text, value && touched && 'text-text')} style={textStyle}>
                {value || label}
              </Text>
            </BusyContent>
            {variant === 'input' && <Icon name="chevron-down" color={theme.ICON_BORDER} />}
          </>
        )}
      </Touchable>
      {unverifiedFields && (
        <ReviewStrip>
          <Text className="font-regular text-xs text-muted">
            {buttonComponent.examination} {unverifiedFields.newValue}
          </Text>
        </ReviewStrip>
      )}
      {!isInText && <ErrorLabel id={errorId}>{message}</ErrorLabel>}
    </View>
  );
}
