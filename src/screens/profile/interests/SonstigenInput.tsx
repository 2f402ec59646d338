import { TextInput, View } from 'react-native';
import { theme } from '@/platform/config';
import { keepsFocus } from '@/platform/fields/fieldFocus';
import { useLanguage } from '@/texts/LanguageContext';
import { RemoveButton } from '@/ui/press/RemoveButton';

interface Props {
  value: string;
  onChangeHandler: (text: string) => void;
  onRemoveItem: () => void;
}

export function SonstigenInput({ value, onChangeHandler, onRemoveItem }: Props) {
  const { hobbiesLabel } = useLanguage().profileOther;
  return (
    <View className="w-full flex-row items-center border-b border-border">
      <TextInput {...keepsFocus} aria-label={hobbiesLabel} value={value} onChangeText={onChangeHandler} className="min-h-field min-w-0 flex-1 px-1 font-regular text-[1rem] text-text" />
      <RemoveButton icon="close" of={value} color={theme.BUTTON_SECONDARY} onPress={onRemoveItem} />
    </View>
  );
}
