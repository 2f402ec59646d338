import { startTransition, useEffect, useState, type ReactNode } from 'react';
import { oncePainted } from '@/platform/device/painted';

/**
 * What a screen has below its first lines, and bars to write in: drawn once the rest is on the screen. An old phone answers the
 * tap that opened the screen so much sooner.
 */
export function Afterwards({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => oncePainted(() => startTransition(() => setIsDue(true))), []);
  return isDue ? children : null;
}
