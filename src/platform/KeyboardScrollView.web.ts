/** The browser itself brings the field with the focus into view. */
export { ScrollView as KeyboardScrollView } from 'react-native';
