import { createMMKV } from 'react-native-mmkv';

/** The device's fast key-value store: synchronous, texts only. */
export const keyValueStore = createMMKV();
