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
  ['all permissions granted', {}, GRANTED, [3, 3]],
  ['scanning denied', {[ANDROID.BLUETOOTH_SCAN]: DENIED}, DENIED, [1, 1]],
  // A blocked permission is requested twice, because the worker may have closed the dialog without answering.
  ['connecting blocked', {[ANDROID.BLUETOOTH_CONNECT]: BLOCKED}, BLOCKED, [3, 2]],
  [
    'an Android version without these permissions',
    {
      [ANDROID.BLUETOOTH_SCAN]: UNAVAILABLE,
      [ANDROID.BLUETOOTH_CONNECT]: UNAVAILABLE,
      [ANDROID.BLUETOOTH_ADVERTISE]: UNAVAILABLE,
    },
    GRANTED,
    [3, 3],
  ],
])(
  'returns a single Bluetooth status with %s',
  async (_name, statuses: Record<string, library.PermissionStatus>, status, calls) => {
    const answer = async (permission: string) => statuses[permission] ?? GRANTED;
    request.mockImplementation(answer);
    check.mockImplementation(answer);
    await expect(permissions.requestBluetoothPermission()).resolves.toBe(status);
    await expect(permissions.checkBluetoothPermission()).resolves.toBe(status);
    expect([request.mock.calls.length, check.mock.calls.length]).toEqual(calls);
  },
);

it('requests the fine and coarse location together, and at most twice', async () => {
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
