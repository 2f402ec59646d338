import { inert, type Values } from './inert';
import { insets, window } from './screen';

const dimensions = { ...window, scale: 2, fontScale: 1, densityDpi: 320 };

/** What the app reads from the system at its start. */
const constants: Record<string, Values> = {
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    osVersion: '18',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    Version: 35,
    Release: '15',
    uiMode: 'normal',
  },
  DeviceInfo: {
    Dimensions: { window: dimensions, screen: dimensions, windowPhysicalPixels: dimensions, screenPhysicalPixels: dimensions },
  },
  SourceCode: { scriptURL: 'file:///main.jsbundle' },
  StatusBarManager: { HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'de_DE' },
  RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } },
};

/** Whatever the system asks, the member agrees: by the first of two buttons, which Android takes for the negative one. */
const agreed = { buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const questions: Record<string, Values> = {
  DialogManagerAndroid: {
    ...agreed,
    showAlert: (_question: object, _onError: unknown, answer: (action: string, button: number) => void) =>
      answer(agreed.buttonClicked, agreed.buttonNegative),
  },
  AlertManager: {
    alertWithArgs: (_question: object, answer: (button: number) => void) => answer(0),
  },
};

const cloudProject = {
  NATIVE_FIREBASE_APPS: [{
    appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
    options: { apiKey: 'key', appId: '1:1:test:1', projectId: 'test', messagingSenderId: '1', databaseURL: '' },
  }],
  FIREBASE_RAW_JSON: '{}',
};
function messaging() {
  let token = 'push-token';
  return {
    isAutoInitEnabled: true,
    isRegisteredForRemoteNotifications: true,
    getToken: async () => token,
    deleteToken: async () => void (token = `next-${token}`),
  };
}

const { width, height } = window;
const rectangle = [0, 0, width, height];

/** Modules that a released app doesn't have. */
const absent = /^(ExpoUpdates|EXDevLauncher|DevSettings|ExpoGo|ExponentKernel|RNCWebView|ExpoDomWebView.*)$/;

export interface DeviceEvents {
  link?: string;
  reportFault: (text: string) => void;
}

/** React Native's own modules and those of its libraries, by name. */
export function nativeModules(events: DeviceEvents, network: Record<string, Values>) {
  const links = { getInitialURL: async () => events.link ?? null };
  const answering: Record<string, Values> = {
    ...network,
    ...questions,
    ExceptionsManager: { reportException: ({ message }: { message: string }) => events.reportFault(message) },
    // Whoever presses what bears a label needs the names that a screen reader says.
    AccessibilityInfo: { isTouchExplorationEnabled: (answer: (isOn: boolean) => void) => answer(true) },
    AccessibilityManager: { getCurrentVoiceOverState: (answer: (isOn: boolean) => void) => answer(true) },
    IntentAndroid: links,
    LinkingManager: links,
    KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0, width, height }) },
    NativeRNFBTurboApp: cloudProject,
    NativeRNFBTurboMessaging: messaging(),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: performance.timeOrigin },
    NativeReactNativeFeatureFlagsCxx: inert({}, () => false),
    NativeDOMCxx: {
      getBoundingClientRect: () => rectangle,
      getOffset: () => [null, 0, 0],
      getScrollPosition: () => [0, 0],
      getScrollSize: () => [width, height],
      getInnerSize: () => [width, height],
      getBorderWidth: () => [0, 0, 0, 0],
    },
  };
  const modules = new Map<string, Values | null>();
  const create = (name: string) => {
    if (absent.test(name)) return null;
    if (name === 'NativeReactNativeFeatureFlagsCxx') return answering[name] ?? null;
    return inert({ ...answering[name], getConstants: () => constants[name] ?? answering[name] ?? {} });
  };
  return (name: string) => {
    if (!modules.has(name)) modules.set(name, create(name));
    return modules.get(name) ?? null;
  };
}
