import { createMMKV } from 'react-native-mmkv/lib/createMMKV/createMMKV.web';

/** Stores texts in the browser. The main file of the package would bring along what only phones need. */
export const keyValueStore = createMMKV();
