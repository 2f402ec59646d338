import { ScrollView } from 'react-native';
import type { KeyboardScrollViewProps } from './KeyboardScrollView';

/** The browser itself scrolls to the focused field. */
export const KeyboardScrollView = ({ barHeight: _bar, ...props }: KeyboardScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
