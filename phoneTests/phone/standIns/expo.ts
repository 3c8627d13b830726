/*
 * Answers for Expo's small modules, largely with constants. The project's configuration is loaded
 * on import, and `expo` turns it into a manifest for one device, whose options supply the
 * backend's host and the initial link. Functions that the app awaits go through `device.later`,
 * and the others answer within the call.
 */
import {getConfig} from 'expo/config';

import {projectRoot} from '../../../scripts/buildApp';
import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

/** Read once for all phones of a process. */
const {exp} = getConfig(projectRoot, {isPublicConfig: true, skipSDKVersionRequirement: true});

/** Expo's small modules, and the settings that a build writes into the app. */
export const expo = (device: Device): NativeModules => {
  // Replacing in the serialized text reaches addresses at any depth and leaves the shared `exp`
  // unchanged for other devices. With the backend host `localhost:4000`, `localhost:8080/api`
  // becomes `localhost:4000/api`. An address without a port doesn't match and stays as it is. The
  // result remains a string, because on Android the library parses the manifest itself.
  const manifest = JSON.stringify(exp).replace(/localhost:\d+/g, device.options.backendHost);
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
      // Says yes to any feature by name, although the list from the next function is empty.
      hasPlatformFeatureAsync: () => device.later(true),
      getPlatformFeaturesAsync: () => device.later([]),
    },
    ExpoLocalization: {
      // Expo counts weekdays from Sunday as 1, so 2 means that the week starts on Monday.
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
    ExpoLinking: {getLinkingURL: () => device.options.initialUrl ?? null, clearInitialURL() {}},
    ExpoAsset: {downloadAsync: (url: string) => device.later(url)},
    ExpoFontLoader: {getLoadedFonts: () => [], loadAsync: () => device.later(null)},
    ExpoFontUtils: {},
    ExpoKeepAwake: {activate: () => device.later(null), deactivate: () => device.later(null)},
    ExpoHaptics: {
      notificationAsync: () => device.later(null),
      impactAsync: () => device.later(null),
      performHapticsAsync: () => device.later(null),
    },
    ExpoClipboard: {setStringAsync: () => device.later(true), getStringAsync: () => device.later('')},
    ExpoSplashScreen: {
      // No splash screen is simulated, so hiding it only has to return or resolve for the app to
      // go on.
      setOptions() {},
      hide() {},
      hideAsync: () => device.later(null),
      internalMaybeHideAsync: () => device.later(null),
    },
    ExpoSystemUI: {setBackgroundColorAsync: () => device.later(null)},
    ExpoImage: {
      // Reports success without loading or caching anything.
      prefetch: () => device.later(true),
      clearMemoryCache: () => device.later(true),
      clearDiskCache: () => device.later(true),
    },
  };
};
