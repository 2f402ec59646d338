import { keyValueStore } from './keyValueStore';

type StoredKey =
  | 'token'
  | 'userID'
  | 'firebaseID'
  | 'realtimeLeft'
  | 'pushesLeft'
  | 'unsentMessages'
  | 'userLang'
  | 'device'
  | 's3Prefix'
  | 'showMapAlert'
  | 'kreiseId'
  | 'currentZorvel'
  | 'validTlds'
  | 'validTldsExpiry'
  | 'draftsOf'
  | 'picksFor'
  | 'restarted';

export const storage = {
  set: (key: StoredKey, text: string) => keyValueStore.set(key, text),
  setObject: (key: StoredKey, value: unknown) => keyValueStore.set(key, JSON.stringify(value)),
  getString: (key: StoredKey): string | undefined => keyValueStore.getString(key),
  /** The caller names the type that it has stored. */
  getObject: <Value>(key: StoredKey): Value | undefined => {
    const text = keyValueStore.getString(key);
    return text === undefined ? undefined : (JSON.parse(text) as Value);
  },
  delete: (key: StoredKey) => {
    keyValueStore.remove(key);
  },
};
