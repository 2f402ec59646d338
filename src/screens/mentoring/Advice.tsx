import type { ReactNode } from 'react';
import { Text } from 'react-native';

export const Advice = ({ children }: { children: ReactNode }) => (
  <Text className="overflow-hidden rounded-tile bg-surface px-4 py-3 font-regular text-sm text-text">{children}</Text>
);
