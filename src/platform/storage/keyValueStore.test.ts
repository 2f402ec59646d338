const mockDevice = {
  files: new Map<string, { key?: string; values: Map<string, string> }>(),
  /** The system's safe for keys, which no backup takes along. */
  safe: new Map<string, string>(),
  isLocked: false,
};
const { files, safe } = mockDevice;

jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ id, encryptionKey }: { id: string; encryptionKey?: string }) => {
    const file = mockDevice.files.get(id) ?? { key: encryptionKey, values: new Map() };
    if (file.key !== encryptionKey) throw new Error(`${id} was opened with the wrong key`);
    mockDevice.files.set(id, file);
    const { values } = file;
    return {
      set: (key: string, value: string) => values.set(key, value),
      getString: (key: string) => values.get(key),
      contains: (key: string) => values.has(key),
      remove: (key: string) => values.delete(key),
      getAllKeys: () => [...values.keys()],
      clearAll: () => values.clear(),
    };
  },
  existsMMKV: (id: string) => mockDevice.files.has(id),
  deleteMMKV: (id: string) => mockDevice.files.delete(id),
}));
jest.mock('expo-crypto', () => ({ randomUUID: () => `${Math.random()}` }));
jest.mock('expo-secure-store', () => {
  const unlocked = () => {
    if (mockDevice.isLocked) throw new Error('locked');
    return mockDevice.safe;
  };
  return { getItem: (key: string) => unlocked().get(key) ?? null, setItem: (key: string, value: string) => void unlocked().set(key, value) };
});

function launch() {
  let store!: typeof import('./keyValueStore').keyValueStore;
  jest.isolateModules(() => {
    store = jest.requireActual<typeof import('./keyValueStore')>('./keyValueStore').keyValueStore;
  });
  return store;
}

beforeEach(() => {
  mockDevice.isLocked = false;
  safe.clear();
  files.clear();
  files.set('mmkv.default', { values: new Map([['token', 'abc']]) });
});

test('the update to an encrypted store signs nobody out and leaves nothing to read', () => {
  expect(launch().getString('token')).toBe('abc');
  expect(files.get('mmkv.default')?.values.size).toBe(0);
  expect(launch().getString('token')).toBe('abc');
  expect(files.has('mmkv.default')).toBe(false);
  launch().remove('token');
  expect(launch().getString('token')).toBeUndefined();
});

test('a backup on another device, without its key, starts empty', () => {
  launch();
  safe.clear();
  files.delete('mmkv.default');
  expect(launch().getString('token')).toBeUndefined();
  launch().set('token', 'new');
  expect(launch().getString('token')).toBe('new');
  expect(files.has('mmkv.default')).toBe(false);
});

test('while the system hands out no keys, nothing is lost', () => {
  mockDevice.isLocked = true;
  expect(launch().getString('token')).toBe('abc');
  launch().set('userID', 'anna');
  mockDevice.isLocked = false;
  const store = launch();
  expect([store.getString('token'), store.getString('userID')]).toEqual(['abc', 'anna']);
});
