import { View } from 'react-native';
import type { AboveKeyboardProps } from './AboveKeyboard';

/** The browser makes room for the keyboard itself. */
export const AboveKeyboard = ({ children, bar }: AboveKeyboardProps) => (
  <View className="flex-1">
    {bar ? <View className="order-last shrink">{bar}</View> : null}
    {children}
  </View>
);
