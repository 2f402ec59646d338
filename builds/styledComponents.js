// The styling library registers each component of React Native, and so would put all of them into the browser's first
// script. It gets these; the others take no class names there.
export { ActivityIndicator, Appearance, AppState, Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

const Unstyled = () => null;
export {
  Unstyled as FlatList,
  Unstyled as ImageBackground,
  Unstyled as KeyboardAvoidingView,
  Unstyled as StatusBar,
  Unstyled as Switch,
  Unstyled as TouchableHighlight,
  Unstyled as TouchableOpacity,
  Unstyled as TouchableWithoutFeedback,
  Unstyled as VirtualizedList,
};
