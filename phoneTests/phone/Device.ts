import type {AppTimers} from './AppTimers';

export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** What a phone keeps when the app's process ends. */
export interface PhoneStorage {
  asyncStorage: Map<string, string>;
  secureStore: Map<string, string>;
  mmkv: Map<string, unknown>;
  files: Map<string, Buffer>;
}

export interface DeviceOptions {
  /** The development backend, as "localhost:4000". */
  backendHost: string;
  /** What an earlier process of the same phone has left. */
  storage?: Partial<PhoneStorage>;
  /** By the names of Android, such as CAMERA. What is absent is granted. */
  permissions?: Record<string, PermissionState>;
  /** The worker's answer when the system asks for a permission. "closed" closes the dialog without an answer. */
  answerPermission?: (name: string) => PermissionState | 'closed';
  /** How long the phone looks for its first position. */
  firstPositionAfterMs?: number;
  /** The link that has opened the app. */
  initialUrl?: string;
  colorScheme?: 'light' | 'dark';
  /** Functions of native modules that take the place of the usual ones, as {BlePlx: {state: async () => 'PoweredOff'}}. */
  overrides?: Record<string, object>;
}

export interface NativeCall {
  /** As "ExpoCamera.takePicture". */
  name: string;
  args: unknown[];
}

/** A dialog of the system that waits for the worker's answer. */
export interface SystemDialog {
  name: 'alert' | 'date' | 'time' | 'photos';
  options: unknown;
  answer(value: unknown): void;
}

type AppState = 'active' | 'background';

/** The phone that the stand-ins of the native modules share: what they know, tell the app and write down. */
export class Device {
  readonly calls: NativeCall[] = [];
  /** What went wrong: errors that the app has reported or thrown, and calls that no native module would take. */
  readonly errors: string[] = [];
  readonly dialogs: SystemDialog[] = [];
  readonly storage: PhoneStorage;
  readonly permissions: Record<string, PermissionState>;
  /** Permissions that the worker has denied in a dialog. Android shows that dialog only once more. */
  readonly deniedOnce = new Set<string>();
  appState: AppState = 'active';
  position = {latitude: 54.687, longitude: 25.2797};
  bluetoothState: 'PoweredOn' | 'PoweredOff' = 'PoweredOn';
  /** The watch that hears of the compass. */
  compassWatchId?: number;
  readonly videoPlayers = new Set<{playing: boolean; pause(): void}>();
  readonly gestureHandlers = new Map<number, {name: string; view?: number}>();
  /** False when the process has ended: nothing reaches the app any more. */
  isRunning = true;

  private readonly listeners = new Map<string, Set<(payload: unknown) => void>>();
  private readonly appStateListeners = new Set<(state: AppState) => void>();

  constructor(
    readonly options: DeviceOptions,
    readonly timers: AppTimers,
    private readonly app: {
      /** Tells the app of an event by React Native's own way. */
      emit(event: string, payload: unknown): void;
      /** Hands an error that the app has not caught to the app's own handler. */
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

  /** A native module's answer. It comes later, and never to a process that has ended. */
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

  /** Runs what may call the app. Its error is the app's fault. */
  runAppCode(run: () => void): void {
    if (!this.isRunning) return;
    try {
      run();
    } catch (error) {
      this.recordError(error);
      this.app.handleError(error);
    }
  }

  recordError(error: unknown): void {
    if (!this.isRunning) return;
    const {stack, message} = (error ?? {}) as Partial<Error>;
    this.errors.push(String(stack ?? message ?? error).slice(0, 3000));
  }

  /** An event of one of React Native's modules. */
  emit(event: string, payload: unknown): void {
    this.timers.runNatively(() => this.runAppCode(() => this.app.emit(event, payload)), 0);
  }

  /** For a library whose native half puts itself into the app's engine. */
  defineGlobal(name: string, value: unknown): void {
    this.app.defineGlobal(name, value);
  }

  /** An event of one of Expo's modules. */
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

  /** For a native module that does something by itself when the app is left. */
  onAppStateChange(callback: (state: AppState) => void): void {
    this.appStateListeners.add(callback);
  }

  /** Opens a dialog of the system and gives the worker's answer. */
  openDialog(name: SystemDialog['name'], options: unknown): Promise<unknown> {
    return new Promise(answer => this.dialogs.push({name, options, answer}));
  }

  /** A new file of the app's cache. */
  addCacheFile(name: string, content: Buffer): string {
    const uri = `file:///data/user/0/com.example/cache/${name}`;
    this.storage.files.set(uri, content);
    return uri;
  }
}
