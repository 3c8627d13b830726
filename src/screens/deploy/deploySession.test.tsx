import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {UnknownAction} from 'redux';

import {QrScannerMultiScanOverlay} from '../../components/scanner/QrScannerMultiScanOverlay';
import {HttpClientError} from '../../http/HttpClientError';
import {pollCollectedVehiclesStartAction} from '../../rdx/deploy/collectedVehicles/actions';
import {getCollectedVehicles} from '../../rdx/deploy/collectedVehicles/selectors';
import {
  deploySessionClear,
  deploySessionFinish,
  deploySessionFinishRequestStateReset,
  deploySessionLockAllVehicles,
  deploySessionPrepare,
  deploySessionPrepareResetNetworkState,
  deploySessionPrepareStartByVehicleHandle,
  deploySessionRemoveVehicle,
  deploySessionSetConfirmationPhoto,
} from '../../rdx/deploy/deploySession/actions';
import {
  selectDeploySessionFailureReason,
  selectDeploySessionScannedVehicles,
  selectDeploySessionScannedVehiclesMap,
  selectIsDeploySessionFinishSuccess,
  selectIsDeploySessionLockAllVehiclesInProgress,
  selectIsDeploySessionPrepareRequestInProgress,
} from '../../rdx/deploy/deploySession/selectors';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {DeploySessionScannerScreen} from './DeploySessionScannerScreen';
import {LockAllButton} from './LockAllButton';
import {type DeploySessionVehicle, useDeploySessionVehiclesList} from './useDeploySessionVehiclesList';

jest.mock('../../components/scanner/QrScannerMultiScanOverlay', () => ({
  QrScannerMultiScanOverlay: jest.fn(() => null),
}));

const vehicleGetDetailsByIdentifier = jest.fn(async ({vehicle_handle: {value}}) => ({
  vehicle_id: Number(value),
  uuid: `code ${value}`,
}));
const mockDeploySessionPrepare = jest.fn(async () => ({unlocked_for_sec: 60, vehicle_charge: 80}));
let uploads = 0;
const deploySessionUploadPhoto = jest.fn(async () => ({asset_url: `photo ${++uploads}`}));
const mockDeploySessionFinish = jest.fn();
const deploySessionLockVehicles = jest.fn(async () => undefined);
const vehicleGetCollectedList = jest.fn();

let rows: DeploySessionVehicle[] = [];

function TestLockAllButton() {
  const dispatch = useDispatch();
  const scannedVehicles = useSelector(selectDeploySessionScannedVehiclesMap);
  const isLocking = useSelector(selectIsDeploySessionLockAllVehiclesInProgress);
  rows = useDeploySessionVehiclesList();
  return (
    <LockAllButton
      scannedVehicles={scannedVehicles}
      isLocking={isLocking}
      onPress={() => dispatch(deploySessionLockAllVehicles.request())}
      testID="lock"
    />
  );
}

function renderDeploySession() {
  const {store} = renderInApp(<TestLockAllButton />, {
    serverApi: {
      rentalOrderCharger: {
        vehicleGetDetailsByIdentifier,
        deploySessionPrepare: mockDeploySessionPrepare,
        deploySessionUploadPhoto,
        deploySessionLockVehicles,
        deploySessionFinish: mockDeploySessionFinish,
        vehicleGetCollectedList,
      } as object,
    },
  });
  const send = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  const scan = (id: number) =>
    send(
      deploySessionPrepareStartByVehicleHandle({
        vehicle_handle: makeVehicleHandleForUuid(String(id)),
        is_scanned: true,
      }),
    );
  return {send, scan, getState: store.getState};
}

beforeEach(() => {
  jest.clearAllMocks();
  uploads = 0;
  mockDeploySessionFinish.mockImplementation(async () => ({}));
});

it('ignores a vehicle whose response arrives after the session has ended', async () => {
  const {send, scan, getState} = renderDeploySession();
  let respond = (_: object) => {};
  mockDeploySessionPrepare.mockReturnValueOnce(new Promise<never>(resolve => (respond = resolve as typeof respond)));
  await scan(7);
  expect(selectIsDeploySessionPrepareRequestInProgress(getState())).toBe(true);
  await send(deploySessionClear());
  await act(async () => respond({unlocked_for_sec: 60, vehicle_charge: 80}));
  expect(selectIsDeploySessionPrepareRequestInProgress(getState())).toBe(false);
  expect(selectDeploySessionScannedVehicles(getState())).toEqual([]);
});

it.each<[string, number, UnknownAction[], boolean]>([
  ['keeps the session while a vehicle is unlocked', Infinity, [], false],
  ['ends the session once all vehicles have locked themselves', 1, [], true],
  ['ends the session while all vehicles are being locked', Infinity, [deploySessionLockAllVehicles.request()], true],
  ['ends the session once the vehicles are deployed', Infinity, [deploySessionFinish.success({})], true],
  [
    'keeps the session if the deployment was rejected',
    Infinity,
    [deploySessionFinish.success({session_fail_reason: 'outside_deployment_area'})],
    false,
  ],
])('both when it opens and when it closes, the scanner %s', (_what, unlocked_until, actions, ends) => {
  const vehicle = {vehicle_id: 7, vehicle_charge: 80, unlocked_until};
  const {dispatched, dispatch, unmount} = renderInApp(<DeploySessionScannerScreen />, {
    actions: [deploySessionPrepare.success(vehicle), ...actions],
  });
  const isSessionEnded = () => dispatched.splice(0).some(deploySessionClear.match);
  expect(isSessionEnded()).toBe(ends);
  [deploySessionPrepare.success(vehicle), ...actions].forEach(dispatch);
  unmount();
  expect(isSessionEnded()).toBe(ends);
});

