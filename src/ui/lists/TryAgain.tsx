import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { ActionButton } from '@/ui/press/ActionButton';

/** Stands where something could not be loaded. */
export function TryAgain({ onPress }: { onPress: () => unknown }) {
  const { init, btn } = useLanguage();
  return (
    <View className="min-h-20 flex-row items-center justify-center gap-3 px-4">
      <Text role="alert" className="shrink font-regular text-base text-muted">{init.overlayLabel}</Text>
      <ActionButton text={btn.updateBtn} onPress={onPress} />
    </View>
  );
}
