import { cssInterop } from 'nativewind';
import type { RefCallback } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const Scroll = cssInterop(KeyboardAwareScrollView, { className: 'style', contentContainerClassName: 'contentContainerStyle' });

/** For forms: keeps the field with the focus above the keyboard. */
export const KeyboardScrollView = (props: ScrollViewProps & { ref?: RefCallback<Pick<ScrollView, 'scrollTo'>> }) => <Scroll keyboardShouldPersistTaps="handled" bottomOffset={24} {...props} />;
