/**
 * Prepares Jest for tests that run without a device, by overriding React Native's platform
 * constants in place and replacing native packages with fakes.
 */
const {NativeModules} = require('react-native');
const {version} = require('react-native/Libraries/Core/ReactNativeVersion');

NativeModules.PlatformConstants.getConstants = () => ({
  // The preset reports version 1000.0.0, which makes React Navigation use a deprecated API.
  reactNativeVersion: version,
  // Running animations would re-render components outside act().
  isDisableAnimations: true,
});
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
require('./src/components/testIds/globalTestIds');
require('./src/i18n/globalMessageIds');
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    // Created inside `createMMKV`, so two stores never share values. A key that was never set
    // reads as undefined.
    const values = new Map();
    return {getString: key => values.get(key), set: (key, value) => void values.set(key, value)};
  },
}));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({play() {}, pause() {}, addListener: () => ({remove() {}})}),
  VideoView: 'VideoView',
}));
