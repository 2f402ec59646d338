import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  picture: ReactNode;
  title?: string;
  count?: number;
  lines?: readonly string[];
  onPress?: () => unknown;
}

export const HitCard = ({ picture, title, count, lines = [], onPress }: Props) => (
  <View className="mx-4 mb-2 rounded-card border border-surface bg-background">
    <Touchable hasText onPress={onPress} className="w-full flex-row items-center justify-start gap-3 p-3">
      <View className="h-[60px] w-[60px] items-center justify-center overflow-hidden rounded-full bg-icon-background web:overflow-visible">{picture}</View>
      <View className="flex-1">
        {title ? <Text className={cn('font-bold text-base', onPress ? 'text-touchable' : 'text-text')}>{title}</Text> : null}
        {lines.map((line, place) => <Text key={place} className="font-regular text-sm italic text-muted">{line}</Text>)}
      </View>
      {count === undefined ? null : <Text className="font-regular text-sm text-muted">{count}</Text>}
    </Touchable>
  </View>
);
