import type { RefCallback } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** For forms. The browser itself brings the field with the focus into view. */
export const KeyboardScrollView = (props: ScrollViewProps & { ref?: RefCallback<Pick<ScrollView, 'scrollTo'>> }) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
