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

export type Stores = Map<string, Map<string, string>>;

/** An earlier version of the app has filled the first. */
export const storesWith = (stored: Record<string, string>): Stores => new Map([['mmkv.default', new Map(Object.entries(stored))]]);

/** The device's key-value stores, reached as native objects of their own kind. */
export function keyValueStores(files: Stores): Values {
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
