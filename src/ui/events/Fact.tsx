import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { cn } from '@/ui/cn';

interface Props {
  label: string;
  /** The labels stand in a column of their own. */
  inColumn?: boolean;
  children: ReactNode;
}

/** One line of what is known about an event. */
export const Fact = ({ label, inColumn, children }: Props) => (
  <View className="flex-row gap-1.5">
    <Text className={cn('font-heading text-sm text-muted', inColumn && 'w-28')}>{label.replace(/[:：]$/, '')}:</Text>
    {typeof children === 'object' ? (
      <View className="flex-1">{children}</View>
    ) : (
      <Text selectable className="flex-1 font-heading-medium text-sm text-text">{children}</Text>
    )}
  </View>
);
