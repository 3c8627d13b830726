import type {AppTimers} from './AppTimers';

export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Data that the phone keeps after the app's process has ended. */
export interface PhoneStorage {
  asyncStorage: Map<string, string>;
  secureStore: Map<string, string>;
  mmkv: Map<string, unknown>;
  files: Map<string, Buffer>;
}

export interface DeviceOptions {
  /** Host of the development backend, such as "localhost:4000". */
  backendHost: string;
  /** Data that an earlier process has stored on the same phone. */
  storage?: Partial<PhoneStorage>;
  /** Keyed by Android's name for the permission, such as CAMERA. Permissions that aren't listed are granted. */
  permissions?: Record<string, PermissionState>;
  /** The worker's answer when the system asks for a permission. "closed" closes the dialog without an answer. */
  answerPermission?: (name: string) => PermissionState | 'closed';
  /** Time after startup at which the phone finds its first position. */
  firstPositionAfterMs?: number;
  /** Link that the worker opened to start the app. */
  initialUrl?: string;
  colorScheme?: 'light' | 'dark';
  /** Functions that replace those of the fake native modules, such as {BlePlx: {state: async () => 'PoweredOff'}}. */
  overrides?: Record<string, object>;
}

export interface NativeCall {
  /** For example "ExpoCamera.takePicture". */
  name: string;
  args: unknown[];
}

/** A system dialog that waits for the worker's answer. */
export interface SystemDialog {
  name: 'alert' | 'date' | 'time' | 'photos' | 'location';
  options: unknown;
  answer(value: unknown): void;
}

type AppState = 'active' | 'background';

/**
 * The simulated phone that all fake native modules share. Holds the phone's state, sends events to the app and records
 * calls and errors.
 */
export class Device {
  readonly calls: NativeCall[] = [];
  /** Errors that the app has reported or thrown, and calls of native functions without a fake. */
  readonly errors: string[] = [];
  readonly dialogs: SystemDialog[] = [];
  readonly storage: PhoneStorage;
  readonly permissions: Record<string, PermissionState>;
  /**
   * Permissions that the worker has denied once. After the second denial, Android doesn't show the permission dialog
   * again.
   */
  readonly deniedOnce = new Set<string>();
  appState: AppState = 'active';
  position = {latitude: 54.687, longitude: 25.2797};
  isLocationOn = true;
  bluetoothState: 'PoweredOn' | 'PoweredOff' = 'PoweredOn';
  /** ID of the Expo subscription that receives compass headings. */
  compassWatchId?: number;
  readonly videoPlayers = new Set<{playing: boolean; pause(): void}>();
  readonly gestureHandlers = new Map<number, {name: string; view?: number}>();
  /** False once the app's process has ended. After that, the app receives no more events or responses. */
  isAppProcessRunning = true;

  private readonly listeners = new Map<string, Set<(payload: unknown) => void>>();
  private readonly appStateListeners = new Set<(state: AppState) => void>();

  constructor(
    readonly options: DeviceOptions,
    readonly timers: AppTimers,
    private readonly app: {
      /** Sends an event to the app through React Native's event emitter. */
      emit(event: string, payload: unknown): void;
      /** Passes an uncaught error to the app's global error handler. */
      handleError(error: unknown): void;
      defineGlobal(name: string, value: unknown): void;
    },
  ) {
    const {asyncStorage, secureStore, mmkv, files} = options.storage ?? {};
    this.storage = {
      asyncStorage: new Map(asyncStorage),
      secureStore: new Map(secureStore),
      mmkv: new Map(mmkv),
      files: new Map(files),
    };
    this.permissions = {...options.permissions};
  }

  /**
   * Returns a promise that resolves after a short delay, as native functions do. If the app's process ends first, the
   * promise never resolves.
   */
  resolveLater<Value>(value: Value | (() => Value), ms = 5): Promise<Value> {
    return new Promise((resolve, reject) => {
      this.timers.runNatively(() => {
        try {
          resolve(typeof value === 'function' ? (value as () => Value)() : value);
        } catch (error) {
          reject(error);
        }
      }, ms);
    });
  }

  /**
   * Runs code that can call the app's JavaScript. Errors are recorded in `errors` and passed to the app's error
   * handler.
   */
  runAppCode(run: () => void): void {
    if (!this.isAppProcessRunning) return;
    try {
      run();
    } catch (error) {
      this.recordError(error);
      this.app.handleError(error);
    }
  }

  recordError(error: unknown): void {
    if (!this.isAppProcessRunning) return;
    const {stack, message} = (error ?? {}) as Partial<Error>;
    this.errors.push(String(stack ?? message ?? error).slice(0, 3000));
  }

  /** Sends an event to the app from one of React Native's own modules. */
  emit(event: string, payload: unknown): void {
    this.timers.runNatively(() => this.runAppCode(() => this.app.emit(event, payload)), 0);
  }

  /** Defines a global variable in the app's JavaScript engine, as the native code of some libraries does. */
  defineGlobal(name: string, value: unknown): void {
    this.app.defineGlobal(name, value);
  }

  /** Sends an event to the app from one of Expo's modules. */
  emitFromModule(module: string, event: string, payload: unknown): void {
    this.listeners.get(`${module}.${event}`)?.forEach(listener => this.runAppCode(() => listener(payload)));
  }

  addModuleListener(module: string, event: string, listener: (payload: unknown) => void): {remove(): void} {
    const key = `${module}.${event}`;
    const own = this.listeners.get(key) ?? new Set();
    this.listeners.set(key, own.add(listener));
    return {remove: () => void own.delete(listener)};
  }

  setAppState(state: AppState): void {
    if (this.appState === state) return;
    this.appState = state;
    this.appStateListeners.forEach(callback => callback(state));
    this.emit('appStateDidChange', {app_state: state});
    if (state === 'active') this.timers.resume();
    else this.timers.pause();
  }

  /** Calls `callback` each time the app goes to the background or returns from it. */
  onAppStateChange(callback: (state: AppState) => void): void {
    this.appStateListeners.add(callback);
  }

  /** Opens a system dialog. The promise resolves with the worker's answer. */
  openDialog(name: SystemDialog['name'], options: unknown): Promise<unknown> {
    return new Promise(answer => this.dialogs.push({name, options, answer}));
  }

  /** Adds a file to the app's cache and returns its URI. */
  addCacheFile(name: string, content: Buffer): string {
    const uri = `file:///data/user/0/com.example/cache/${name}`;
    this.storage.files.set(uri, content);
    return uri;
  }
}
