import type { ReactNode } from 'react';

/** Browsers do without: see TapBeside. */
export const TapFrame = ({ children }: { children: ReactNode }) => children;
