import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { Touchable } from '@/ui/press/Touchable';

export function CloseViewer({ onPress }: { onPress: () => void }) {
  const spoken = useSpokenNames();
  const { top } = useSafeAreaInsets();
  return (
    <Touchable label={spoken('close')} onPress={onPress} className="absolute right-3 h-touch w-touch items-center" styles={{ top: top + 12 }}>
      <View className="h-[30px] w-[30px] items-center justify-center rounded-full bg-border">
        <CloseIcon color={theme.BACKGROUND} />
      </View>
    </Touchable>
  );
}
