import { createNativeStackNavigator } from '@react-navigation/native-stack';

/**
 * The stack with the system's own transitions, shared by every navigator that a capability brings. It takes
 * `fullScreenGestureEnabled: false`: else iOS 26 leads back with any swipe to the right, also from the middle of a form.
 */
export const NativeStack = createNativeStackNavigator();
