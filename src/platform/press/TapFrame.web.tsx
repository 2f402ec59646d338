import type { ReactNode } from 'react';

/** In a browser the page's own events do it. */
export const TapFrame = ({ children }: { children: ReactNode }) => children;
