import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Stands under a field whose change waits for its confirmation. The field needs "z-10". */
export const ReviewStrip = ({ children }: { children: ReactNode }) => (
  <View className="-mt-6 w-full flex-row flex-wrap items-center justify-between gap-x-3 rounded-b-field bg-surface px-4 pb-1 pt-7">
    {children}
  </View>
);
