import { Text, View } from 'react-native';
import { cn } from '@/ui/cn';

interface Props {
  /** At 0 there is no badge. */
  count?: number;
  className?: string;
}

export const Badge = ({ count, className }: Props) =>
  count ? (
    <View className={cn('min-h-5 min-w-5 items-center justify-center rounded-full bg-error px-1', className)}>
      <Text className="font-bold text-[0.625rem] text-background">{count}</Text>
    </View>
  ) : null;
