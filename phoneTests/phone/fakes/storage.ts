/*
 * Serves three key-value libraries from three maps on `device.storage`. The modules hold no data
 * of their own, so they can be built again over the same contents. The first library gets its
 * results through callbacks, the second through promises or direct return values, and the third
 * through synchronous calls on objects that it reaches through a global.
 */
import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {getLibraryVersion} from '../nativeSources';

/**
 * Fakes for the key-value stores. Their data is still there when a test ends the app's process and starts the app
 * again.
 */
export const createFakeStorage = (device: Device): NativeModules => {
  const {asyncStorage, secureStore} = device.storage;
  type Done = (error: null, result?: unknown) => void;
  // Calls back as app code after a short wait. The result is computed before the wait, so a
  // `multiGet` followed at once by a `multiSet` still reports the old values. The error argument
  // is always null, as these operations don't simulate failures.
  const answer = (done: Done, result?: unknown) =>
    void device.resolveLater(null, 3).then(() => device.runAppCode(() => done(null, result)));
  return {
    RNCAsyncStorage: {
      getAllKeys: (done: Done) => answer(done, [...asyncStorage.keys()]),
      // Keeps the order of the requested keys and pairs a missing one with null. If only `a` is
      // stored, with the value `1`, asking for `a` and `b` gives `[['a', '1'], ['b', null]]`.
      multiGet: (keys: string[], done: Done) =>
        answer(
          done,
          keys.map(key => [key, asyncStorage.get(key) ?? null]),
        ),
      // The entries are stored before the callback is scheduled. If a key occurs twice, the last
      // value wins.
      multiSet(entries: [string, string][], done: Done) {
        for (const [key, value] of entries) asyncStorage.set(key, value);
        answer(done);
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) asyncStorage.delete(key);
        answer(done);
      },
      clear(done: Done) {
        asyncStorage.clear();
        answer(done);
      },
    },
    ExpoSecureStore: {
      // The value comes before the key here, unlike in `Map.set`.
      setValueWithKeyAsync: (value: string, key: string) => device.resolveLater(() => void secureStore.set(key, value)),
      getValueWithKeyAsync: (key: string) => device.resolveLater(() => secureStore.get(key) ?? null),
      deleteValueWithKeyAsync: (key: string) => device.resolveLater(() => void secureStore.delete(key)),
      setValueWithKeySync: (value: string, key: string) => void secureStore.set(key, value),
      getValueWithKeySync: (key: string) => secureStore.get(key) ?? null,
    },
    NitroModules: {
      // The library finds its native side through this global, so `install` has to run before any
      // hybrid object is created. The version is read from the installed package and therefore
      // follows an upgrade.
      install: () =>
        device.defineGlobal('NitroModulesProxy', {
          version: getLibraryVersion('react-native-nitro-modules'),
          // Builds fresh objects for each call, which is harmless because they share the device's
          // map.
          createHybridObject: (name: string) => createHybridObjects(device)[name],
        }),
    },
  };
};

const createHybridObjects = ({storage: {mmkv}}: Device): Record<string, object> => ({
  MMKVPlatformContext: {
    getBaseDirectory: () => '/data/user/0/com.example/files',
    getAppGroupDirectory: () => undefined,
  },
  MMKVFactory: {
    defaultMMKVInstanceId: 'mmkv.default',
    initializeMMKV() {},
    // The configuration is ignored, so all instances work on the same map, whatever their id.
    createMMKV: () => ({
      getString: (key: string) => mmkv.get(key),
      getNumber: (key: string) => mmkv.get(key),
      getBoolean: (key: string) => mmkv.get(key),
      set: (key: string, value: unknown) => void mmkv.set(key, value),
      contains: (key: string) => mmkv.has(key),
      remove: (key: string) => mmkv.delete(key),
      getAllKeys: () => [...mmkv.keys()],
      clearAll: () => mmkv.clear(),
      checkContentChanged() {},
      addOnValueChangedListener: () => ({remove() {}}),
    }),
  },
});
