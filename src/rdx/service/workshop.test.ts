import {act} from '@testing-library/react-native';
import type {UnknownAction} from 'redux';

import type {IotStatus} from '../../gen/didodoVazaz/records/IotStatus';
import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {errorDismissedAction} from '../failures/actions';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {iotStatusAsyncActions, startPollingIotLogsAction, stopPollingIotLogsAction} from './iotLogs/actions';
import {selectHasVehicleActiveIotError, selectIotStatus} from './iotLogs/selectors';
import {
  replaceQrPlate,
  resetReplaceQRPlateState,
  setReplaceQRPlateReplacementUuid,
  setReplaceQRPlateVehicleIdentifier,
} from './replaceQrPlate/actions';
import {selectReplaceQrPlateError, selectReplaceQrPlateIsSuccessfull} from './replaceQrPlate/selectors';
import {
  markVehicleForTransitAction,
  moveVehiclesFromInTransitAsyncAction,
  moveVehiclesToInTransitAsyncAction,
  resetTransitStateAction,
} from './transit/actions';
import {selectTransitAttemptResults, selectTransitScannedVehicles} from './transit/selectors';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from './vehicleAndReports/actions';
import {selectReportedVehicle} from './vehicleAndReports/selectors';

const start = (rentalOrderCharger: object = {}) =>
  renderHookInApp(() => null, {serverApi: {rentalOrderCharger: rentalOrderCharger as never}});
const status = (fields: IotStatus) =>
  iotStatusAsyncActions.success({status: fields, display_errors: [], isFreshUpdate: true});

describe('the IoT status', () => {
  it('is cleared when another vehicle is loaded, even if that request fails, or when a vehicle is scanned', () => {
    const pending = () => new Promise(() => {});
    const {store, dispatch} = start({serviceIotGetStatus: pending, serviceGetVehicleState: pending});
    dispatch(iotStatusAsyncActions.request({vehicle_uuid: 'A'}));
    dispatch(status({scooterError: 12}));
    expect(['E12', 'E012', 'E1'].map(key => selectHasVehicleActiveIotError(store.getState(), key))).toEqual([
      true,
      false,
      false,
    ]);
    dispatch(iotStatusAsyncActions.request({vehicle_uuid: 'A'}));
    expect(selectIotStatus(store.getState())).toBeDefined();
    dispatch(iotStatusAsyncActions.request({vehicle_uuid: 'B'}));
    dispatch(iotStatusAsyncActions.failure(new Error('DOWN')));
    expect(selectIotStatus(store.getState())).toBeUndefined();
    dispatch(status({}));
    dispatch(
      vehicleStateForRepairAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid('B'), is_scanned: true}),
    );
    expect(selectIotStatus(store.getState())).toBeUndefined();
  });

  it('is polled until polling is stopped for the same vehicle', async () => {
    jest.useFakeTimers();
    const serviceIotGetStatus = jest.fn().mockResolvedValue({status: {}});
    const {dispatch} = start({serviceIotGetStatus});
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    dispatch(startPollingIotLogsAction({vehicle_uuid: 'A'}));
    await pass(1);
    dispatch(stopPollingIotLogsAction({vehicle_uuid: 'B'}));
    await pass(60_000);
    expect(serviceIotGetStatus.mock.calls).toEqual([[{vehicle_uuid: 'A'}], [{vehicle_uuid: 'A'}]]);
    dispatch(stopPollingIotLogsAction({vehicle_uuid: 'A'}));
    await pass(120_000);
    expect(serviceIotGetStatus).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });
});

const createVehicleRecord = (uuid: string) => ({vehicle: {uuid}}) as VehicleAndReportsState;

/** Sets up the replacement of code A by code NEW. */
function prepareCodeReplacement(dispatch: (action: UnknownAction) => void) {
  const details = {vehicle_id: 11, uuid: 'A'} as VehicleDetailsRecord;
  dispatch(getVehicleDetailsAsyncAction.success({vehicleHandle: makeVehicleHandleForUuid('A'), details}));
  dispatch(setReplaceQRPlateVehicleIdentifier(11));
  dispatch(setReplaceQRPlateReplacementUuid('NEW'));
}

it.each([
  ['A', 'NEW'],
  ['B', 'B'],
])(
  'after a late response to replacing code A, the vehicle under repair with code %s has code %s',
  async (repaired, expected) => {
    const {store, dispatch} = start({vehicleUpdate: async () => ({})});
    dispatch(vehicleStateForRepairAsyncActions.success(createVehicleRecord(repaired)));
    prepareCodeReplacement(dispatch);
    dispatch(replaceQrPlate.request());
    await act(async () => void dispatch(resetReplaceQRPlateState()));
    expect(selectReportedVehicle(store.getState())?.uuid).toBe(expected);
    expect(selectReplaceQrPlateIsSuccessfull(store.getState())).toBe(false);
  },
);

