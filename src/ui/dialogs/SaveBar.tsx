import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  title: string;
  onCancel: () => unknown;
  onSave: () => unknown;
}

/** The title bar of dialogs that keep a choice only when it is saved. */
export function SaveBar({ title, onCancel, onSave }: Props) {
  const { btn } = useLanguage();
  const action = (label: string, onPress: () => unknown) => (
    <Touchable hasText onPress={onPress} className="px-3 py-3">
      <Text className="font-medium text-sm text-button web:text-[min(0.875rem,4.4vw)]">{label}</Text>
    </Touchable>
  );
  return (
    <View className="flex-row items-center justify-between border-b border-surface bg-white">
      {action(btn.cancelBtn, onCancel)}
      <Text role="heading" numberOfLines={2} adjustsFontSizeToFit className="shrink py-2 text-center font-heading-bold text-sm text-text web:text-[min(0.875rem,4.4vw)]">{title}</Text>
      {action(btn.saveBtn, onSave)}
    </View>
  );
}
