import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { cn } from '@/ui/cn';

interface Props {
  label: string;
  /** The label stands in a column of its own. */
  inColumn?: boolean;
  children: ReactNode;
}

/** A label with its value. With large letters the value stands below the label. */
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
