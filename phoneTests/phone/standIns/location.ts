import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {expoPermission} from './permissions';

const FIRST_POSITION_MS = 400;
const MODULE = 'ExpoLocation';

/** Positions and the compass. The first position takes a while. */
export const location = (device: Device): NativeModules => {
  const permission = expoPermission(device, 'ACCESS_FINE_LOCATION');
  const startedAt = Date.now();
  const makePosition = () => ({
    coords: {...device.place, altitude: 30, accuracy: 8, altitudeAccuracy: 3, heading: 0, speed: 0},
    timestamp: Date.now(),
    mocked: false,
  });
  const findPosition = () => {
    const wait = (device.options.firstPositionAfterMs ?? FIRST_POSITION_MS) - (Date.now() - startedAt);
    return device.later(makePosition, Math.max(5, wait));
  };
  /** All but the compass is refused without the permission, even the end of a watch. */
  async function requirePermission() {
    const {granted} = await permission.get();
    if (!granted)
      throw Object.assign(new Error('Not authorized to use location services'), {code: 'ERR_LOCATION_UNAUTHORIZED'});
  }
  return {
    [MODULE]: {
      getForegroundPermissionsAsync: permission.get,
      requestForegroundPermissionsAsync: permission.request,
      hasServicesEnabledAsync: () => device.later(true),
      getLastKnownPositionAsync: () => requirePermission().then(() => null),
      getCurrentPositionAsync: () => requirePermission().then(findPosition),
      async watchPositionImplAsync(watchId: number) {
        await requirePermission();
        void findPosition().then(position =>
          device.emitFrom(MODULE, 'Expo.locationChanged', {watchId, location: position}),
        );
      },
      /** There is one watch of the compass: a newer one takes the place of the older, which hears no more. */
      watchDeviceHeading: (watchId: number) => device.later(() => void (device.compassWatch = watchId)),
      async removeWatchAsync(watchId: number) {
        await requirePermission();
        if (device.compassWatch === watchId) device.compassWatch = undefined;
      },
    },
  };
};

/** Turns the phone. */
export function turnTo(device: Device, degrees: number): void {
  const watchId = device.compassWatch;
  if (watchId === undefined) return;
  device.emitFrom(MODULE, 'Expo.headingChanged', {
    watchId,
    heading: {trueHeading: degrees, magHeading: degrees, accuracy: 3},
  });
}
