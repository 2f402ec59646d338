import { createMMKV } from 'react-native-mmkv/lib/createMMKV/createMMKV.web';

/** The browser's own storage. The package's main file would bring what only phones need. */
export const keyValueStore = createMMKV();
