import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { cn } from '@/ui/cn';
import { useIsAsking } from '@/ui/dialogs/asking';

interface Props {
  busy: boolean;
  color?: string;
  children: ReactNode;
}

/** The content of a button. During the button's action a spinner replaces it, unless the action asks the member something. */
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
