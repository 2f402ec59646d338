/*
 * Covers the parent's area with a dark, translucent layer that holds a label and a spinner while
 * loading is true.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';

export function LoadingOverlay({ loading }: { loading: boolean }) {
  const { init } = useLanguage();
  // This return has to stay below useLanguage, since hooks must run in the same order on every
  // render.
  if (!loading) return null;
  return (
    <View className="absolute inset-0 z-10 items-center justify-center" style={{ backgroundColor: 'rgba(34, 34, 34, 0.64)' }}>
      <Text role="alert" className="mb-[15px] text-center font-regular text-base text-white">
        {init.overlayLabel}.
      </Text>
      <ActivityIndicator size="large" color="#608B9D" />
    </View>
  );
}
