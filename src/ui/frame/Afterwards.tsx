import { startTransition, useEffect, useState, type ReactNode } from 'react';
import { oncePainted } from '@/platform/device/painted';

/** Draws the lower parts of a screen a moment later than the rest, so that an old phone answers the tap sooner. */
export function Afterwards({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => oncePainted(() => startTransition(() => setIsDue(true))), []);
  return isDue ? children : null;
}
