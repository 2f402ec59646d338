import { Suspense, type ReactNode } from 'react';
import { View } from 'react-native';
import { Loader } from '@/ui/frame/Loader';

/**
 * Around dialogs by `lazyScreen`, which a tap has opened. On a slow line their script takes a while: until it is there, a small
 * sign stands in the middle of the view around, which can be used as before.
 */
export const LateDialog = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<View className="pointer-events-none absolute inset-0"><Loader isLoading size="small" /></View>}>{children}</Suspense>
);
