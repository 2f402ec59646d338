import { createMMKV } from 'react-native-mmkv';

/** Stores texts on the device, synchronously. */
export const keyValueStore = createMMKV();
