import { KeyboardController } from 'react-native-keyboard-controller';

/** React Native doesn't notice a keyboard that a dialog has opened on Android. */
export const keyboardIsOpen = () => KeyboardController.isVisible();
