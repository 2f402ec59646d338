/**
 * The components that take class names in a browser. The styling package would register every component that there
 * is, and with them load lists, switches and more before the first screen.
 */
export { ActivityIndicator, Appearance, Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

const unused = { displayName: 'Unused' };
export {
  unused as FlatList,
  unused as ImageBackground,
  unused as KeyboardAvoidingView,
  unused as StatusBar,
  unused as Switch,
  unused as TouchableHighlight,
  unused as TouchableOpacity,
  unused as TouchableWithoutFeedback,
  unused as VirtualizedList,
};
