import { pathToFileURL } from 'node:url';
import type { Platform } from './bundle';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();
  private of = (event: string) => this.listeners.get(event) ?? this.listeners.set(event, new Set()).get(event);
  addListener(event: string, listener: Listener) {
    this.of(event)?.add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.of(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    this.of(event)?.forEach((listener) => listener(...values));
  }
  listenerCount = (event: string) => this.of(event)?.size ?? 0;
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

const absent = /^(ExpoUpdates|EXDevLauncher|ExpoGo|ExponentKernel|ExpoDomWebView.*|ExpoFetchModule)$/;

/** What the member picks, whatever is asked. */
const picked = (file: string, about: object) => async () => ({ canceled: false, assets: [{ uri: pathToFileURL(file).href, ...about }] });

/** A tap on what the system has shown. Each system keeps what came with it elsewhere. */
const tapOn = (push: object, platform: Platform) => ({
  notification: { request: platform === 'ios' ? { content: {}, trigger: { type: 'push', payload: push } } : { content: { data: push }, trigger: { type: 'push' } } },
});

/** What Expo's modules stand on. Theirs that nobody fills in take any call and answer with nothing. */
export function expoCore(platform: Platform, push?: object) {
  const safe = new Map<string, string>();
  const known: Record<string, object> = {
    ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => safe.get(key) ?? null,
      setValueWithKeySync: (value: string, key: string) => void safe.set(key, value),
    },
    ExpoApplication: { nativeApplicationVersion: '3.0.0', nativeBuildVersion: '1' },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ status: 'granted' }) },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => (push ? tapOn(push, platform) : null) },
    ExponentImagePicker: {
      launchImageLibraryAsync: picked('demo/files/feeds/bridge.webp', { mimeType: 'image/webp' }),
      getPendingResultAsync: picked('demo/files/feeds/bridge.webp', { mimeType: 'image/webp' }),
    },
    ExpoDocumentPicker: { getDocumentAsync: picked('demo/files/documents/herbst/Programm.pdf', { name: 'Programm.pdf', mimeType: 'application/pdf' }) },
    ExponentConstants: { manifest: { name: 'test', slug: 'test' }, executionEnvironment: 'bare' },
  };
  const create = (name: string) =>
    new Proxy(Object.assign(new NativeModule(), known[name]), {
      get: (module, key) => {
        if (typeof key === 'symbol' || key in module) return Reflect.get(module, key);
        if (key === 'then') return undefined;
        return /^[A-Z]/.test(key) ? class extends SharedObject {} : async () => undefined;
      },
    });
  const modules = new Map<string, object>();
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy({}, {
      get: (_none, name) => {
        if (typeof name === 'symbol' || absent.test(name)) return undefined;
        if (!modules.has(name)) modules.set(name, create(name));
        return modules.get(name);
      },
    }),
    uuidv4: () => crypto.randomUUID(),
    uuidv5: () => crypto.randomUUID(),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    reloadAppAsync: async () => {},
    expoModulesCoreVersion: { version: '57.0.26', major: 57, minor: 0, patch: 26 },
  };
}
