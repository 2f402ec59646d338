import { Image, Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { logo } from '@/ui/Logo';
import { StatusBarComponent } from '@/ui/StatusBarComponent';

/** Stands until the start-up has ended. */
export function Initialization() {
  const { init } = useLanguage();
  return (
    <View className="flex-1 bg-background">
      <StatusBarComponent />
      <View className="flex-1 items-center justify-center">
        <Image source={logo} accessibilityIgnoresInvertColors style={{ width: 200, height: 200 }} resizeMode="contain" />
      </View>
      <View className="flex-1 items-center justify-end pb-[50px]">
        <Text className="font-regular text-[18px] text-text">{init.title}...</Text>
      </View>
    </View>
  );
}
