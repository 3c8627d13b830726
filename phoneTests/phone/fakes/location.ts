import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermissionFunctions} from './permissions';

const FIRST_POSITION_DELAY_MS = 400;
const LOCATION_MODULE_NAME = 'ExpoLocation';

const createError = (code: string, message: string) => Object.assign(new Error(message), {code});

/** Fake for positions and the compass. As on a phone, it takes a while to find the first position. */
export const createFakeLocation = (device: Device): NativeModules => {
  const permission = createExpoPermissionFunctions(device, 'ACCESS_FINE_LOCATION');
  const startedAt = Date.now();
  const makePosition = () => ({
    coords: {...device.position, altitude: 30, accuracy: 8, altitudeAccuracy: 3, heading: 0, speed: 0},
    timestamp: Date.now(),
    mocked: false,
  });
  const findPosition = () => {
    const wait = (device.options.firstPositionAfterMs ?? FIRST_POSITION_DELAY_MS) - (Date.now() - startedAt);
    return device.resolveLater(makePosition, Math.max(5, wait));
  };
  /**
   * Throws if the app has no location permission. On a phone, all location functions except the compass require the
   * permission, even `removeWatchAsync`.
   */
  async function requirePermission() {
    const {granted} = await permission.get();
    if (!granted) throw createError('ERR_LOCATION_UNAUTHORIZED', 'Not authorized to use location services');
  }
  /**
   * Simulates Android's dialog for turning on location. The app is in the background until the worker answers with true
   * or false.
   */
  async function askToTurnOnLocation() {
    device.setAppState('background');
    device.isLocationOn = Boolean(await device.openDialog('location', undefined));
    device.setAppState('active');
    if (!device.isLocationOn)
      throw createError('ERR_LOCATION_SETTINGS_UNSATISFIED', 'Location request failed due to unsatisfied settings');
  }
  return {
    [LOCATION_MODULE_NAME]: {
      getForegroundPermissionsAsync: permission.get,
      requestForegroundPermissionsAsync: permission.request,
      hasServicesEnabledAsync: () => device.resolveLater(() => device.isLocationOn),
      getLastKnownPositionAsync: () => requirePermission().then(() => null),
      async getCurrentPositionAsync({mayShowUserSettingsDialog}: {mayShowUserSettingsDialog: boolean}) {
        await requirePermission();
        if (!device.isLocationOn && mayShowUserSettingsDialog) await askToTurnOnLocation();
        if (!device.isLocationOn)
          throw createError('ERR_CURRENT_LOCATION_IS_UNAVAILABLE', 'Current location is unavailable');
        return findPosition();
      },
      async watchPositionImplAsync(watchId: number) {
        await requirePermission();
        if (!device.isLocationOn) return;
        void findPosition().then(position =>
          device.emitFromModule(LOCATION_MODULE_NAME, 'Expo.locationChanged', {watchId, location: position}),
        );
      },
      /** Only one subscription can receive compass headings. A new one replaces the previous one. */
      watchDeviceHeading: (watchId: number) => device.resolveLater(() => void (device.compassWatchId = watchId)),
      async removeWatchAsync(watchId: number) {
        await requirePermission();
        if (device.compassWatchId === watchId) device.compassWatchId = undefined;
      },
    },
  };
};

/** Simulates the worker turning the phone. */
export function setCompassHeading(device: Device, degrees: number): void {
  const watchId = device.compassWatchId;
  if (watchId === undefined) return;
  device.emitFromModule(LOCATION_MODULE_NAME, 'Expo.headingChanged', {
    watchId,
    heading: {trueHeading: degrees, magHeading: degrees, accuracy: 3},
  });
}
