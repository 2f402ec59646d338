import { View } from 'react-native';
import { EditionLogo } from '@/platform/pictures/EditionLogo';

export const Logo = ({ text = false }: { text?: boolean }) => (
  <View className="mb-5 h-40 w-[280px]">
    <EditionLogo text={text} />
  </View>
);
