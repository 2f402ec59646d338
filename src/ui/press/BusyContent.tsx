import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { cn } from '@/ui/cn';
import { useIsAsking } from '@/ui/dialogs/asking';

interface Props {
  busy: boolean;
  color?: string;
  children: ReactNode;
}

/** What a button holds; a spinner takes its place, not its room, while the button's action runs and asks the member nothing. */
export function BusyContent({ busy, color = '#fff', children }: Props) {
  const isAsking = useIsAsking();
  const isShown = busy && !isAsking;
  return (
    <View className="shrink items-center justify-center">
      <View className={cn('shrink flex-row items-center justify-center', isShown && 'opacity-0')}>{children}</View>
      {isShown && <ActivityIndicator size="small" color={color} className="absolute" />}
    </View>
  );
}
