import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The stack with the system's own transitions, shared by every navigator that a capability brings. */
export const NativeStack = createNativeStackNavigator();
