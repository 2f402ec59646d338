import { ActivityIndicator, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';

export function TileSpinner({ isLoading }: { isLoading: boolean }) {
  const { init } = useLanguage();
  if (!isLoading) return null;
  return (
    <View className="absolute inset-0 items-center justify-center" style={{ pointerEvents: 'none' }}>
      <View className="rounded-full bg-background-primary p-[5px]">
        <ActivityIndicator aria-label={init.title} color={theme.ACTIVE_INPUT} />
      </View>
    </View>
  );
}