it('scans vehicles while the card of another one is loading', () => {
  renderInApp(<DeploySessionScannerScreen />, {
    actions: [getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid('7')})],
    serverApi: {rentalOrderCharger: {vehicleGetDetailsByIdentifier: () => new Promise(() => {})}} as never,
  });
  expect(jest.mocked(QrScannerMultiScanOverlay).mock.lastCall![0].isVehicleScanInProgress).toBe(false);
});

it('keeps a preparation in progress when the toast of the previous one is pressed', async () => {
  const {send, scan, getState} = renderDeploySession();
  await scan(7);
  mockDeploySessionPrepare.mockReturnValueOnce(new Promise<never>(() => {}));
  await scan(8);
  await send(deploySessionPrepareResetNetworkState());
  expect(selectIsDeploySessionPrepareRequestInProgress(getState())).toBe(true);
});

it('uploads the photo again until the server has responded to a finish request', async () => {
  const {send, scan, getState} = renderDeploySession();
  await scan(205);
  await scan(101);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  mockDeploySessionFinish.mockRejectedValueOnce(new Error('offline'));
  mockDeploySessionFinish.mockResolvedValueOnce({session_fail_reason: 'outside_deployment_area'});
  await send(deploySessionFinish.request({}));
  await send(deploySessionFinish.request({}));
  expect(selectIsDeploySessionFinishSuccess(getState())).toBe(false);
  await send(deploySessionFinish.request({ignore_failures: true}));
  expect(selectIsDeploySessionFinishSuccess(getState())).toBe(true);
  await send(deploySessionSetConfirmationPhoto({fileName: 'b.jpg', uri: '/b.jpg'}));
  await send(deploySessionFinish.request({}));

  expect(
    mockDeploySessionFinish.mock.calls.map(([{photo_url, deploy_options}]) => [
      photo_url,
      deploy_options.ignore_failures,
    ]),
  ).toEqual([
    ['photo 1', false],
    ['photo 2', false],
    ['photo 2', true],
    ['photo 3', false],
  ]);
  expect(mockDeploySessionFinish.mock.calls[0]![0].vehicle_uuids).toEqual(['code 101', 'code 205']);
});

it('does not check which vehicles are deployed if only the photo upload has failed', async () => {
  const {send, scan, getState} = renderDeploySession();
  await scan(1);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  deploySessionUploadPhoto.mockRejectedValueOnce(new HttpClientError.RequestNetworkError());
  await send(deploySessionFinish.request({}));
  vehicleGetDetailsByIdentifier.mockClear();
  await send(deploySessionFinish.request({}));
  expect(vehicleGetDetailsByIdentifier).not.toHaveBeenCalled();
  expect(selectIsDeploySessionFinishSuccess(getState())).toBe(true);
});

it('deploys only the remaining vehicles after a lost response', async () => {
  const {send, scan, getState} = renderDeploySession();
  await scan(1);
  await scan(2);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  mockDeploySessionFinish.mockRejectedValue(new HttpClientError.RequestNetworkError());
  await send(deploySessionFinish.request({}));
  const respondWithStates = (...states: string[]) =>
    states.forEach(state => vehicleGetDetailsByIdentifier.mockResolvedValueOnce({state} as never));
  respondWithStates('operational', 'collected');
  await send(deploySessionFinish.request({}));
  respondWithStates('operational', 'operational');
  await send(deploySessionFinish.request({}));
  expect(mockDeploySessionFinish.mock.calls.map(([{vehicle_uuids}]) => vehicle_uuids)).toEqual([
    ['code 1', 'code 2'],
    ['code 2'],
  ]);
  expect(selectIsDeploySessionFinishSuccess(getState())).toBe(true);
  expect(rows.map(({is_deployed}) => is_deployed)).toEqual([true, true]);
});

it('forces only the remaining vehicles, even if another response has followed the lost one', async () => {
  const {send, scan} = renderDeploySession();
  await scan(1);
  await scan(2);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  mockDeploySessionFinish.mockRejectedValueOnce(new HttpClientError.RequestNetworkError());
  mockDeploySessionFinish.mockResolvedValueOnce({session_fail_reason: 'slots_limit_reached'});
  await send(deploySessionFinish.request({}));
  for (const options of [{}, {ignore_failures: true} as const]) {
    for (const state of ['operational', 'collected']) {
      vehicleGetDetailsByIdentifier.mockResolvedValueOnce({state} as never);
    }
    await send(deploySessionFinish.request(options));
  }
  expect(mockDeploySessionFinish.mock.calls.map(([{vehicle_uuids}]) => vehicle_uuids)).toEqual([
    ['code 1', 'code 2'],
    ['code 2'],
    ['code 2'],
  ]);
  expect(rows.map(({is_deployed}) => is_deployed)).toEqual([true, true]);
});

