import { ScrollView } from 'react-native';
import type { KeyboardScrollViewProps } from './KeyboardScrollView';

/** For forms. The browser itself brings the field with the focus into view. */
export const KeyboardScrollView = ({ barHeight: _bar, ...props }: KeyboardScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
