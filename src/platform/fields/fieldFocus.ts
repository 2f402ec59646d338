import type { TextInput } from 'react-native';

/** On phones, a tap on a button leaves the keyboard open anyway. */
export const leavesFocus = {};

export const keepsFocus = {};

export const focusAfterKey = (_field: TextInput | null) => {};
