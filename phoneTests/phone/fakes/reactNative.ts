import {randomBytes} from 'node:crypto';

import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {readFeatureFlags} from '../nativeSources';
import {windowSize} from '../windowSize';

type NativeCallback = (value: unknown) => void;

/**
 * Android's metrics in physical pixels, derived from the sizes in density-independent units.
 * Android's baseline is 160 dpi at scale 1, so a scale of 3 would give 480 dpi and turn a width of
 * 400 into 1200. `fontScale` is a ratio and stays as it is.
 */
const windowSizeInPixels = {
  width: windowSize.width * windowSize.scale,
  height: windowSize.height * windowSize.scale,
  scale: windowSize.scale,
  fontScale: windowSize.fontScale,
  densityDpi: 160 * windowSize.scale,
};

interface ReportedException {
  message: string;
  isFatal: boolean;
  extraData: {rawStack?: string};
}

/** Fakes for React Native's own modules, except networking and permissions. */
export const createFakeReactNativeModules = (device: Device): NativeModules => {
  // Answers before the call returns, so the app learns without a wait that an accessibility
  // setting is off.
  const callWithFalse = (callback: NativeCallback) => callback(false);
  return {
    AppState: {
      // Both functions read `device.appState` when they are called, so the answer follows changes
      // made after the fakes were built.
      getConstants: () => ({initialAppState: device.appState}),
      getCurrentAppState: (callback: NativeCallback) => callback({app_state: device.appState}),
    },
    Appearance: {getColorScheme: () => device.options.colorScheme ?? 'light', setColorScheme() {}},
    ExceptionsManager: {
      // A fatal error with the message `x is undefined` is recorded as `Fatal: x is undefined`,
      // with the raw stack starting on the next line. A non-fatal one gets no prefix, and the
      // app's process counts as running afterwards.
      reportException({message, isFatal, extraData}: ReportedException) {
        // Use the raw stack, because React Native expects `stack` in the format of Hermes. In a stack from Node, it
        // would drop the anonymous functions.
        device.recordError(`${isFatal ? 'Fatal: ' : ''}${message}\n${extraData.rawStack}`);
        // After a fatal error, Android stops the app's JavaScript.
        if (isFatal) device.isAppProcessRunning = false;
      },
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window: windowSize,
          screen: windowSize,
          windowPhysicalPixels: windowSizeInPixels,
          screenPhysicalPixels: windowSizeInPixels,
        },
      }),
    },
    PlatformConstants: {
      // API level 35 is Android 15, so `Version` and `Release` have to change together.
      getConstants: () => ({
        reactNativeVersion: {major: 0, minor: 86, patch: 3},
        Version: 35,
        Release: '15',
        Model: 'Test phone',
        Brand: 'Test',
        Manufacturer: 'Test',
        uiMode: 'normal',
        isTesting: false,
      }),
    },
    I18nManager: {getConstants: () => ({isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US'})},
    StatusBarManager: {
      getConstants: () => ({HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0}),
      setStyle() {},
      setColor() {},
      setHidden() {},
      setTranslucent() {},
    },
    RNGetRandomValues: {getRandomBase64: (length: number) => randomBytes(length).toString('base64')},
    RNSModule: {},
    RNCSafeAreaContext: {
      // The top inset equals the status bar's `HEIGHT` above, so change both together. The frame
      // covers the whole window, insets included: the content between the bars is 48 units less
      // than its height.
      getConstants: () => ({
        initialWindowMetrics: {
          frame: {x: 0, y: 0, width: windowSize.width, height: windowSize.height},
          insets: {top: 24, left: 0, right: 0, bottom: 24},
        },
      }),
    },
    SourceCode: {getConstants: () => ({scriptURL: 'file:///app.js'})},
    SoundManager: {playTouchSound() {}},
    Vibration: {vibrate() {}, cancel() {}},
    IntentAndroid: {
      // Without an `initialUrl` the answer is null, which tells the app that no link started it.
      getInitialURL: () => device.resolveLater(device.options.initialUrl ?? null),
      canOpenURL: () => device.resolveLater(true),
      openURL: () => device.resolveLater(true),
      openSettings: () => device.resolveLater(true),
      sendIntent: () => device.resolveLater(null),
    },
    ImageLoader: {
      getSize: () => device.resolveLater([400, 300]),
      getSizeWithHeaders: () => device.resolveLater({width: 400, height: 300}),
      prefetchImage: () => device.resolveLater(true),
      // An empty answer means that none of the requested images is cached.
      queryCache: () => device.resolveLater({}),
      abortRequest() {},
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: callWithFalse,
      isTouchExplorationEnabled: callWithFalse,
      isAccessibilityServiceEnabled: callWithFalse,
      isInvertColorsEnabled: callWithFalse,
      isGrayscaleEnabled: callWithFalse,
      isHighTextContrastEnabled: callWithFalse,
      // Recommends the time that the app asked for, so 3000 stays 3000 and messages aren't shown
      // any longer.
      getRecommendedTimeoutMillis: (ms: number, callback: NativeCallback) => callback(ms),
      announceForAccessibility() {},
      setAccessibilityFocus() {},
    },
    DeviceEventManager: {invokeDefaultBackPressHandler() {}},
    KeyboardObserver: {},
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      readFeatureFlags().map(([name, value]) => [name, () => value]),
    ),
    NativeMicrotasksCxx: {queueMicrotask: (run: () => void) => queueMicrotask(() => device.runAppCode(run))},
    NativeIdleCallbacksCxx: {
      // Idle time is simulated by a timer. Its id is the handle that `cancelIdleCallback` clears,
      // so both must use `device.timers`. The remaining time stays at 10 however long the callback
      // runs, so a loop that works until its time is up ends only when it runs out of work.
      requestIdleCallback: (run: (deadline: object) => void) =>
        device.timers.set(() => run({didTimeout: false, timeRemaining: () => 10}), 20),
      cancelIdleCallback: (id: number) => device.timers.clear(id),
    },
  };
};
