import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export interface AboveKeyboardProps {
  children: ReactNode;
  /** Stands at the lower end. In a browser the Tab key reaches it first: what lies above may never end. */
  bar?: ReactNode;
}

/** Fills its parent and leaves the keyboard its room, however much stands above. */
export const AboveKeyboard = ({ children, bar }: AboveKeyboardProps) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={{ flex: 1 }}>
    {children}
    {bar}
  </KeyboardAvoidingView>
);
