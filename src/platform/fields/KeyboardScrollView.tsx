import { cssInterop } from 'nativewind';
import type { RefCallback } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const Scroll = cssInterop(KeyboardAwareScrollView, { className: 'style', contentContainerClassName: 'contentContainerStyle' });

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: RefCallback<Pick<ScrollView, 'scrollTo'>>;
  /** The height of a bar between the form and the keyboard. */
  barHeight?: number;
}

/** Keeps the focused field of a form above the keyboard. */
export const KeyboardScrollView = ({ barHeight = 0, ...props }: KeyboardScrollViewProps) => <Scroll keyboardShouldPersistTaps="handled" bottomOffset={barHeight + 24} {...props} />;
