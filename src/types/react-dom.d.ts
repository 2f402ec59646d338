declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  /** Draws the function's changes at once. */
  export const flushSync: (change: () => void) => void;
  export const createPortal: (children: ReactNode, container: Element) => ReactPortal;
}
