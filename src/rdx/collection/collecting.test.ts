import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {withExtraArgument} from 'redux-thunk';

import {navigationService} from '../../app/navigation/navigationService';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {createDeferred} from '../../testing/createDeferred';
import {foundBeaconsAction} from '../bluetooth/actions';
import {errorDismissedAction} from '../failures/actions';
import {reloadAfterErrorDismissedEpic} from '../failures/epics';
import {selectFirstFailure} from '../failures/selectors';
import type {AppThunkDispatch} from '../helpers/appThunk';
import {rootReducer} from '../rootReducer';
import {vehicleStateAsyncActions} from '../service/vehicleAndReports/actions';
import {createEpicMiddleware} from '../store/createEpicMiddleware';
import {setSelectedVehicleAction} from '../vehicle/actions';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {selectVehicleDetailsByIdentifier} from '../vehicle/details/selectors';
import {selectSelectedVehicleId} from '../vehicle/selectors';
import {makeVehicleHandleForId, makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {dismissLostVehicleDetectionAction, getCollectableVehiclesListAsyncAction} from './actions';
import {
  collectVehicleAsyncAction,
  dismissLastCollectionAction,
  undoVehicleCollectionAsyncAction,
} from './collectVehicle/actions';
import {
  getIsCollectionInProgress,
  getLastCollectedVehicleUuid,
  selectShouldScanBeforeCollect,
} from './collectVehicle/selectors';
import {collectionEpic} from './epics';
import {resetScannerOperationStateAction} from './scanner/actions';
import {doCollectionScannerVehicleOperationAction} from './scanner/doCollectionScannerVehicleOperationAction';
import {
  getCollectionScannedUuid,
  getCollectionScannerError,
  getIsCollectionScannerOperationInProgress,
  selectIsCodeLookupInProgress,
  selectIsVehicleScannedByCamera,
} from './scanner/selectors';
import {
  selectCollectableVehiclesList,
  selectDetectedLostVehiclesVisible,
  selectLostVehiclesByBeacons,
  selectMapCenterLocation,
} from './selectors';

const uuid = '123-456';
const vehicle = (fields: object = {}) =>
  ({vehicle_id: 11, uuid, lat: 54.7, lng: 25.3, ...fields}) as VehicleDetailsRecord;
const offlineError = new Error('offline');

const collectCollect = jest.fn(async () => undefined);
const collectCancel = jest.fn(async () => undefined);
const chargerGetVehiclesByCity = jest.fn();
const vehicleGetDetailsByIdentifier = jest.fn();

function makeStore() {
  const serverApi = {
    rentalOrderCharger: {collectCollect, collectCancel, vehicleGetDetailsByIdentifier},
    rentalOpsSearch: {chargerGetVehiclesByCity},
  };
  const types: string[] = [];
  const log: Middleware = () => next => action => {
    types.push((action as UnknownAction).type);
    return next(action);
  };
  const epics = createEpicMiddleware({dependencies: {serverApi}} as never);
  const store = createStore(
    rootReducer,
    applyMiddleware(withExtraArgument(serverApi) as Middleware, log, epics as Middleware),
  );
  epics.run(combineEpics(collectionEpic, reloadAfterErrorDismissedEpic) as never);
  const dispatch = store.dispatch as AppThunkDispatch;
  /** Adds the vehicle to the list and opens its card. */
  const choose = (list: object = {vehicles: [{vehicle_id: 11}, {vehicle_id: 12}]}) => {
    dispatch(getCollectableVehiclesListAsyncAction.success(list));
    dispatch(getVehicleDetailsAsyncAction.success({vehicleHandle: makeVehicleHandleForId(11), details: vehicle()}));
    dispatch(setSelectedVehicleAction(11));
    types.length = 0;
  };
  return {dispatch, getState: store.getState, types, choose};
}

const flushPromises = () => jest.advanceTimersByTimeAsync(0);
let goBack: jest.SpyInstance;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue();
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue('CollectionQrScannerScreen');
  vehicleGetDetailsByIdentifier.mockResolvedValue(vehicle());
});
afterEach(() => jest.useRealTimers());

