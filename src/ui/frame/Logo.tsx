import { View } from 'react-native';
import { EditionLogo } from '@/platform/pictures/EditionLogo';

/** On request the one with the association's name in letters. In a low window it leaves room for the button of the sign-in. */
export const Logo = ({ text = false }: { text?: boolean }) => (
  <View className="mb-5 h-40 w-[280px] web:[@media(max-height:600px)]:h-16">
    <EditionLogo text={text} />
  </View>
);
