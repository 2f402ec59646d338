import { useEffect, useId, useState, type ComponentProps } from 'react';
import { ScrollView, Text, View, type BlurEvent, type FocusEvent, type TextInputKeyPressEvent } from 'react-native';
import { afterTap, bringIntoView, suggestionList } from '@/platform/fields/suggestionList';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';
import { searchFor } from '@/ui/words/searchFor';
import { Input } from './Input';

export interface SuggestionItem {
  value: string;
  label: string;
}

type Props = Omit<ComponentProps<typeof Input>, 'isFocused' | 'onKeyPress' | 'security'> & {
  data: readonly SuggestionItem[];
  selectItem: (value: string) => void;
  touched?: boolean;
};

/** The key code while somebody types Chinese, Japanese or Korean: the key belongs to that input, not to the list. */
const composing = 229;

/** A text field with suggestions. Other texts may be typed, too. */
export function AutocompleteInput({ data, selectItem, error, touched = true, onChangeText, onFocus, onBlur, ...field }: Props) {
  const id = useId();
  const [open, setOpen] = useState(false);
  /** Whether the field had an error when it was entered. A new error waits until the list is closed, or the list would move under the tap. */
  const [wasWrong, setWasWrong] = useState(false);
  /** Which suggestion the arrow keys have reached. 0 is the field itself. */
  const [place, setPlace] = useState(0);
  const isTyped = searchFor(field.value);
  const suggestions = data.filter(({ value }) => isTyped(value.trim()));
  const isShown = open && suggestions.length > 0;
  const marked = suggestions[place - 1];

  useEffect(() => {
    if (isShown) bringIntoView(id);
  }, [isShown, id]);
  useEffect(() => {
    if (place > 0) bringIntoView(id + place);
  }, [place, id]);

  const show = (shown: boolean) => {
    setOpen(shown);
    setPlace(0);
  };
  const pick = ({ value }: SuggestionItem) => {
    selectItem(value);
    show(false);
  };
  const type = (text: string) => {
    onChangeText?.(text);
    show(true);
  };
  const enter = (event: FocusEvent) => {
    show(true);
    setWasWrong(touched && Boolean(error));
    onFocus?.(event);
  };
  const leave = (event: BlurEvent) => {
    afterTap(() => show(false));
    onBlur?.(event);
  };
  const pressKey = (event: TextInputKeyPressEvent) => {
    const { key, keyCode } = event.nativeEvent as { key: string; keyCode?: number };
    if (keyCode === composing) return;
    const step = key === 'ArrowDown' ? 1 : key === 'ArrowUp' ? -1 : 0;
    const places = suggestions.length + 1;
    if (step) {
      setOpen(true);
      setPlace((place + step + places) % places);
    } else if (key === 'Enter' && marked) pick(marked);
    else if (key === 'Enter') return show(false);
    else if (key === 'Escape' && isShown) show(false);
    else return;
    event.preventDefault();
  };
  const spoken = { role: 'combobox', 'aria-expanded': isShown, 'aria-controls': id, 'aria-activedescendant': marked && id + place } as const;

  return (
    <View className="w-full">
      <Input autoComplete="off" autoCorrect={false} {...field} {...spoken} error={touched && (wasWrong || !isShown) ? error : undefined} onChangeText={type} onFocus={enter} onBlur={leave} onKeyPress={pressKey} />
      {isShown && (
        <View id={id} {...suggestionList} className="mt-1 overflow-hidden rounded-card border border-active bg-white">
          <ScrollView tabIndex={-1} nestedScrollEnabled keyboardShouldPersistTaps="handled" className="max-h-72" contentContainerClassName="px-4 py-1">
            {suggestions.map((item, index) => (
              <Touchable
                key={index}
                id={id + (index + 1)}
                hasText
                role="option"
                aria-selected={item === marked}
                tabIndex={-1}
                onPress={() => pick(item)}
                className={cn('-mx-4 px-4 py-2', item === marked && 'bg-surface')}
              >
                <Text className="font-regular text-base text-text">{item.label}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}
