import { versionOf } from './bundle';
import { inert, type Values } from './inert';

/** The device's key-value store, reached as a native object of its own kind. */
export function keyValueStore(stored: Record<string, string>): Values {
  const values = new Map(Object.entries(stored));
  const listener = () => ({ remove() {} });
  const store = {
    set: (key: string, value: string) => void values.set(key, value),
    getString: (key: string) => values.get(key),
    contains: (key: string) => values.has(key),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
    addOnValueChangedListener: listener,
  };
  return inert({
    version: versionOf('react-native-nitro-modules'),
    buildType: 'release',
    hasHybridObject: () => true,
    isHybridObject: () => false,
    box: (value: unknown) => ({ unbox: () => value }),
    createHybridObject: () => inert({ createMMKV: () => store }, () => ({})),
  }, () => ({}));
}