it.each([
  ['is ignored for the same vehicle', 'A', 'NEW'],
  ['is used for another vehicle', 'B', 'B'],
])('a reload that started before a code replacement %s', async (_name, loaded, expected) => {
  const resolvers: ((respond: VehicleAndReportsState) => void)[] = [];
  const {store, dispatch} = start({
    vehicleUpdate: async () => ({}),
    serviceGetVehicleState: () => new Promise(resolve => resolvers.push(resolve)),
  });
  dispatch(vehicleStateForRepairAsyncActions.success(createVehicleRecord('A')));
  const vehicle_handle = makeVehicleHandleForUuid(loaded);
  dispatch(vehicleStateAsyncActions.request({vehicle_handle, inBackground: loaded === 'A'}));
  prepareCodeReplacement(dispatch);
  await act(async () => void dispatch(replaceQrPlate.request()));
  await act(async () => resolvers[0]!(createVehicleRecord(loaded)));
  expect(selectReportedVehicle(store.getState())?.uuid).toBe(expected);
});

it('finds the vehicle under its new code if the response to the replacement was lost', async () => {
  const {store, dispatch} = start({
    vehicleUpdate: () => Promise.reject(new HttpClientError.RequestNetworkError()),
    serviceGetVehicleState: async ({vehicle_handle: {value}}: {vehicle_handle: VehicleHandle}) => {
      if (value === 'A') throw new Error('VEHICLE_NOT_FOUND');
      return createVehicleRecord('NEW');
    },
  });
  dispatch(vehicleStateForRepairAsyncActions.success(createVehicleRecord('A')));
  prepareCodeReplacement(dispatch);
  await act(async () => void dispatch(replaceQrPlate.request()));
  await act(async () => void dispatch(errorDismissedAction(selectReplaceQrPlateError(store.getState())!)));
  expect(selectReportedVehicle(store.getState())?.uuid).toBe('NEW');
});

describe('moving vehicles to or from transit', () => {
  const vehicle = (uuid: string) => markVehicleForTransitAction({uuid, model: 'm' as never, state: 'collected'});

  it('updates only vehicles that the response reports as moved, and ignores late responses', async () => {
    const resolvers: ((respond: object) => void)[] = [];
    const {store, dispatch} = start({vehicleToInTransitBulk: () => new Promise(resolve => resolvers.push(resolve))});
    const respond = (index: number) =>
      act(async () =>
        resolvers[index]!({
          results: [
            {vehicle_uuid: 'A', moved_to_state: 'in_transit'},
            {vehicle_uuid: 'B', error: {code: 1, message: 'NO'}},
          ],
        }),
      );
    const submit = moveVehiclesToInTransitAsyncAction.request({vehicle_uuids: ['A', 'B']});
    dispatch(vehicle('A'));
    dispatch(vehicle('B'));
    dispatch(submit);
    dispatch(vehicle('C'));
    await respond(0);
    expect(selectTransitScannedVehicles(store.getState()).map(({state}) => state)).toEqual([
      'in_transit',
      'collected',
      'collected',
    ]);
    dispatch(submit);
    dispatch(resetTransitStateAction());
    await respond(1);
    expect(selectTransitAttemptResults(store.getState())).toEqual({});
  });

  it('accepts a vehicle that left transit for any state, although the response was lost', async () => {
    const rejected = {vehicle_uuid: 'A', error: {code: 400, message: 'WRONG_STATE'}};
    const {store, dispatch} = start({
      vehicleFromInTransitBulk: jest
        .fn()
        .mockRejectedValueOnce(new HttpClientError.RequestNetworkError())
        .mockResolvedValue({results: [rejected]}),
      serviceGetVehicleState: async () => ({vehicle: {uuid: 'A', state: 'waiting_for_service'}}),
    });
    dispatch(vehicle('A'));
    const submit = () =>
      act(async () => void dispatch(moveVehiclesFromInTransitAsyncAction.request({vehicle_uuids: ['A']})));
    await submit();
    await submit();
    expect(selectTransitAttemptResults(store.getState())).toEqual({
      A: {vehicle_uuid: 'A', moved_to_state: 'waiting_for_service'},
    });
  });
});