it('removes a collected vehicle from the list, then deselects it', async () => {
  const {dispatch, getState, types, choose} = makeStore();
  choose();
  dispatch(collectVehicleAsyncAction.request(uuid));
  expect(getIsCollectionInProgress(getState())).toBe(true);
  await flushPromises();
  expect(types).toEqual([
    collectVehicleAsyncAction.request.type,
    collectVehicleAsyncAction.success.type,
    '@collection/REMOVE_COLLECTED_VEHICLE_FROM_DEPLOYED_LIST',
    '@vehicle/DELETE_SELECTED_VEHICLE_ID',
    '@undo/SHOW_UNDO_POPUP',
  ]);
  expect(selectCollectableVehiclesList(getState())).toEqual([{vehicle_id: 12}]);
  expect(getLastCollectedVehicleUuid(getState())).toBe(uuid);
});

it('does not show a collected vehicle again when a list arrives that was requested before', async () => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  const response = createDeferred<object>();
  chargerGetVehiclesByCity.mockReturnValueOnce(response.promise);
  dispatch(getCollectableVehiclesListAsyncAction.request());
  dispatch(collectVehicleAsyncAction.success(uuid));
  response.resolve({vehicles: [{vehicle_id: 11}, {vehicle_id: 12}, {vehicle_id: 13}]});
  await jest.advanceTimersByTimeAsync(1);
  expect(selectCollectableVehiclesList(getState())).toEqual([{vehicle_id: 12}, {vehicle_id: 13}]);
});

it.each<[string, () => Promise<VehicleDetailsRecord>, string | undefined, string | undefined]>([
  [
    'offers the undo again if the vehicle is still collected',
    async () => vehicle({state: 'collected'}),
    undefined,
    uuid,
  ],
  ['offers the undo again if the vehicle cannot be loaded', () => Promise.reject(offlineError), undefined, uuid],
  [
    'does not offer it again if only the response was lost',
    async () => vehicle({state: 'operational'}),
    undefined,
    undefined,
  ],
  [
    'keeps the newer undo if another vehicle was collected since',
    async () => vehicle({state: 'collected'}),
    '777-888',
    '777-888',
  ],
])('after a failed undo, %s', async (_name, response, collectedSince, undoable) => {
  const {dispatch, getState} = makeStore();
  dispatch(collectVehicleAsyncAction.success(uuid));
  collectCancel.mockRejectedValueOnce(offlineError);
  dispatch(undoVehicleCollectionAsyncAction.request(uuid));
  dispatch(dismissLastCollectionAction());
  if (collectedSince) dispatch(collectVehicleAsyncAction.success(collectedSince));
  await flushPromises();
  expect(collectCancel).toHaveBeenCalledWith({vehicle_uuid: uuid});
  expect(selectFirstFailure(getState())).toMatchObject({names: [uuid], error: offlineError});
  vehicleGetDetailsByIdentifier.mockImplementation(response);
  dispatch(errorDismissedAction(offlineError));
  await flushPromises();
  expect(getLastCollectedVehicleUuid(getState())).toBe(undoable);
});

it.each([
  ['succeeds', () => Promise.resolve({vehicles: []})],
  ['fails', () => Promise.reject(offlineError)],
])('finishes collecting a lost vehicle once the next list request %s', async (_name, response) => {
  const {dispatch, getState, choose} = makeStore();
  choose({vehicles: [], lost_vehicles: {131075: {vehicle_id: 11}}});
  chargerGetVehiclesByCity.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 500)).then(response));
  dispatch(collectVehicleAsyncAction.request(uuid));
  await jest.advanceTimersByTimeAsync(400);
  expect(getIsCollectionInProgress(getState())).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(getIsCollectionInProgress(getState())).toBe(false);
  expect(getLastCollectedVehicleUuid(getState())).toBe(uuid);
});

