import type {Device} from './Device';
import {createFakeAnimations} from './fakes/animations';
import {createFakeBluetooth} from './fakes/bluetooth';
import {createFakeCamera} from './fakes/camera';
import {createFakeExpoModules} from './fakes/expo';
import {createFakeFileSystem} from './fakes/files';
import {createFakeGestures} from './fakes/gestures';
import {createFakeLocation} from './fakes/location';
import {createFakeMap} from './fakes/map';
import {createFakeNetworking} from './fakes/networking';
import {createFakePermissions} from './fakes/permissions';
import {createFakeReactNativeModules} from './fakes/reactNative';
import {createFakeStorage} from './fakes/storage';
import {createFakeSystemDialogs} from './fakes/systemDialogs';
import {createFakeVideo} from './fakes/video';

/** Native modules, keyed by the name that JavaScript uses to load them. */
export type NativeModules = Record<string, object>;

const fakeModuleFactories = [
  createFakeReactNativeModules,
  createFakeAnimations,
  createFakeNetworking,
  createFakeStorage,
  createFakeExpoModules,
  createFakePermissions,
  createFakeLocation,
  createFakeBluetooth,
  createFakeCamera,
  createFakeFileSystem,
  createFakeSystemDialogs,
  createFakeVideo,
  createFakeMap,
  createFakeGestures,
];

/** Optional modules that libraries look for. The released app doesn't contain them, so loading one isn't an error. */
const absentModuleNames = new Set([
  'AccessibilityManager',
  'DevMenu',
  'DevSettings',
  'EXDevLauncher',
  'ExpoCrypto',
  'ExpoGo',
  'ExpoObserve',
  'ExpoRandom',
  'ExpoUpdates',
  'NativeIntersectionObserverCxx',
  'NativeModulesProxy',
  'NativeMutationObserverCxx',
  'NativePerformanceCxx',
  'NativeReactDevToolsRuntimeSettingsModule',
  'FrameRateLogger',
  'LinkingManager',
  'ModalManager',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'RNEdgeToEdge',
]);

/** Calls that aren't recorded. There are so many of them that they would hide the calls that a test looks for. */
const UNRECORDED_CALLS_PATTERN =
  /^(Networking|NativeMicrotasksCxx|NativeIdleCallbacksCxx)\.|\.(addListener|removeListeners?|getConstants)$/;

const isClass = (value: unknown) => typeof value === 'function' && String(value).startsWith('class');

/**
 * Returns the function that the app uses to load native modules. `toEngineValue` converts a value to one that looks as
 * if the app's JavaScript engine had created it.
 */
export function createNativeModuleLoader(device: Device, toEngineValue: <Value>(value: Value) => Value) {
  const fakeModules: NativeModules = Object.assign(
    {},
    ...fakeModuleFactories.map(createFakeModules => createFakeModules(device)),
  );
  for (const [name, functions] of Object.entries(device.options.overrides ?? {})) {
    fakeModules[name] = {...fakeModules[name], ...functions};
  }
  const opened = new Map<string, object>();

  function open(name: string): object {
    const functions: Record<string | symbol, unknown> = {
      getConstants: () => ({}),
      addListener: (event: string, listener?: (payload: unknown) => void) =>
        listener ? device.addModuleListener(name, event, listener) : undefined,
      removeListeners() {},
      ...fakeModules[name],
    };
    return new Proxy(functions, {
      get(_target, key) {
        const value = functions[key];
        if (key in functions && (typeof value !== 'function' || isClass(value))) return toEngineValue(value);
        if (typeof key === 'symbol' || ['then', 'toJSON', '$$typeof', 'prototype', '__esModule'].includes(key))
          return undefined;
        const call = `${name}.${key}`;
        return (...args: unknown[]) => {
          if (!UNRECORDED_CALLS_PATTERN.test(call)) device.calls.push({name: call, args});
          if (typeof value !== 'function')
            return device.recordError(new Error(`No fake for ${call}(${JSON.stringify(args)})`));
          return toEngineValue(value.apply(functions, args));
        };
      },
    });
  }

  return (name: unknown): object | null => {
    if (typeof name !== 'string' || absentModuleNames.has(name)) return null;
    if (!(name in fakeModules)) {
      device.recordError(new Error(`No fake for the native module ${name}`));
      return null;
    }
    const module = opened.get(name) ?? open(name);
    opened.set(name, module);
    return module;
  };
}
