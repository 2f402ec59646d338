/** A scroll view that keeps the field with the focus above the keyboard. */
export { KeyboardAwareScrollView as KeyboardScrollView } from 'react-native-keyboard-controller';
