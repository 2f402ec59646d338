import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Fills its parent and leaves the keyboard its room, however much stands above. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
