import vm from 'node:vm';
import { versionOf } from './bundle';
import { inert, type Values } from './inert';

/** What Node has and the phones' engine lacks. */
const missing = ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale', 'DurationFormat'];

/** Warnings and errors in the numbering of the native log. */
const isFault = (level: number) => level >= 2;

type Define = (run: (...values: unknown[]) => void, ...rest: unknown[]) => void;

/** Animations refuse objects of another engine, which for the app are all that come from Node. On a phone they are its own. */
const adoption = `(nodes) => {
  const { getPrototypeOf } = Object;
  Object.getPrototypeOf = (value) => (getPrototypeOf(value) === nodes ? Object.prototype : getPrototypeOf(value));
}`;

/** Whoever reads an animated value asks first whether an animation has changed it. Here none ever does. */
const still = { synchronizableGetBlocking: () => false };

/** Calls `count` for every module of the app that runs. */
function countModules(globals: Values, count: () => void) {
  let define: Define | undefined;
  const counting = (original: Define): Define => (run, ...rest) => original((...values) => (count(), run(...values)), ...rest);
  Object.defineProperty(globals, '__d', { get: () => define, set: (original: Define) => (define = counting(original)) });
}

/** The phones' JavaScript engine: the language alone, with timers, a log and an idle thread for animations. */
export function createRuntime(reportFault: (text: string) => void) {
  const context = vm.createContext({});
  const globals = vm.runInContext('globalThis', context) as Values;
  for (const name of missing) vm.runInContext(`delete Intl.${name}`, context);
  (vm.runInContext(adoption, context) as (nodes: object) => void)(Object.prototype);

  const timers = new Set<NodeJS.Timeout>();
  let isOn = true;
  const keep = (timer: NodeJS.Timeout) => {
    if (isOn) timers.add(timer);
    else clearTimeout(timer);
    return timer;
  };
  const clear = (timer: NodeJS.Timeout) => clearTimeout(timer);
  type Run = (...values: unknown[]) => void;

  Object.assign(globals, {
    global: globals,
    window: globals,
    self: globals,
    nativeLoggingHook: (text: string, level: number) => isFault(level) && reportFault(text),
    nativePerformanceNow: () => performance.now(),
    setTimeout: (run: Run, delay: number, ...values: unknown[]) => keep(setTimeout(run, delay, ...values)),
    setInterval: (run: Run, delay: number, ...values: unknown[]) => keep(setInterval(run, delay, ...values)),
    setImmediate: (run: Run, ...values: unknown[]) => keep(setTimeout(run, 0, ...values)),
    requestAnimationFrame: (run: Run) => keep(setTimeout(() => run(performance.now()), 16)),
    clearTimeout: clear,
    clearInterval: clear,
    clearImmediate: clear,
    cancelAnimationFrame: clear,
    queueMicrotask,
    TextEncoder,
    atob,
    btoa,
    __workletsModuleProxy: inert({ ...still, createSerializable: (value: unknown) => value, getStaticFeatureFlag: () => false }, () => ({})),
    __reanimatedModuleProxy: inert({ getStaticFeatureFlag: (name: string) => name === 'USE_SYNCHRONIZABLE_FOR_MUTABLES' }, () => ({})),
    _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
    _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
    _IS_FABRIC: true,
  });

  let modulesRun = 0;
  countModules(globals, () => modulesRun++);

  return {
    globals,
    modulesRun: () => modulesRun,
    run: (code: string) => vm.runInContext(code, context, { filename: 'app.js' }) as unknown,
    stop: () => {
      isOn = false;
      timers.forEach(clear);
    },
  };
}
