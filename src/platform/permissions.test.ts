import * as library from 'react-native-permissions';

import type {Permissions} from './permissions.types';

const {ANDROID} = library.PERMISSIONS;
const {GRANTED, DENIED, BLOCKED, UNAVAILABLE} = library.RESULTS;
const check = jest.mocked(library.check);
const request = jest.mocked(library.request);
const requestMultiple = jest.mocked(library.requestMultiple);

let permissions: Permissions;
beforeEach(() => {
  jest.clearAllMocks();
  jest.isolateModules(() => {
    jest.doMock('react-native-permissions', () => library);
    ({permissions} = require('./permissions'));
  });
});

it.each([
  ['all granted', {}, GRANTED, [3, 3]],
  ['a refused scan', {[ANDROID.BLUETOOTH_SCAN]: DENIED}, DENIED, [1, 1]],
  // Requested once more, because the worker may only have closed the dialog.
  ['a blocked connection', {[ANDROID.BLUETOOTH_CONNECT]: BLOCKED}, BLOCKED, [3, 2]],
  [
    'an Android older than the permissions',
    {
      [ANDROID.BLUETOOTH_SCAN]: UNAVAILABLE,
      [ANDROID.BLUETOOTH_CONNECT]: UNAVAILABLE,
      [ANDROID.BLUETOOTH_ADVERTISE]: UNAVAILABLE,
    },
    GRANTED,
    [3, 3],
  ],
])(
  'with %s Bluetooth gives the one answer',
  async (_name, answers: Record<string, library.PermissionStatus>, status, calls) => {
    const answer = async (permission: string) => answers[permission] ?? GRANTED;
    request.mockImplementation(answer);
    check.mockImplementation(answer);
    await expect(permissions.requestBluetoothPermission()).resolves.toBe(status);
    await expect(permissions.checkBluetoothPermission()).resolves.toBe(status);
    expect([request.mock.calls.length, check.mock.calls.length]).toEqual(calls);
  },
);

it('asks for both locations at once, and never again once that is blocked', async () => {
  const answer = (status: library.PermissionStatus) =>
    requestMultiple.mockResolvedValueOnce({[ANDROID.ACCESS_FINE_LOCATION]: status} as never);
  answer(DENIED);
  await expect(permissions.requestLocationPermission()).resolves.toBe(DENIED);
  answer(BLOCKED);
  await expect(permissions.requestLocationPermission()).resolves.toBe(BLOCKED);
  check.mockResolvedValue(GRANTED);
  await expect(permissions.requestLocationPermission()).resolves.toBe(GRANTED);
  expect(requestMultiple.mock.calls).toEqual(
    Array(2).fill([[ANDROID.ACCESS_FINE_LOCATION, ANDROID.ACCESS_COARSE_LOCATION]]),
  );
});