it('keeps the reasons of a rejected session when its warning is canceled, until a vehicle is scanned again', async () => {
  const {send, scan, getState} = renderDeploySession();
  const getReasons = () => rows.map(({failed_reason}) => failed_reason);
  await scan(1);
  await scan(2);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  mockDeploySessionFinish.mockResolvedValueOnce({
    session_fail_reason: 'slots_limit_reached',
    failed_deploys: [1, 2].map(id => ({vehicle_uuid: `code ${id}`, fail_reason_message: `reason ${id}`})),
  });
  await send(deploySessionFinish.request({}));
  await send(deploySessionFinishRequestStateReset());
  expect(selectDeploySessionFailureReason(getState())).toBeNull();
  expect(getReasons()).toEqual(['reason 1', 'reason 2']);
  await scan(1);
  expect(getReasons()).toEqual(['reason 2', undefined]);
  await send(deploySessionClear());
  await scan(2);
  expect(getReasons()).toEqual([undefined]);
});

it('marks only vehicles from the finish request as deployed', async () => {
  const {send, scan} = renderDeploySession();
  const [preparation, finishing] = [
    createDeferred<Awaited<ReturnType<typeof mockDeploySessionPrepare>>>(),
    createDeferred(),
  ];
  await scan(2);
  mockDeploySessionPrepare.mockReturnValueOnce(preparation.promise);
  await scan(1);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  mockDeploySessionFinish.mockReturnValueOnce(finishing.promise);
  await send(deploySessionFinish.request({}));
  await act(async () => preparation.resolve({unlocked_for_sec: 60, vehicle_charge: 80}));
  await act(async () => finishing.resolve({}));
  expect(mockDeploySessionFinish.mock.calls[0]![0].vehicle_uuids).toEqual(['code 2']);
  expect(rows.map(({uuid, is_deployed}) => [uuid, is_deployed])).toEqual([
    ['code 1', false],
    ['code 2', true],
  ]);
});

it('reloads the collected vehicles after a deployment, without waiting for the next poll', async () => {
  const {send, scan, getState} = renderDeploySession();
  vehicleGetCollectedList.mockResolvedValueOnce({vehicles: [{vehicle_id: 1}]}).mockResolvedValueOnce({vehicles: []});
  await send(pollCollectedVehiclesStartAction());
  await waitFor(() => expect(getCollectedVehicles(getState())).toHaveLength(1));
  await scan(1);
  await send(deploySessionSetConfirmationPhoto({fileName: 'a.jpg', uri: '/a.jpg'}));
  await send(deploySessionFinish.request({}));
  expect(getCollectedVehicles(getState())).toEqual([]);
});

it('keeps a vehicle unlocked that was prepared while the others were being locked', async () => {
  const {send, scan} = renderDeploySession();
  const preparation = createDeferred<Awaited<ReturnType<typeof mockDeploySessionPrepare>>>();
  const lock = createDeferred<undefined>();
  await scan(1);
  mockDeploySessionPrepare.mockReturnValueOnce(preparation.promise);
  await scan(2);
  deploySessionLockVehicles.mockReturnValueOnce(lock.promise);
  await send(deploySessionLockAllVehicles.request());
  await act(async () => preparation.resolve({unlocked_for_sec: 60, vehicle_charge: 80}));
  await act(async () => lock.resolve(undefined));
  expect(rows.map(({uuid, unlocked_until}) => [uuid, Boolean(unlocked_until)])).toEqual([
    ['code 1', false],
    ['code 2', true],
  ]);
});

it('counts the vehicles that are still unlocked', async () => {
  jest.useFakeTimers();
  const {send, scan} = renderDeploySession();
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const expectCount = (count: number) =>
    expect(screen.getByTestId('lock')).toHaveTextContent(count ? `Lock all vehicles (${count})` : 'Lock all vehicles');
  await scan(1);
  await wait(30);
  await scan(2);
  expectCount(2);
  await wait(31);
  expectCount(1);
  await scan(1);
  await scan(1);
  expectCount(2);
  await send(deploySessionRemoveVehicle({vehicle_id: 2}));
  expectCount(1);
  const lock = createDeferred<undefined>();
  deploySessionLockVehicles.mockReturnValueOnce(lock.promise);
  fireEvent.press(screen.getByTestId('lock'));
  expectCount(0);
  await act(async () => lock.reject(new Error('offline')));
  expectCount(1);
  await act(async () => fireEvent.press(screen.getByTestId('lock')));
  expectCount(0);
  await scan(1);
  expectCount(1);
  await wait(61);
  expectCount(0);
  await scan(1);
  expectCount(1);
  // Simulates a sleeping phone: the clock advances, but timers don't fire.
  jest.setSystemTime(Date.now() + 60_000);
  await wait(1);
  expectCount(0);
  jest.useRealTimers();
});
