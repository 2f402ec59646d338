import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { cn } from '@/ui/cn';

interface Props {
  label: string;
  /** The labels stand in a column of their own. */
  inColumn?: boolean;
  children: ReactNode;
}

/** One line of what is known about an event. Where large letters leave too little room beside the label, the rest stands below it. */
export function Fact({ label, inColumn, children }: Props) {
  const { fontScale } = useWindowDimensions();
  return (
    <View className="flex-row flex-wrap gap-x-1.5">
      <Text className={cn('font-heading text-sm text-muted', inColumn && 'web:min-w-[7rem]')} style={inColumn && { width: 112 * fontScale }}>
        {label.replace(/[:：]$/, '')}:
      </Text>
      {typeof children === 'object' ? (
        <View className="min-w-[140px] flex-1">{children}</View>
      ) : (
        <Text selectable className="min-w-[140px] flex-1 font-heading-medium text-sm text-text">{children}</Text>
      )}
    </View>
  );
}
