import { versionOf } from './bundle';
import { inert, type Values } from './inert';

const listener = () => ({ remove() {} });

function storeOf(values: Map<string, string>) {
  return {
    set: (key: string, value: string) => void values.set(key, value),
    getString: (key: string) => values.get(key),
    contains: (key: string) => values.has(key),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
    addOnValueChangedListener: listener,
  };
}

/** The device's key-value stores, reached as native objects of their own kind. An earlier version of the app has filled the first. */
export function keyValueStores(stored: Record<string, string>): Values {
  const files = new Map([['mmkv.default', new Map(Object.entries(stored))]]);
  const createMMKV = ({ id }: { id: string }) => {
    const values = files.get(id) ?? new Map<string, string>();
    files.set(id, values);
    return storeOf(values);
  };
  const factory = {
    defaultMMKVInstanceId: 'mmkv.default',
    createMMKV,
    existsMMKV: (id: string) => files.has(id),
    deleteMMKV: (id: string) => files.delete(id),
  };
  return inert({
    version: versionOf('react-native-nitro-modules'),
    buildType: 'release',
    hasHybridObject: () => true,
    isHybridObject: () => false,
    box: (value: unknown) => ({ unbox: () => value }),
    createHybridObject: () => inert(factory, () => ({})),
  }, () => ({}));
}