it('selects the vehicle for a typed code, and stays busy for 3 seconds after the scanner has closed', async () => {
  const {dispatch, getState} = makeStore();
  const operation = {vehicleHandle: makeVehicleHandleForUuid(uuid), shouldCollect: false};
  void dispatch(doCollectionScannerVehicleOperationAction(operation));
  void dispatch(doCollectionScannerVehicleOperationAction(operation));
  await flushPromises();
  expect(vehicleGetDetailsByIdentifier.mock.calls).toEqual([
    [{vehicle_handle: {type: 'uuid', value: uuid}, is_scanned: false, is_scanned_by_bluetooth: false}],
  ]);
  expect(selectSelectedVehicleId(getState())).toBe(11);
  expect(selectShouldScanBeforeCollect(getState())).toBe(false);
  expect(selectMapCenterLocation(getState())).toEqual({lat: 54.7, lng: 25.3});
  expect(goBack).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2900);
  expect(getIsCollectionScannerOperationInProgress(getState())).toBe(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(getIsCollectionScannerOperationInProgress(getState())).toBe(false);
  expect(getCollectionScannedUuid(getState())).toBe(uuid);
});

it.each([
  ['collects the selected vehicle by its code', makeVehicleHandleForUuid(uuid), vehicle(), {collects: uuid}],
  [
    'rejects the code of another vehicle',
    makeVehicleHandleForUuid('777-888'),
    vehicle({vehicle_id: 12}),
    {fails: 'vehicleAnotherUUID'},
  ],
  [
    'collects another vehicle by its frame number',
    {type: 'frame_vin', value: 'VIN'} as const,
    vehicle({uuid: '777-888'}),
    {collects: '777-888'},
  ],
  [
    'rejects a vehicle without a code',
    {type: 'frame_vin', value: 'VIN'} as const,
    vehicle({uuid: null}),
    {fails: 'emptyUUID'},
  ],
  ['fails if the backend returns no vehicle', makeVehicleHandleForUuid(uuid), undefined, {fails: 'VEHICLE_NOT_FOUND'}],
])(
  'when scanning to collect, %s',
  async (_name, vehicleHandle, response, expected: {collects?: string; fails?: string}) => {
    const {dispatch, getState, choose} = makeStore();
    choose();
    vehicleGetDetailsByIdentifier.mockResolvedValue(response);
    void dispatch(doCollectionScannerVehicleOperationAction({vehicleHandle, shouldCollect: true, byScanner: true}));
    await flushPromises();
    expect(collectCollect.mock.calls).toEqual(expected.collects ? [[{vehicle_uuid: expected.collects}]] : []);
    expect(getCollectionScannerError(getState())?.exception.message).toBe(expected.fails);
    expect(getIsCollectionScannerOperationInProgress(getState())).toBe(!expected.fails);
    expect(goBack).toHaveBeenCalledTimes(expected.fails ? 0 : 1);
  },
);

it('selects a vehicle that waits for spare parts instead of collecting it, so that the card can ask first', async () => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  const missing_spare_part_report = {items: [{item_id: 'bell', quantity: 1}]};
  dispatch(vehicleStateAsyncActions.success({vehicle: vehicle(), missing_spare_part_report} as never));
  const vehicleHandle = makeVehicleHandleForUuid(uuid);
  void dispatch(doCollectionScannerVehicleOperationAction({vehicleHandle, shouldCollect: true, byScanner: true}));
  await flushPromises();
  expect(collectCollect).not.toHaveBeenCalled();
  expect(selectShouldScanBeforeCollect(getState())).toBe(false);
});

it.each([
  ['succeeds', vehicle()],
  ['fails', undefined],
])(
  'ignores a scan that was given up and then %s, even if the same vehicle is being scanned again',
  async (_how, late) => {
    const {dispatch, getState, choose} = makeStore();
    choose();
    const [first, second] = [createDeferred<unknown>(), createDeferred<unknown>()];
    vehicleGetDetailsByIdentifier.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise);
    const operation = {vehicleHandle: makeVehicleHandleForUuid(uuid), shouldCollect: true, byScanner: true};
    void dispatch(doCollectionScannerVehicleOperationAction(operation));
    dispatch(resetScannerOperationStateAction());
    void dispatch(doCollectionScannerVehicleOperationAction(operation));
    first.resolve(late);
    await flushPromises();
    expect(collectCollect).not.toHaveBeenCalled();
    expect(goBack).not.toHaveBeenCalled();
    expect(getCollectionScannerError(getState())).toBeUndefined();
    expect(selectIsCodeLookupInProgress(getState())).toBe(true);
    second.resolve(vehicle());
    await flushPromises();
    expect(collectCollect).toHaveBeenCalledTimes(1);
    // The scanner resets the state when it closes.
    dispatch(resetScannerOperationStateAction());
    expect(getCollectionScannedUuid(getState())).toBe(uuid);
    expect(selectIsVehicleScannedByCamera(getState())).toBe(true);
  },
);

