import logo from 'edition-logo';
import logoText from 'edition-logo-text';
import { Image, View } from 'react-native';
import { getConfig } from '@/app/config';

export { logo, logoText };

/** The association's logo, on request the one with its name in letters. */
export function Logo({ text = false }: { text?: boolean }) {
  return (
    <View className="mb-5 h-40 w-[280px]">
      <Image
        source={text ? logoText : logo}
        resizeMode="contain"
        accessibilityLabel={getConfig().config.APP_FULL_NAME}
        style={{ width: '100%', height: '100%' }} // in a browser the picture's own size would beat a class name
      />
    </View>
  );
}
