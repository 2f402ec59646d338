import { View } from 'react-native';
import type { AboveKeyboardProps } from './AboveKeyboard';

/** The browser itself makes room for its keyboard. */
export const AboveKeyboard = ({ children, bar }: AboveKeyboardProps) => (
  <View className="flex-1">
    {bar ? <View className="order-last shrink">{bar}</View> : null}
    {children}
  </View>
);
