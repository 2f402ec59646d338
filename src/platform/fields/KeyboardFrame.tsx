export { KeyboardProvider as KeyboardFrame } from 'react-native-keyboard-controller';
