import type { ReactNode } from 'react';

/** The browser itself makes room for its keyboard. */
export const KeyboardFrame = ({ children }: { children: ReactNode }) => children;
