// Usage: node --jitless runLikePhone.js <bundle> <text of the first screen> <file for compiled code>
// Runs an Android bundle with stand-ins for all that is native, and prints how many milliseconds its modules took to
// load, and its first screen to be drawn. Without --jitless Node would compile what a phone's engine interprets.
const {existsSync, readFileSync, writeFileSync} = require('node:fs');
const vm = require('node:vm');

const [bundle, firstText, cacheFile] = process.argv.slice(2);

function fail(error) {
  console.error(error?.stack ?? error);
  process.exit(1);
}
process.on('unhandledRejection', fail);

const size = {width: 412, height: 892, scale: 2, fontScale: 1};
const pixels = {...size, width: 824, height: 1784, densityDpi: 320};

const constants = {
  DeviceInfo: {Dimensions: {window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels}},
  I18nManager: {isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US'},
  PlatformConstants: {reactNativeVersion: {major: 0, minor: 0, patch: 0}, Version: 35, Release: '15'},
  RNCSafeAreaContext: {
    initialWindowMetrics: {frame: {x: 0, y: 0, ...size}, insets: {top: 24, left: 0, right: 0, bottom: 24}},
  },
};

/** What the first screen waits for. Every other call of a native module has no effect. */
const methods = {
  ExceptionsManager: {reportException: ({message, stack}) => fail(`${message}\n${JSON.stringify(stack?.slice(0, 5))}`)},
  ExpoAsset: {downloadAsync: async url => url},
  ExpoFontLoader: {getLoadedFonts: () => []},
  ExpoLocalization: {
    getCalendars: () => [{timeZone: 'Europe/Berlin'}],
    getLocales: () => [{languageTag: 'en-US', languageCode: 'en', regionCode: 'US', measurementSystem: 'metric'}],
  },
  ExpoUpdates: {manifest: undefined, manifestString: undefined},
  ExponentConstants: {manifest: JSON.stringify({name: '', slug: '', extra: {}})},
  NativeMicrotasksCxx: {queueMicrotask},
  NitroModules: {
    install() {
      const storage = {getString: () => undefined, set() {}, addOnValueChangedListener: () => ({remove() {}})};
      const factory = {defaultMMKVInstanceId: '', getBaseDirectory: () => '', initializeMMKV() {}};
      phone.NitroModulesProxy = {
        version: require('react-native-nitro-modules/package.json').version,
        createHybridObject: () => ({...factory, createMMKV: () => storage}),
      };
    },
  },
  RNCAsyncStorage: {
    getAllKeys: done => done(null, []),
    multiGet: (keys, done) =>
      done(
        null,
        keys.map(key => [key, null]),
      ),
    multiSet: (_entries, done) => done(null),
  },
  RNCNetInfo: {getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true})},
};

const absentModules = new Set([
  ...['DevMenu', 'DevSettings', 'EXDevLauncher', 'ExpoObserve', 'NativeModulesProxy'],
  ...['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'],
]);

const nativeModules = new Map();

function getNativeModule(name) {
  if (typeof name !== 'string' || absentModules.has(name)) return null;
  if (!nativeModules.has(name)) {
    const known = {getConstants: () => constants[name] ?? {}, addListener: () => ({remove() {}}), ...methods[name]};
    const get = (_target, key) => {
      if (key in known) return known[key];
      if (typeof key === 'symbol' || key === 'then' || key === 'toJSON') return undefined;
      return key.endsWith('Async') ? async () => null : () => undefined;
    };
    nativeModules.set(name, new Proxy(known, {get}));
  }
  return nativeModules.get(name);
}

/** Takes every call, and gives itself. */
const silent = new Proxy(function () {}, {
  get: (target, key) => {
    if (key === Symbol.toPrimitive) return () => 0;
    if (key === 'prototype') return target.prototype;
    return key === 'then' || key === Symbol.iterator ? undefined : silent;
  },
  apply: () => silent,
  construct: () => silent,
  set: () => true,
});

let isTextDrawn = false;
let drawnAt;

function createView(tag, name, _root, props) {
  isTextDrawn ||= props?.text === firstText;
  return {tag, name, props, children: []};
}

