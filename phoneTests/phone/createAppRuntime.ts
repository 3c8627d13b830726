import type vm from 'node:vm';

import {createAppTimers} from './AppTimers';
import {createJavaScriptEngine, getExpoViewConfig} from './createJavaScriptEngine';
import {createViewTree} from './createViewTree';
import {Device, type DeviceOptions} from './Device';
import {createNativeModuleLoader} from './nativeModules';
import {EventEmitter, SharedObject} from './SharedObject';

type TimerCallback = (...args: unknown[]) => void;
/** A JavaScript module that native code can call, such as the event emitter or the app registry. */
type CallableModule = Record<string, (...args: unknown[]) => void>;

interface ErrorUtils {
  reportFatalError(error: unknown): void;
}

/**
 * Placeholder for the native parts of the animation libraries. Every call and property access returns the proxy itself.
 */
const noopProxy: unknown = new Proxy(function () {}, {
  get(target, key) {
    if (key === Symbol.toPrimitive) return () => 0;
    if (key === 'prototype') return target.prototype;
    return key === 'then' || key === Symbol.iterator ? undefined : noopProxy;
  },
  apply: () => noopProxy,
  construct: () => noopProxy as object,
  set: () => true,
});

/** Creates a JavaScript engine that can run the app's Android bundle, with fakes for all native code. */
export function createAppRuntime(options: DeviceOptions, makeTimers = createAppTimers) {
  const {globals, toEngineValue, run} = createJavaScriptEngine();
  const callableModules = new Map<string, () => CallableModule>();
  const timers = makeTimers(start => device.runAppCode(start));
  const device = new Device(options, timers, {
    handleError: error => (globals.ErrorUtils as ErrorUtils | undefined)?.reportFatalError(error),
    emit: (event, payload) => callableModules.get('RCTDeviceEventEmitter')!().emit!(event, toEngineValue(payload)),
    defineGlobal: (name, value) => void (globals[name] = value),
  });
  const views = createViewTree(device);
  const getModule = createNativeModuleLoader(device, toEngineValue);
  const modules = new Proxy({}, {get: (_target, name) => getModule(name)});

  const setTimer =
    (isRepeated: boolean) =>
    (callback: TimerCallback, ms = 0, ...args: unknown[]) =>
      timers.set(() => callback(...args), ms, isRepeated);
  const now = () => performance.now();
  // React Native numbers its root views 1, 11, 21 and so on.
  let rootTag = 1;

  Object.assign(globals, {
    console: {
      assert() {},
      log() {},
      info() {},
      debug() {},
      warn() {},
      error: (...args: unknown[]) => device.recordError(args.map(String).join(' ')),
    },
    performance: {now, mark() {}, measure() {}},
    nativePerformanceNow: now,
    setTimeout: setTimer(false),
    setInterval: setTimer(true),
    setImmediate: (callback: TimerCallback, ...args: unknown[]) => timers.set(() => callback(...args), 0),
    requestAnimationFrame: (callback: TimerCallback) => timers.set(() => callback(now()), 16),
    clearTimeout: timers.clear,
    clearInterval: timers.clear,
    clearImmediate: timers.clear,
    cancelAnimationFrame: timers.clear,
    expo: {
      EventEmitter,
      SharedObject,
      SharedRef: class extends SharedObject {},
      NativeModule: class extends EventEmitter {},
      modules,
      uuidv4: () => crypto.randomUUID(),
      getViewConfig: (module: string) => toEngineValue(getExpoViewConfig(module)),
      reloadAppAsync: async () => void device.calls.push({name: 'expo.reloadAppAsync', args: []}),
    },
    nativeFabricUIManager: views.renderer,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => (name === 'NativeDOMCxx' ? views.dom : getModule(name)),
    __nativeComponentRegistry__hasComponent: () => true,
    __reanimatedModuleProxy: noopProxy,
    __workletsModuleProxy: noopProxy,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => toEngineValue({ViewManagerNames: [], LazyViewManagersEnabled: true}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => toEngineValue({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => toEngineValue({}),
    RN$registerCallableModule: (name: string, getCallable: () => CallableModule) =>
      callableModules.set(name, getCallable),
  });

  return {
    device,
    views,
    load: (bundle: vm.Script) => device.runAppCode(() => run(bundle)),
    start: () =>
      device.runAppCode(() =>
        callableModules.get('AppRegistry')!().runApplication!(
          'main',
          toEngineValue({rootTag, initialProps: {}, fabric: true}),
          0,
        ),
      ),
    /** Unmounts the app but keeps its process running. */
    stop: () => {
      device.runAppCode(() => (globals.RN$stopSurface as (tag: number) => void)(rootTag));
      rootTag += 10;
    },
  };
}
