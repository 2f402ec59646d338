import type { View } from 'react-native';

/** Only browsers need it. */
export const skipCutOff = (_frame: View | null) => () => {};
