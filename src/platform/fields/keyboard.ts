import { Keyboard } from 'react-native';

export const keyboardIsOpen = () => Keyboard.isVisible();
