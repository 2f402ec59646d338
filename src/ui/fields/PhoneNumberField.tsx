import { useId, useState } from 'react';
import { Text, TextInput, View, type BlurEvent, type FocusEvent } from 'react-native';
import { theme } from '@/platform/config';
import { keepsFocus } from '@/platform/fields/fieldFocus';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { CountriesModal } from './CountriesModal';
import { ErrorLabel } from './ErrorLabel';
import { Label } from './Label';
import { MultipleSearchableInput } from './MultipleSearchableInput';
import { callingCode, joinNumber, phoneCountries, splitNumber, type SplitNumber } from './phoneNumber';
import { tiedError } from './tiedError';
import { useCountries } from './useCountries';

/** Japanese and Chinese keyboards write wide digits. They stay as typed: changed during the typing, they would be doubled. */
const signsOf = (text: string) => text.replace(/[^\d+()/. \-０-９＋（）．－]/g, '');

const nothing: SplitNumber = { country: 'DE', national: '' };
const entryOf = (value: string) => ({ ...nothing, ...splitNumber(value), of: value });

interface Props {
  name?: string;
  label?: string;
  placeholder: string;
  value?: string;
  onChange: (number: string) => void;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  error?: string;
  touched?: boolean;
}

export function PhoneNumberField({ name, label, placeholder, value = '', onChange, onFocus, onBlur, error, touched }: Props) {
  const { signUpManual, searchModal } = useLanguage();
  const { countries, countriesMap } = useCountries();
  const [entry, setEntry] = useState(() => entryOf(value));
  const [picking, setPicking] = useState(false);
  const errorId = useId();
  const caption = label || placeholder;
  const message = touched ? error : undefined;
  const [focused, setFocused] = useState(false);
  // The form has another number now.
  if (entry.of !== value) setEntry(entryOf(value));

  const edit = (change: Partial<SplitNumber>) => {
    const edited = { ...entry, ...change };
    const isEmpty = !edited.national.trim();
    const of = isEmpty && !entry.national.trim() ? value : joinNumber(edited);
    setEntry({ ...edited, of });
    if (of !== value) onChange(of);
  };
  const enter = (event: FocusEvent) => {
    setFocused(true);
    onFocus?.(event);
  };
  const leave = (event: BlurEvent) => {
    setFocused(false);
    setEntry({ ...entry, ...splitNumber(value) });
    onBlur?.(event);
  };
  const pick = (country: SplitNumber['country']) => {
    if (country !== entry.country) edit({ country });
    setPicking(false);
  };

  return (
    <View className="w-full">
      <Label>{caption}</Label>
      <View className={cn('min-h-field w-full flex-row items-center rounded-[25px] border border-border bg-white', focused && 'border-active')}>
        <Touchable
          label={`${signUpManual.country}: ${countriesMap[entry.country] ?? entry.country} ${callingCode(entry.country)}`}
          onPress={() => setPicking(true)}
          className="flex-row items-center pl-4 pr-1"
        >
          <Text className="font-regular text-base text-text">{callingCode(entry.country)}</Text>
          <Icon name="menu-down" size={20} color={theme.BUTTON_SECONDARY} />
        </Touchable>
        <TextInput
          {...keepsFocus}
          id={name}
          value={entry.national}
          onChangeText={(text) => edit({ national: signsOf(text) })}
          onFocus={enter}
          onBlur={leave}
          placeholder={placeholder}
          placeholderTextColor={theme.TEXT_SECONDARY}
          aria-label={caption}
          aria-invalid={Boolean(message)}
          {...tiedError(errorId, message)}
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          className="min-h-field min-w-0 flex-1 rounded-r-[25px] pr-4 font-regular text-[1rem] text-text"
        />
      </View>
      <ErrorLabel id={errorId}>{message}</ErrorLabel>
      <CountriesModal showModal={picking} onPress={() => setPicking(false)} modalTitle={searchModal.landTitle}>
        <MultipleSearchableInput
          placeholder={`${signUpManual.searchCountry}...`}
          data={phoneCountries(countries)}
          values={[entry.country]}
          onSelect={({ id }) => pick(id)}
          deleteItemHandler={({ id }) => pick(id)}
        />
      </CountriesModal>
    </View>
  );
}
