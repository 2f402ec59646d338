import { useDeferredValue, type ReactNode } from 'react';

/**
 * What a screen has below its first lines, and bars to write in: drawn right after the rest is there. An old phone answers the
 * tap that opened the screen so much sooner.
 */
export const Afterwards = ({ children }: { children: ReactNode }) => (useDeferredValue(true, false) ? children : null);