const renderer = {
  createNode: createView,
  cloneNode: view => ({...view}),
  cloneNodeWithNewChildren: view => ({...view, children: []}),
  cloneNodeWithNewProps: (view, props) => ({...view, props: {...view.props, ...props}}),
  cloneNodeWithNewChildrenAndProps: (view, props) => ({...view, children: [], props: {...view.props, ...props}}),
  createChildSet: () => [],
  appendChild(parent, child) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot() {
    if (isTextDrawn) drawnAt ??= performance.now();
  },
  registerEventHandler() {},
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
};

/** Timers run in their order without a wait, so that only work is measured. */
const timers = new Map();
let clock = 0;
let lastTimer = 0;

function setTimer(callback, delay = 0, ...args) {
  lastTimer += 1;
  timers.set(lastTimer, {at: clock + delay, run: () => callback(...args)});
  return lastTimer;
}

function runNextTimer() {
  const [next] = [...timers].sort(([, a], [, b]) => a.at - b.at);
  if (!next) return;
  const [id, {at, run}] = next;
  timers.delete(id);
  clock = at;
  run();
}

const clearTimer = id => timers.delete(id);
const now = () => performance.now();
const callableModules = new Map();

const phone = vm.createContext({
  console: {log() {}, info() {}, debug() {}, warn() {}, error: console.error},
  performance: {now},
  nativePerformanceNow: now,
  setTimeout: setTimer,
  setInterval: setTimer,
  requestAnimationFrame: callback => setTimer(() => callback(now()), 16),
  clearTimeout: clearTimer,
  clearInterval: clearTimer,
  cancelAnimationFrame: clearTimer,
  expo: {modules: new Proxy({}, {get: (_target, name) => getNativeModule(name)})},
  nativeFabricUIManager: renderer,
  nativeModuleProxy: new Proxy({}, {get: (_target, name) => getNativeModule(name)}),
  __turboModuleProxy: getNativeModule,
  __nativeComponentRegistry__hasComponent: () => true,
  __reanimatedModuleProxy: silent,
  __workletsModuleProxy: silent,
  RN$Bridgeless: true,
  RN$LegacyInterop_UIManager_getConstants: () => ({ViewManagerNames: [], LazyViewManagersEnabled: true}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  RN$registerCallableModule: (name, getModule) => callableModules.set(name, getModule),
});

vm.runInContext(
  `globalThis.global = globalThis;
  class EventEmitter {
    addListener() { return {remove() {}}; }
    removeListener() {}
    removeAllListeners() {}
    emit() {}
    listenerCount() { return 0; }
  }
  class SharedObject extends EventEmitter {}
  Object.assign(expo, {
    EventEmitter,
    SharedObject,
    NativeModule: class extends EventEmitter {},
    SharedRef: class extends SharedObject {},
  });
  for (const name of ['Locale', 'PluralRules', 'RelativeTimeFormat', 'DisplayNames', 'ListFormat']) delete Intl[name];
  // A phone has read its languages' data before any app starts.
  Intl.NumberFormat.supportedLocalesOf('en-US');
  Intl.DateTimeFormat.supportedLocalesOf('en-US');`,
  phone,
);

async function run() {
  const cachedData = existsSync(cacheFile) ? readFileSync(cacheFile) : undefined;
  const script = new vm.Script(readFileSync(bundle, 'utf8'), {filename: bundle, cachedData});
  globalThis.gc();
  const start = now();
  script.runInContext(phone);
  const loadedAt = now();
  callableModules.get('AppRegistry')().runApplication('main', {rootTag: 1, initialProps: {}, fabric: true}, 0);
  for (let turn = 0; !drawnAt; turn += 1) {
    if (turn > 2000) fail(`The first screen never showed "${firstText}".`);
    await new Promise(setImmediate);
    runNextTimer();
  }
  if (!cachedData || script.cachedDataRejected) writeFileSync(cacheFile, script.createCachedData());
  console.log(JSON.stringify({loaded: loadedAt - start, drawn: drawnAt - start}));
  process.exit(0);
}

void run();
