import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermission} from './permissions';

const FIRST_POSITION_DELAY_MS = 400;
const MODULE_NAME = 'ExpoLocation';

/** Positions and the compass. The first position takes a while. */
export const fakeLocation = (device: Device): NativeModules => {
  const permission = createExpoPermission(device, 'ACCESS_FINE_LOCATION');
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
  /** All but the compass is refused without the permission, even the end of a watch. */
  async function requirePermission() {
    const {granted} = await permission.get();
    if (!granted)
      throw Object.assign(new Error('Not authorized to use location services'), {code: 'ERR_LOCATION_UNAUTHORIZED'});
  }
  return {
    [MODULE_NAME]: {
      getForegroundPermissionsAsync: permission.get,
      requestForegroundPermissionsAsync: permission.request,
      hasServicesEnabledAsync: () => device.resolveLater(true),
      getLastKnownPositionAsync: () => requirePermission().then(() => null),
      getCurrentPositionAsync: () => requirePermission().then(findPosition),
      async watchPositionImplAsync(watchId: number) {
        await requirePermission();
        void findPosition().then(position =>
          device.emitFromModule(MODULE_NAME, 'Expo.locationChanged', {watchId, location: position}),
        );
      },
      /** There is one watch of the compass: a newer one takes the place of the older, which hears no more. */
      watchDeviceHeading: (watchId: number) => device.resolveLater(() => void (device.compassWatchId = watchId)),
      async removeWatchAsync(watchId: number) {
        await requirePermission();
        if (device.compassWatchId === watchId) device.compassWatchId = undefined;
      },
    },
  };
};

/** Turns the phone. */
export function setCompassHeading(device: Device, degrees: number): void {
  const watchId = device.compassWatchId;
  if (watchId === undefined) return;
  device.emitFromModule(MODULE_NAME, 'Expo.headingChanged', {
    watchId,
    heading: {trueHeading: degrees, magHeading: degrees, accuracy: 3},
  });
}
