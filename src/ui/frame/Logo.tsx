import { View } from 'react-native';
import { EditionLogo } from '@/platform/pictures/EditionLogo';
import { cn } from '@/ui/cn';

/** The association's logo, on request the one with its name in letters. */
export const Logo = ({ text = false }: { text?: boolean }) => (
  <View className={cn('mb-5 w-[280px]', text ? 'h-14' : 'h-40')}>
    <EditionLogo text={text} />
  </View>
);
