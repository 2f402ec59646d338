/*
 * Holds helpers for the kit's sections: a captioned group, an overlong word and a delay.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

export const State = ({ name, children }: { name: string; children: ReactNode }) => (
  <View className="mb-4">
    <Text className="mb-1 font-regular text-xs text-muted">{name}</Text>
    <View className="gap-2">{children}</View>
  </View>
);

export const longWord = 'Grundstücksverkehrsgenehmigungszuständigkeit';

/**
 * Resolves after 4 seconds, which leaves time to see a control's busy state.
 */
export const wait = () => new Promise<void>((resolve) => setTimeout(resolve, 4000));
