import { Text } from 'react-native';

/** Text that can be selected and copied, when `selectable` is set. */
export const UITextView = Text;
