import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { cn } from '@/ui/cn';

interface Props {
  busy: boolean;
  color?: string;
  children: ReactNode;
}

/** What a button holds; a spinner takes its place, not its room, while the button's action runs. */
export const BusyContent = ({ busy, color = '#fff', children }: Props) => (
  <View className="shrink items-center justify-center">
    <View className={cn('shrink flex-row items-center justify-center', busy && 'opacity-0')}>{children}</View>
    {busy && <ActivityIndicator size="small" color={color} className="absolute" />}
  </View>
);
