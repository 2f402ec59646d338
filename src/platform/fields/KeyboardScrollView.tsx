import { cssInterop } from 'nativewind';
import type { RefCallback } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const Scroll = cssInterop(KeyboardAwareScrollView, { className: 'style', contentContainerClassName: 'contentContainerStyle' });

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: RefCallback<Pick<ScrollView, 'scrollTo'>>;
  /** Of a bar that stands between it and the keyboard. */
  barHeight?: number;
}

/** For forms: keeps the field with the focus above the keyboard. */
export const KeyboardScrollView = ({ barHeight = 0, ...props }: KeyboardScrollViewProps) => <Scroll keyboardShouldPersistTaps="handled" bottomOffset={barHeight + 24} {...props} />;
