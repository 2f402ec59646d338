import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The browser itself makes room for its keyboard. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>;
