import {getConfig} from 'expo/config';

import {projectRoot} from '../../../scripts/buildApp';
import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

/** Read the app config only once per process, even if a test starts several phones. */
const {exp} = getConfig(projectRoot, {isPublicConfig: true, skipSDKVersionRequirement: true});

/**
 * Fakes for the Expo modules that don't have their own file in this folder. `ExponentConstants` contains the app
 * config, which is embedded in the app on a real phone.
 */
export const createFakeExpoModules = (device: Device): NativeModules => {
  const manifest = JSON.stringify(exp).replace(/localhost:\d+/g, device.options.backendHost);
  let linkingUrl = device.options.initialUrl ?? null;
  return {
    ExponentConstants: {
      manifest,
      isHeadless: false,
      executionEnvironment: 'bare',
      systemFonts: [],
      statusBarHeight: 24,
    },
    ExpoApplication: {
      applicationName: exp.name,
      applicationId: 'com.example',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: 'test-phone',
    },
    ExpoDevice: {
      isDevice: true,
      brand: 'Test',
      modelName: 'Test phone',
      osName: 'Android',
      osVersion: '15',
      deviceName: 'Test phone',
      totalMemory: 3e9,
      hasPlatformFeatureAsync: () => device.resolveLater(true),
      getPlatformFeaturesAsync: () => device.resolveLater([]),
    },
    ExpoLocalization: {
      getCalendars: () => [{timeZone: 'Europe/Berlin', calendar: 'gregory', uses24hourClock: true, firstWeekday: 2}],
      getLocales: () => [
        {
          languageTag: 'en-US',
          languageCode: 'en',
          regionCode: 'US',
          measurementSystem: 'metric',
          textDirection: 'ltr',
          decimalSeparator: '.',
          digitGroupingSeparator: ',',
        },
      ],
    },
    ExpoLinking: {getLinkingURL: () => linkingUrl, clearInitialURL: () => void (linkingUrl = null)},
    ExpoAsset: {downloadAsync: (url: string) => device.resolveLater(url)},
    ExpoFontLoader: {getLoadedFonts: () => [], loadAsync: () => device.resolveLater(null)},
    ExpoFontUtils: {},
    ExpoKeepAwake: {activate: () => device.resolveLater(null), deactivate: () => device.resolveLater(null)},
    ExpoHaptics: {
      notificationAsync: () => device.resolveLater(null),
      impactAsync: () => device.resolveLater(null),
      performHapticsAsync: () => device.resolveLater(null),
    },
    ExpoClipboard: {setStringAsync: () => device.resolveLater(true), getStringAsync: () => device.resolveLater('')},
    ExpoSplashScreen: {
      setOptions() {},
      hide() {},
      hideAsync: () => device.resolveLater(null),
      internalMaybeHideAsync: () => device.resolveLater(null),
    },
    ExpoSystemUI: {setBackgroundColorAsync: () => device.resolveLater(null)},
    ExpoImage: {
      prefetch: () => device.resolveLater(true),
      clearMemoryCache: () => device.resolveLater(true),
      clearDiskCache: () => device.resolveLater(true),
    },
  };
};
