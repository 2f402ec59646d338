import type { TextInput } from 'react-native';

/** On phones a press beside the field closes no keyboard. */
export const leavesFocus = {};

export const focusAfterKey = (_field: TextInput | null) => {};
