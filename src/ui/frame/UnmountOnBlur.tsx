import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Shows a screen only while its route is: it starts afresh with every visit. */
export const UnmountOnBlur = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);
