import type {Device, PermissionState} from '../Device';
import type {NativeModules} from '../nativeModules';

const DIALOG_DURATION_MS = 300;
const toPermissionName = (permission: string) => permission.replace('android.permission.', '');

const getPermissionState = ({permissions}: Device, permission: string): PermissionState =>
  permissions[toPermissionName(permission)] ?? 'granted';

/**
 * Returns the permission's state as Android reports it to the app. A blocked permission is always reported as denied.
 * Only the result of requesting it says that it is blocked.
 */
const checkPermission = (device: Device, permission: string): PermissionState => {
  const state = getPermissionState(device, permission);
  return state === 'blocked' ? 'denied' : state;
};

/**
 * Returns the worker's answer to the permission dialog. Blocks the permission when the worker denies it for the second
 * time, as Android 11 and later do.
 */
function answerPermissionDialog(device: Device, permission: string): PermissionState {
  const name = toPermissionName(permission);
  const reply = device.options.answerPermission?.(name) ?? 'granted';
  const wasDenied = device.deniedOnce.has(name);
  // The library treats a closed dialog as blocked, unless the worker has denied the permission before.
  if (reply === 'closed') return wasDenied ? 'denied' : 'blocked';
  if (reply === 'denied') device.deniedOnce.add(name);
  return (device.permissions[name] = reply === 'denied' && wasDenied ? 'blocked' : reply);
}

/**
 * Simulates the system's permission dialog. The app is in the background until the worker answers. Blocked permissions
 * are rejected without asking the worker.
 */
async function requestPermissions(device: Device, permissions: string[]): Promise<Record<string, PermissionState>> {
  const answers: Record<string, PermissionState> = {};
  const open = permissions.filter(permission => checkPermission(device, permission) === 'denied');
  if (open.length > 0) {
    device.setAppState('background');
    await device.resolveLater(null, DIALOG_DURATION_MS);
    for (const permission of open) {
      if (getPermissionState(device, permission) !== 'blocked')
        answers[permission] = answerPermissionDialog(device, permission);
    }
    device.setAppState('active');
  }
  return device.resolveLater(() =>
    Object.fromEntries(
      permissions.map(permission => [permission, answers[permission] ?? getPermissionState(device, permission)]),
    ),
  );
}

/** Returns the functions with which an Expo module checks and requests its permission. */
export const createExpoPermissionFunctions = (device: Device, permission: string) => {
  const describe = () => {
    const state = getPermissionState(device, permission);
    return {
      status: state === 'granted' ? 'granted' : 'denied',
      granted: state === 'granted',
      canAskAgain: state !== 'blocked',
      expires: 'never',
      android: {accuracy: 'fine'},
    };
  };
  return {
    get: () => device.resolveLater(describe),
    request: () => requestPermissions(device, [permission]).then(describe),
  };
};

export const createFakePermissions = (device: Device): NativeModules => ({
  RNPermissions: {
    getConstants: () => ({available: []}),
    check: (permission: string) => device.resolveLater(() => checkPermission(device, permission)),
    request: async (permission: string) => (await requestPermissions(device, [permission]))[permission],
    checkMultiple: (all: string[]) =>
      device.resolveLater(() =>
        Object.fromEntries(all.map(permission => [permission, checkPermission(device, permission)])),
      ),
    requestMultiple: (all: string[]) => requestPermissions(device, all),
    openSettings: () => device.resolveLater(null),
  },
  PermissionsAndroid: {
    checkPermission: (permission: string) =>
      device.resolveLater(() => getPermissionState(device, permission) === 'granted'),
    requestPermission: async (permission: string) =>
      (await requestPermissions(device, [permission]))[permission]?.replace('blocked', 'never_ask_again'),
  },
});
