import type { TextInput } from 'react-native';

/** On phones, a tap on a button leaves the keyboard open anyway. */
export const leavesFocus = {};

export const keepsFocus = {};

export const focusAfterKey = (_field: TextInput | null) => {};

/** Phones put the cursor there by themselves. */
export const focusAtEnd = (field: TextInput | null) => field?.focus();
