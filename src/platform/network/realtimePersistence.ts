import { getReactNativePersistence } from 'firebase/auth';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/** The member stays signed in to the realtime database across launches. */
export const realtimePersistence = getReactNativePersistence({
  getItem: async (key) => keyValueStore.getString(key) ?? null,
  setItem: async (key, value) => keyValueStore.set(key, value),
  removeItem: async (key) => {
    keyValueStore.remove(key);
  },
});
