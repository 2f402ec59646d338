import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { ActionButton } from '@/ui/press/ActionButton';

interface Props {
  onPress: () => unknown;
  /** By default the connection is. */
  reason?: string;
  /** Nothing else is there: it stands in the middle. */
  alone?: boolean;
}

/** Stands where something could not be loaded. */
export function TryAgain({ onPress, reason, alone = false }: Props) {
  const { init, btn } = useLanguage();
  return (
    <View className={cn('items-center justify-center gap-3 px-4', alone ? 'min-h-[200px] flex-1' : 'min-h-20 flex-row')}>
      <Text role="alert" className={cn('shrink font-regular text-base text-muted', alone && 'text-center')}>{reason ?? init.overlayLabel}</Text>
      <ActionButton text={btn.updateBtn} onPress={onPress} />
    </View>
  );
}
