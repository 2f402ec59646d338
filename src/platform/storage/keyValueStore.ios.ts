import { randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';

const id = 'encrypted';
const plainId = 'mmkv.default';
const movedHere = 'movedHere';

/** Undefined on a first launch, and where a backup has come to another device: the key stays behind. */
const readKey = () => getItem('storeKey') ?? undefined;

function makeKey() {
  const key = randomUUID().replaceAll('-', '');
  setItem('storeKey', key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  deleteMMKV(id); // nobody can read it any more
  return key;
}

/** Earlier versions kept everything unencrypted. A store that is open can't be deleted, so that waits for the next launch. */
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
    const store = createMMKV({ id, encryptionKey: readKey() ?? makeKey(), encryptionType: 'AES-256' });
    takeOverPlain(store);
    return store;
  } catch {
    // The system doesn't hand out keys at the moment. What is kept here until then, the next launch takes over.
    return createMMKV({ id: plainId });
  }
}

/** Backups take the store along, so it is encrypted with a key that never leaves the device. */
export const keyValueStore = open();
