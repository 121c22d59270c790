/** Makes a bare engine into a phone's, before the app's script runs in it. */
import { atob, btoa } from 'node:buffer';
import { performance } from 'node:perf_hooks';
import { TextEncoder } from 'node:util';
import { expoModules } from './expo';
import { own, Shared, type Work } from './modules';
import type { Outside } from './outside';
import { reactNativeModules } from './reactNative';
import { createViews } from './views';

/** Node can do more than Hermes, and an app that counted on it would fail on phones alone. */
function forgetWhatPhonesLack() {
  const lacking: [object, string][] = [
    [globalThis, 'Atomics FinalizationRegistry SharedArrayBuffer WebAssembly'],
    [Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter'],
    [Array.prototype, 'toSorted'],
    [Object.getPrototypeOf(Uint8Array.prototype), 'toReversed toSorted with'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
  ];
  for (const [owner, names] of lacking) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
}

export function prepareEngine(outside: Outside) {
  forgetWhatPhonesLack();
  const { fault, repeat, wait } = outside;
  const { manager, tell, views } = createViews(outside);
  const callable = new Map<string, () => Record<string, Work>>();
  /** Calls the app as Java would. */
  function call(module: string, method: string, ...values: unknown[]) {
    try {
      callable.get(module)!()[method]!(...values.map(own));
    } catch (error) {
      fault('exception', error);
    }
  }
  const changeState = (state: 'active' | 'background') => call('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', { app_state: state });
  /** Android takes an app for hidden while a dialog of the system lies over it. */
  async function dialog() {
    changeState('background');
    await new Promise<void>((resolve) => wait(resolve, 500));
    changeState('active');
  }

  const setTimeout = (work: Work, milliseconds = 0, ...values: unknown[]) => wait(() => work(...values), milliseconds);
  const find = expoModules(outside, dialog);
  const now = () => performance.now();
  Object.assign(globalThis, {
    global: globalThis,
    nativeFabricUIManager: manager,
    nativeModuleProxy: {},
    __turboModuleProxy: reactNativeModules(outside, manager),
    expo: {
      EventEmitter: Shared,
      NativeModule: Shared,
      SharedObject: Shared,
      SharedRef: Shared,
      modules: new Proxy({}, { get: (_, name: string) => find(name) }),
    },
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Record<string, Work>) => callable.set(name, make),
    RN$handleException(error: unknown, _fatal: boolean, uncaught: boolean) {
      // What the app only wrote to its console comes by the next line as well.
      if (uncaught) fault('exception', error);
      return true;
    },
    nativeLoggingHook: (text: string, level: number) => level > 2 && fault('console', text),
    nativePerformanceNow: now,
    performance: { now },
    atob,
    btoa,
    TextEncoder: class {
      encode = (text = '') => new Uint8Array(new TextEncoder().encode(String(text)));
    },
    setTimeout,
    setInterval: (work: Work, milliseconds = 0, ...values: unknown[]) => repeat(() => work(...values), milliseconds),
    requestAnimationFrame: (work: Work) => setTimeout(() => work(now()), 16),
    clearTimeout: outside.endWait,
    clearInterval: outside.endWait,
    cancelAnimationFrame: outside.endWait,
  });
  return { call, changeState, tell, views };
}
