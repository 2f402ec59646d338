import { useRef, type ReactNode } from 'react';
import { Text, View, type TextInput } from 'react-native';
import { useSpokenNames } from '@/texts/spokenNames';
import { Input } from '@/ui/fields/Input';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  isFocused?: boolean;
  focusHandler?: () => void;
  clearSearch?: () => void;
  error?: string;
  children?: ReactNode;
}

/** A search field whose text and error belong to the parent. */
export function SearchHeader({ focusHandler, clearSearch, error, children, ...field }: Props) {
  const spoken = useSpokenNames();
  const input = useRef<TextInput>(null);
  const clear = () => {
    clearSearch?.();
    input.current?.focus();
  };

  return (
    <View className="w-full">
      <View>
        <Input {...field} innerRef={input} role="searchbox" autoCorrect={false} className="pr-12" onFocus={() => focusHandler?.()} onBlur={() => focusHandler?.()} />
        <View className="absolute bottom-0 right-1 h-field w-touch items-center justify-center">
          {field.value.trim() ? (
            <Touchable label={spoken('clear')} onPress={clear} className="items-center">
              <CloseIcon />
            </Touchable>
          ) : (
            <SearchIcon />
          )}
        </View>
      </View>
      {error ? (
        <Text aria-live="polite" className="mt-1 px-3 font-regular text-sm text-error">
          {error}
        </Text>
      ) : null}
      {children}
    </View>
  );
}
