import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {withExtraArgument} from 'redux-thunk';

import {navigationService} from '../../app/navigation/navigationService';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {foundBeaconsAction} from '../bluetooth/actions';
import {errorDismissedAction} from '../failures/actions';
import {reloadAfterErrorDismissedEpic} from '../failures/epics';
import {selectFirstFailure} from '../failures/selectors';
import type {AppThunkDispatch} from '../helpers/appThunk';
import {rootReducer} from '../rootReducer';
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
import {doCollectionScannerVehicleOperationAction} from './scanner/doCollectionScannerVehicleOperationAction';
import {
  getCollectionScannedUuid,
  getCollectionScannerError,
  getIsCollectionScannerOperationInProgress,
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
  /** The vehicle is listed, its card is open. */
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

it('takes a collected vehicle off the list and the selection, in this order', async () => {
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

it.each<[string, () => Promise<VehicleDetailsRecord>, string | undefined, string | undefined]>([
  ['is still collected', async () => vehicle({state: 'collected'}), undefined, uuid],
  ['cannot be asked for', () => Promise.reject(offlineError), undefined, uuid],
  [
    'is back on the street, only the answer was lost',
    async () => vehicle({state: 'operational'}),
    undefined,
    undefined,
  ],
  ['is still collected, but another one was since', async () => vehicle({state: 'collected'}), '777-888', '777-888'],
])('after a failed undo, the vehicle %s', async (_name, response, collectedSince, undoable) => {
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
  ['an answer', () => Promise.resolve({vehicles: []})],
  ['a failure', () => Promise.reject(offlineError)],
])('tells that the selected lost vehicle is collected after the next list: %s', async (_name, response) => {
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

it('selects the vehicle of a typed code, and stays blocked for a while after the scanner has closed', async () => {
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
  ['the code of the selected vehicle', makeVehicleHandleForUuid(uuid), vehicle(), {collects: uuid}],
  [
    'the code of another vehicle',
    makeVehicleHandleForUuid('777-888'),
    vehicle({vehicle_id: 12}),
    {fails: 'vehicleAnotherUUID'},
  ],
  [
    'the frame of another vehicle',
    {type: 'frame_vin', value: 'VIN'} as const,
    vehicle({uuid: '777-888'}),
    {collects: '777-888'},
  ],
  [
    'the frame of a vehicle without a code',
    {type: 'frame_vin', value: 'VIN'} as const,
    vehicle({uuid: null}),
    {fails: 'emptyUUID'},
  ],
  [
    'a code that the backend answers with nothing',
    makeVehicleHandleForUuid(uuid),
    undefined,
    {fails: 'VEHICLE_NOT_FOUND'},
  ],
])('to collect, %s', async (_name, vehicleHandle, response, expected: {collects?: string; fails?: string}) => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  vehicleGetDetailsByIdentifier.mockResolvedValue(response);
  void dispatch(doCollectionScannerVehicleOperationAction({vehicleHandle, shouldCollect: true, byScanner: true}));
  await flushPromises();
  expect(collectCollect.mock.calls).toEqual(expected.collects ? [[{vehicle_uuid: expected.collects}]] : []);
  expect(getCollectionScannerError(getState())?.exception.message).toBe(expected.fails);
  expect(getIsCollectionScannerOperationInProgress(getState())).toBe(!expected.fails);
  expect(goBack).toHaveBeenCalledTimes(expected.fails ? 0 : 1);
});

it('leaves the map and the choice of another vehicle alone when a beacon has answered late', async () => {
  const {dispatch, getState, choose} = makeStore();
  choose();
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue('NavigationMapScreen');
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

it('knows the lost vehicles near the worker, and draws nothing anew for a reading', () => {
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
