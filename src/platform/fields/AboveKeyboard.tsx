import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export interface AboveKeyboardProps {
  children: ReactNode;
  /** Stands at the lower end. In browsers the Tab key reaches it first, since the list above it may be endless. */
  bar?: ReactNode;
}

/** Fills its parent, but for the room that the keyboard takes. */
export const AboveKeyboard = ({ children, bar }: AboveKeyboardProps) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={{ flex: 1 }}>
    {children}
    {bar}
  </KeyboardAvoidingView>
);
