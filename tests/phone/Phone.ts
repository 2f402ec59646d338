import { setTimeout as wait } from 'node:timers/promises';
import { readBundle, type Platform } from './device/bundle';
import { expoCore } from './device/expoCore';
import { keyValueStores, storesWith, type Stores } from './device/keyValueStore';
import { nativeModules, type DeviceEvents } from './device/nativeModules';
import { Network } from './device/network';
import { createRuntime } from './device/runtime';
import { ViewTree } from './device/ViewTree';

/** A navigator with what it shows, which may be further navigators. */
export interface NavigatorState {
  index: number;
  routeNames: string[];
  routes: { name: string; state?: NavigatorState }[];
}

interface Navigation {
  isReady: () => boolean;
  navigate: (route: string, params?: object) => void;
  getRootState: () => NavigatorState;
}

const isNavigation = (ref: unknown): ref is Navigation => typeof ref === 'object' && ref !== null && 'getRootState' in ref;

export interface Launch {
  platform: Platform;
  /** Where the demo association is. */
  address: string;
  /** What the device has kept from earlier launches. */
  stored?: Record<string, string>;
  /** The link that opens the app. */
  link?: string;
  /** What came with the push whose tap opens the app. */
  push?: object;
}

/** iOS tells of them at once. Each phone has its own: the app writes into them. */
const olderViews = () => ({ AIRGoogleMapMarker: { NativeProps: { title: 'NSString' } } });

type Callable = Record<string, () => { emit: (event: string, body: unknown) => void; runApplication: (name: string, parameters: object) => void }>;

/**
 * The app as it is exported for a phone, run without one: the native side is stood in for, and what the app draws can be
 * read and pressed. It shows that all loads and draws; layout, gestures and native code need a real phone.
 */
export class Phone {
  /** Errors and warnings of the app. */
  readonly faults: string[] = [];
  private readonly callable: Callable = {};
  /** How many of the app's modules had run when it first drew something. */
  modulesForStart?: number;
  private readonly runtime = createRuntime((text) => this.faults.push(text));
  private readonly network: Network;
  private readonly platform: Platform;
  private readonly views: ViewTree;
  private readonly stores: Stores;
  private readonly events: DeviceEvents;
  private window = 1;

  constructor({ platform, address, stored = {}, link, push }: Launch) {
    this.platform = platform;
    this.views = new ViewTree(platform, () => (this.modulesForStart ??= this.runtime.modulesRun()));
    this.stores = storesWith(stored);
    this.network = new Network(address, (event, body) => this.callable.RCTDeviceEventEmitter?.().emit(event, body));
    const views = olderViews();
    this.events = { link, reportFault: (text) => this.faults.push(text) };
    const moduleOf = nativeModules(this.events, this.network.modules(platform));
    Object.assign(this.runtime.globals, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, create: Callable[string]) => {
        this.callable[name] = create;
      },
      RN$LegacyInterop_UIManager_getConstants: () => views,
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      __nativeComponentRegistry__hasComponent: () => true,
      __turboModuleProxy: moduleOf,
      nativeModuleProxy: new Proxy({}, { get: (_none, name) => (typeof name === 'string' ? moduleOf(name) : undefined) }),
      nativeFabricUIManager: this.views.manager,
      NitroModulesProxy: keyValueStores(this.stores),
      expo: expoCore(platform, push),
    });
    this.runtime.run(readBundle(platform));
    this.openWindow();
  }

  private openWindow = () => this.callable.AppRegistry?.().runApplication('main', { rootTag: this.window, initialProps: {}, fabric: true });

  /** Android has ended the app's window, not the app. This link opens a new one. */
  openAnew(link: string) {
    (this.runtime.globals.RN$stopSurface as (window: number) => void)(this.window);
    this.events.link = link;
    this.window += 10;
    this.openWindow();
  }

  texts = () => this.views.texts();
  press = (label: string) => this.views.press(label);

  async until<Value>(find: () => Value, what: string): Promise<NonNullable<Value>> {
    for (const end = Date.now() + 30_000; Date.now() < end; await wait(20)) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`${what} never came. Shown: ${this.texts().join(' | ')}. Faults: ${this.faults.join('\n') || 'none'}`);
  }

  waitFor = (text: string) => this.until(() => this.texts().some((shown) => shown.includes(text)), `"${text}"`);

  waitForScreen = (text: string) => this.until(() => this.views.textsOfScreen().some((shown) => shown.includes(text)), `A screen with "${text}"`);

  waitForText = (label: string, text: string) => this.until(() => this.views.valueOf(label) === text, `"${text}" in the field "${label}"`);

  /** Types into the field with this label or placeholder. */
  type = async (label: string, text: string) => {
    this.views.type(label, text);
    await this.waitForText(label, text);
  };

  /** The system's own way back: Android's key, or a swipe from the edge of an iPhone. */
  goBack = () => {
    if (this.platform === 'ios') this.views.swipeBack();
    else this.callable.RCTDeviceEventEmitter?.().emit('hardwareBackPress', null);
  };

  /** Requests to such an address get no answer until the system ends them. */
  giveUp = (address: string) => this.network.giveUp(address);

  /** For the next launch. */
  kept = () => Object.fromEntries([...this.stores.values()].flatMap((values) => [...values]));

  /** The app's own navigation, for places that take many presses. */
  navigation = () => this.until(() => {
    const navigation = this.views.findRef(isNavigation);
    return navigation?.isReady() ? navigation : undefined;
  }, 'The navigation');

  switchOff() {
    this.network.close();
    this.runtime.stop();
  }
}
