import type { ReactNode } from 'react';

/** The page itself keeps the app in a column, and the browser makes room for its keyboard. */
export const AppFrame = ({ children }: { children: ReactNode }) => children;
