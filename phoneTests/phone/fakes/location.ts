import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermissionFunctions} from './permissions';

const FIRST_POSITION_DELAY_MS = 400;
const LOCATION_MODULE_NAME = 'ExpoLocation';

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
    if (!granted)
      throw Object.assign(new Error('Not authorized to use location services'), {code: 'ERR_LOCATION_UNAUTHORIZED'});
  }
  return {
    [LOCATION_MODULE_NAME]: {
      getForegroundPermissionsAsync: permission.get,
      requestForegroundPermissionsAsync: permission.request,
      hasServicesEnabledAsync: () => device.resolveLater(true),
      getLastKnownPositionAsync: () => requirePermission().then(() => null),
      getCurrentPositionAsync: () => requirePermission().then(findPosition),
      async watchPositionImplAsync(watchId: number) {
        await requirePermission();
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
