import {simulatedBluetooth} from './beacons/simulatedBluetooth';
import {type Permissions, PermissionStatus} from './permissions.types';

async function check(name: 'geolocation' | 'camera'): Promise<string> {
  const {state} = await navigator.permissions.query({name: name as PermissionName});
  return state === 'granted' ? PermissionStatus.GRANTED : PermissionStatus.DENIED;
}

const getSimulatedBluetoothPermission = async () => simulatedBluetooth.getPermission();
const resolveAsGranted = async () => PermissionStatus.GRANTED;

export const permissions: Permissions = {
  checkLocationPermission: () => check('geolocation'),
  async requestLocationPermission() {
    if ((await check('geolocation')) === PermissionStatus.GRANTED) return PermissionStatus.GRANTED;
    // Browsers ask for this permission only when a position is requested. Wait until the user has answered, and ignore
    // the position.
    await new Promise<void>(resolve => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        () => resolve(),
      );
    });
    return check('geolocation');
  },
  requestBluetoothPermission: getSimulatedBluetoothPermission,
  checkBluetoothPermission: getSimulatedBluetoothPermission,
  async requestCameraPermission() {
    if ((await check('camera')) === PermissionStatus.GRANTED) return PermissionStatus.GRANTED;
    const stream = await navigator.mediaDevices.getUserMedia({video: true}).catch(() => undefined);
    stream?.getTracks().forEach(track => track.stop());
    return check('camera');
  },
  checkCameraPermission: () => check('camera'),
  // Browsers have no app tracking permission, so report it as granted.
  requestAppTransparencyPermission: resolveAsGranted,
  isAppTransparencyTrackingGranted: async () => true,
};
