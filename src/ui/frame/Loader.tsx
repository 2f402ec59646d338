import { ActivityIndicator, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';

interface Props {
  isLoading?: boolean;
  /** The loader takes room of its own. By default it covers its parent. */
  positionRelative?: boolean;
  color?: string;
  size?: 'large' | 'small';
  top?: number;
}

export function Loader({ isLoading, positionRelative = false, color = theme.BUTTON_SECONDARY, size = 'large', top = 0 }: Props) {
  const { init } = useLanguage();
  if (!isLoading) return null;
  return (
    <View
      className={cn('h-full w-full items-center justify-center', positionRelative ? 'relative' : 'absolute z-10')}
      style={{ top }}
    >
      <ActivityIndicator aria-label={init.title} size={size} color={color} />
    </View>
  );
}
