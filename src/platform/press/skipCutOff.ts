import type { View } from 'react-native';

/** Only browsers lead the keyboard through what nobody sees. */
export const skipCutOff = (_frame: View | null) => () => {};
