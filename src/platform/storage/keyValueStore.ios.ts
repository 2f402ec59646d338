import { randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';

const id = 'encrypted';
const plainId = 'mmkv.default';
const movedHere = 'movedHere';

/** For a first launch, and after a backup was moved to another device. */
function makeKey() {
  const key = randomUUID().replaceAll('-', '');
  setItem('storeKey', key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  deleteMMKV(id); // nobody can read it without its key
  return key;
}

/** Earlier versions stored everything unencrypted. An open store can't be deleted, so the next launch does that. */
function takeOverPlain(store: MMKV) {
  if (store.contains(movedHere)) {
    deleteMMKV(plainId);
    store.remove(movedHere);
  } else if (existsMMKV(plainId)) {
    const plain = createMMKV({ id: plainId });
    for (const key of plain.getAllKeys()) store.set(key, plain.getString(key) ?? '');
    store.set(movedHere, 'yes');
    plain.clearAll();
  }
}

function open() {
  try {
    const store = createMMKV({ id, encryptionKey: getItem('storeKey') ?? makeKey(), encryptionType: 'AES-256' });
    takeOverPlain(store);
    return store;
  } catch {
    // The system gives out no keys at the moment. The next launch takes over what is stored here until then.
    return createMMKV({ id: plainId });
  }
}

/** The store is part of backups, so it is encrypted with a key that never leaves the device. */
export const keyValueStore = open();
