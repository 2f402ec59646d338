import { ScrollView, type ScrollViewProps } from 'react-native';

/** For forms. The browser itself brings the field with the focus into view. */
export const KeyboardScrollView = (props: ScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
