import type { ReactNode } from 'react';

/** public/index.html does the same for browsers. */
export const AppFrame = ({ children }: { children: ReactNode }) => children;
