import { Suspense, type ReactNode } from 'react';
import { View } from 'react-native';
import { Loader } from '@/ui/frame/Loader';

/**
 * Surrounds a dialog by `lazyScreen`. While its script is loading, a small spinner stands in the middle of the parent, which can be used
 * as before.
 */
export const LateDialog = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<View className="pointer-events-none absolute inset-0"><Loader isLoading size="small" /></View>}>{children}</Suspense>
);
