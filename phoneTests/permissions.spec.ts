import {expect, test} from './fixtures';
import type {Phone} from './Phone';
import type {PermissionState} from './phone/Device';

const LOCATION_PERMISSIONS = ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'];
const LOCATION_PROMPT_PATTERN = /^Enable location access/;
const WAITING_FOR_LOCATION_TEXT = 'Waiting for location';

const createPermissionStates = (names: string[], state: PermissionState) =>
  Object.fromEntries(names.map(name => [name, state]));

/** Answers the first dialog for a permission with `first`, and all later ones with `next`. */
function createPermissionResponder(first: PermissionState | 'closed', next: PermissionState | 'closed') {
  const answered = new Set<string>();
  return (name: string) => {
    if (answered.has(name)) return next;
    answered.add(name);
    return first;
  };
}

/** Simulates a worker who grants the permissions in the phone's settings and returns to the app. */
async function grantInSettings(phone: Phone, names: string[]): Promise<void> {
  Object.assign(phone.device.permissions, createPermissionStates(names, 'granted'));
  await phone.leaveAndReturn();
}

const countPositionWatches = (phone: Phone) => phone.getCallArguments('ExpoLocation.watchPositionImplAsync').length;

test('a permission dialog that was closed without an answer is shown again', async ({startPhone}) => {
  const phone = startPhone({
    role: 'contractor',
    permissions: createPermissionStates([...LOCATION_PERMISSIONS, 'BLUETOOTH_SCAN'], 'denied'),
    answerPermission: createPermissionResponder('closed', 'granted'),
  });
  await phone.waitFor(
    () => phone.getCallArguments('BlePlx.startDeviceScan').length > 0,
    'the search for lost vehicles',
  );
  await phone.waitUntilHidden(WAITING_FOR_LOCATION_TEXT);
  expect(phone.isVisible(LOCATION_PROMPT_PATTERN)).toBe(false);
});

for (const [title, state, first, next] of [
  ['denied twice', 'denied', 'denied', 'denied'],
  ['denied, then never answered', 'denied', 'denied', 'closed'],
  ['never answered', 'denied', 'closed', 'closed'],
  ['blocked since an earlier run', 'blocked', 'denied', 'denied'],
] as const) {
  test(`location access is requested only twice: ${title}`, async ({startPhone}) => {
    const phone = startPhone({
      role: 'contractor',
      permissions: createPermissionStates(LOCATION_PERMISSIONS, state),
      answerPermission: createPermissionResponder(first, next),
    });
    const requests = () => phone.getCallArguments('RNPermissions.requestMultiple');
    await phone.waitFor(() => requests().length === 2, 'the second request');
    await phone.waitFor(() => phone.device.appState === 'active', 'the app to resume');
    // Each time the app resumes, it tries to watch the position. It must not request the permission again when that
    // fails.
    for (let visit = 0; visit < 2; visit++) {
      const watches = countPositionWatches(phone);
      await phone.leaveAndReturn();
      await phone.waitFor(() => countPositionWatches(phone) > watches, 'the app to watch the position');
    }
    await phone.press('Skip');
    expect(requests()).toHaveLength(2);

    await grantInSettings(phone, LOCATION_PERMISSIONS);
    await phone.waitUntilHidden(WAITING_FOR_LOCATION_TEXT);
  });
}

test('the location prompt closes when the worker grants access', async ({startPhone}) => {
  const phone = startPhone({
    role: 'contractor',
    permissions: createPermissionStates(LOCATION_PERMISSIONS, 'denied'),
    answerPermission: createPermissionResponder('denied', 'granted'),
  });
  await phone.waitFor(() => countPositionWatches(phone) === 2, 'the app to watch the position again');
  await phone.waitUntilHidden(LOCATION_PROMPT_PATTERN);
});

test('Android asks to turn on location once each time it was turned off', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  const {device} = phone;
  const waitForLongitudeOnMap = (longitude: number) =>
    phone.waitFor(
      () => phone.getVisibleViews().some(({props}) => String(props.data).includes(`[${longitude},`)),
      `the position at longitude ${longitude}`,
    );
  const countPositionRequests = () => phone.getCallArguments('ExpoLocation.getCurrentPositionAsync').length;
  async function returnFromBreak({isLocationOn}: {isLocationOn: boolean}) {
    const requests = countPositionRequests();
    device.setAppState('background');
    device.isLocationOn = isLocationOn;
    device.setAppState('active');
    await phone.waitFor(() => countPositionRequests() > requests, 'the app to request the position');
  }
  await waitForLongitudeOnMap(device.position.longitude);

  await returnFromBreak({isLocationOn: false});
  await phone.answerDialog('location', false);
  await phone.waitForView(LOCATION_PROMPT_PATTERN);
  await phone.press('Skip');
  await returnFromBreak({isLocationOn: false});
  expect(device.dialogs).toEqual([]);

  await returnFromBreak({isLocationOn: true});
  device.position.longitude = 25.3;
  await returnFromBreak({isLocationOn: false});
  await phone.answerDialog('location', true);
  await waitForLongitudeOnMap(25.3);
});

for (const [title, state] of [
  ['denied', 'denied'],
  ['blocked since an earlier run', 'blocked'],
] as const) {
  test(`if access to the camera is ${title}, a scanner opens the settings, and starts once access is granted`, async ({
    startPhone,
    backend,
  }) => {
    // The scanner must also notice the change if the app is still waiting for the server to accept its version.
    backend.scriptResponse({path: '/charger/appOpened', delayMs: 4000});
    const phone = startPhone({
      role: 'contractor',
      permissions: {CAMERA: state},
      answerPermission: () => 'denied',
    });
    await phone.press($tid.components.VehicleActionButton.scanButton);
    await phone.press('Open Settings');
    expect(phone.getCallArguments('IntentAndroid.openSettings')).toHaveLength(1);
    await phone.leaveAndReturn();
    expect(phone.getCamera()).toBeUndefined();
    await grantInSettings(phone, ['CAMERA']);
    await phone.waitFor(() => phone.getCamera(), 'the camera');
    const requests = phone.getCallArguments('RNPermissions.request').flat();
    expect(requests.filter(name => name === 'android.permission.CAMERA')).toHaveLength(1);
  });
}
