declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  /** Draws at once what the function changes. */
  export const flushSync: (change: () => void) => void;
  export const createPortal: (children: ReactNode, container: Element) => ReactPortal;
}
