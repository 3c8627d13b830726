import type {Device, PermissionState} from '../Device';
import type {NativeModules} from '../nativeModules';

const DIALOG_MS = 300;
const toName = (permission: string) => permission.replace('android.permission.', '');

const getState = ({permissions}: Device, permission: string): PermissionState =>
  permissions[toName(permission)] ?? 'granted';

/** Android doesn't tell a refusal for good from another before it is asked again. */
const check = (device: Device, permission: string): PermissionState => {
  const state = getState(device, permission);
  return state === 'blocked' ? 'denied' : state;
};

/** Like Android 11 and newer, blocks a permission when the worker denies it for the second time. */
function answer(device: Device, permission: string): PermissionState {
  const name = toName(permission);
  const reply = device.options.answerPermission?.(name) ?? 'granted';
  const wasDenied = device.deniedOnce.has(name);
  // The library takes a closed dialog for a final refusal, unless the worker has denied the permission before.
  if (reply === 'closed') return wasDenied ? 'denied' : 'blocked';
  if (reply === 'denied') device.deniedOnce.add(name);
  return (device.permissions[name] = reply === 'denied' && wasDenied ? 'blocked' : reply);
}

/** The system's question covers the app, which pauses until it is answered. After a refusal for good none is shown. */
async function ask(device: Device, permissions: string[]): Promise<Record<string, PermissionState>> {
  const answers: Record<string, PermissionState> = {};
  const open = permissions.filter(permission => check(device, permission) === 'denied');
  if (open.length > 0) {
    device.setAppState('background');
    await device.later(null, DIALOG_MS);
    for (const permission of open) {
      if (getState(device, permission) !== 'blocked') answers[permission] = answer(device, permission);
    }
    device.setAppState('active');
  }
  return device.later(() =>
    Object.fromEntries(
      permissions.map(permission => [permission, answers[permission] ?? getState(device, permission)]),
    ),
  );
}

/** The two functions with which each of Expo's modules asks for its permission. */
export const expoPermission = (device: Device, permission: string) => {
  const describe = () => {
    const state = getState(device, permission);
    return {
      status: state === 'granted' ? 'granted' : 'denied',
      granted: state === 'granted',
      canAskAgain: state !== 'blocked',
      expires: 'never',
      android: {accuracy: 'fine'},
    };
  };
  return {
    get: () => device.later(describe),
    request: () => ask(device, [permission]).then(describe),
  };
};

export const permissions = (device: Device): NativeModules => ({
  RNPermissions: {
    getConstants: () => ({available: []}),
    check: (permission: string) => device.later(() => check(device, permission)),
    request: async (permission: string) => (await ask(device, [permission]))[permission],
    checkMultiple: (all: string[]) =>
      device.later(() => Object.fromEntries(all.map(permission => [permission, check(device, permission)]))),
    requestMultiple: (all: string[]) => ask(device, all),
    openSettings: () => device.later(null),
  },
  PermissionsAndroid: {
    checkPermission: (permission: string) => device.later(() => getState(device, permission) === 'granted'),
    requestPermission: async (permission: string) =>
      (await ask(device, [permission]))[permission]?.replace('blocked', 'never_ask_again'),
  },
});