it('accepts a scan while a vehicle is being identified by Bluetooth', async () => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  const byBluetooth = createDeferred<unknown>();
  vehicleGetDetailsByIdentifier
    .mockReturnValueOnce(byBluetooth.promise)
    .mockResolvedValueOnce(vehicle({vehicle_id: 12, uuid: '777-888'}));
  const start = (vehicleHandle: VehicleHandle, options: object) =>
    void dispatch(doCollectionScannerVehicleOperationAction({vehicleHandle, shouldCollect: false, ...options}));
  start(makeVehicleHandleForId(11), {byBluetooth: true});
  start(makeVehicleHandleForUuid('777-888'), {byScanner: true});
  await flushPromises();
  byBluetooth.resolve(vehicle());
  await flushPromises();
  expect(selectSelectedVehicleId(getState())).toBe(12);
  expect(getCollectionScannedUuid(getState())).toBe('777-888');
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('keeps the newly selected vehicle and the open scanner when a lookup by Bluetooth responds late', async () => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  const charged = vehicle({charge: 7});
  vehicleGetDetailsByIdentifier.mockResolvedValue(charged);
  const operation = {vehicleHandle: makeVehicleHandleForId(11), shouldCollect: false, byBluetooth: true};
  void dispatch(doCollectionScannerVehicleOperationAction(operation));
  dispatch(setSelectedVehicleAction(12));
  await flushPromises();
  expect(selectSelectedVehicleId(getState())).toBe(12);
  expect(selectShouldScanBeforeCollect(getState())).toBe(true);
  expect(selectVehicleDetailsByIdentifier(getState(), 11)).toEqual(charged);
  expect(goBack).not.toHaveBeenCalled();
});

it.each([
  ['before', false],
  ['after', true],
])('identifies the next vehicle if a lookup by Bluetooth fails %s it is selected', async (_when, isLate) => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  vehicleGetDetailsByIdentifier.mockRejectedValue(offlineError);
  const operation = {vehicleHandle: makeVehicleHandleForId(11), shouldCollect: false, byBluetooth: true};
  void dispatch(doCollectionScannerVehicleOperationAction(operation));
  if (isLate) dispatch(setSelectedVehicleAction(12));
  await flushPromises();
  // The same vehicle isn't looked up again until the worker selects it again.
  expect(Boolean(getCollectionScannerError(getState()))).toBe(!isLate);
  dispatch(setSelectedVehicleAction(12));
  expect(getCollectionScannerError(getState())).toBeUndefined();
  expect(getIsCollectionScannerOperationInProgress(getState())).toBe(false);
});

it('lists lost vehicles near the worker, and keeps the same list when a new reading changes nothing', () => {
  const {dispatch, getState} = makeStore();
  const near = {vehicle_id: 11, iot_id: 131075};
  dispatch(
    getCollectableVehiclesListAsyncAction.success({
      lost_vehicles: {131075: near, 131076: {vehicle_id: 12, iot_id: 131076}},
    }),
  );
  const read = (rssi: number) => {
    const beacon = {major: 2, minor: 3, rssi, proximity: 'near'};
    dispatch(foundBeaconsAction({beacons: [beacon], position: null, lastSeen: 1}));
    return selectLostVehiclesByBeacons(getState());
  };
  const first = read(-60);
  expect(first).toEqual([near]);
  expect(read(-61)).toBe(first);
  dispatch(dismissLostVehicleDetectionAction());
  expect(selectDetectedLostVehiclesVisible(getState())).toBe(false);
  dispatch(getCollectableVehiclesListAsyncAction.success({lost_vehicles: {131075: near}}));
  expect(selectDetectedLostVehiclesVisible(getState())).toBe(true);
});
