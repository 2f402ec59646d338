import { createNativeStackNavigator } from '@react-navigation/native-stack';

/**
 * The system's own stack. Its navigators need `fullScreenGestureEnabled: false`: otherwise any swipe to the right leads back on iOS 26,
 * even from the middle of a form.
 */
export const NativeStack = createNativeStackNavigator();
