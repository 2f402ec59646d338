import { KeyboardController } from 'react-native-keyboard-controller';

/** On Android, React Native itself hears nothing of a keyboard that a dialog has opened. */
export const keyboardIsOpen = () => KeyboardController.isVisible();
