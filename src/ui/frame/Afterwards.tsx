import { startTransition, useEffect, useState, type ReactNode } from 'react';

/**
 * What a screen has below its first lines, and bars to write in: drawn right after the rest is there. An old phone answers the
 * tap that opened the screen so much sooner. (A deferred value would have React draw a screen whose script has just arrived over
 * and over for 0.3 s.)
 */
export function Afterwards({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue ? children : null;
}
