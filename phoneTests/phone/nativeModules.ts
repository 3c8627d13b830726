import type {Device} from './Device';
import {animations} from './standIns/animations';
import {bluetooth} from './standIns/bluetooth';
import {camera} from './standIns/camera';
import {expo} from './standIns/expo';
import {files} from './standIns/files';
import {gestures} from './standIns/gestures';
import {location} from './standIns/location';
import {map} from './standIns/map';
import {networking} from './standIns/networking';
import {permissions} from './standIns/permissions';
import {reactNative} from './standIns/reactNative';
import {storage} from './standIns/storage';
import {systemDialogs} from './standIns/systemDialogs';
import {video} from './standIns/video';

/** Native modules by the names that JavaScript asks for. */
export type NativeModules = Record<string, object>;

const standIns = [
  reactNative,
  animations,
  networking,
  storage,
  expo,
  permissions,
  location,
  bluetooth,
  camera,
  files,
  systemDialogs,
  video,
  map,
  gestures,
];

/** Libraries look for them and do without: a phone has none of them in a release either. */
const absentModules = new Set([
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

/** Called for each event, timer tick or line of a log: they would hide the calls that a test looks for. */
const QUIET =
  /^(Networking|NativeMicrotasksCxx|NativeIdleCallbacksCxx)\.|\.(addListener|removeListeners?|getConstants)$/;

const isClass = (value: unknown) => typeof value === 'function' && String(value).startsWith('class');

/** How the app gets at a native module. `adopt` gives a value as if the app's own engine had made it. */
export function createNativeModules(device: Device, adopt: <Value>(value: Value) => Value) {
  const known: NativeModules = Object.assign({}, ...standIns.map(standIn => standIn(device)));
  for (const [name, functions] of Object.entries(device.options.overrides ?? {})) {
    known[name] = {...known[name], ...functions};
  }
  const opened = new Map<string, object>();

  function open(name: string): object {
    const functions: Record<string | symbol, unknown> = {
      getConstants: () => ({}),
      addListener: (event: string, listener?: (payload: unknown) => void) =>
        listener ? device.listenTo(name, event, listener) : undefined,
      removeListeners() {},
      ...known[name],
    };
    return new Proxy(functions, {
      get(_target, key) {
        const value = functions[key];
        if (key in functions && (typeof value !== 'function' || isClass(value))) return adopt(value);
        if (typeof key === 'symbol' || ['then', 'toJSON', '$$typeof', 'prototype', '__esModule'].includes(key))
          return undefined;
        const call = `${name}.${key}`;
        return (...args: unknown[]) => {
          if (!QUIET.test(call)) device.calls.push({name: call, args});
          if (typeof value !== 'function')
            return device.blame(new Error(`No stand-in for ${call}(${JSON.stringify(args)})`));
          return adopt(value.apply(functions, args));
        };
      },
    });
  }

  return (name: unknown): object | null => {
    if (typeof name !== 'string' || absentModules.has(name)) return null;
    if (!(name in known)) {
      device.blame(new Error(`No stand-in for the native module ${name}`));
      return null;
    }
    const module = opened.get(name) ?? open(name);
    opened.set(name, module);
    return module;
  };
}
