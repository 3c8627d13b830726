import {act} from '@testing-library/react-native';

import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {
  clearSendBatteriesToChargeAction,
  sendBatteriesToChargeAsyncAction,
} from '../batteryInventory/batteryStates/actions';
import {selectChangeBatteryStatesSlice} from '../batteryInventory/batteryStates/selectors';
import {errorDismissedAction} from '../failures/actions';
import type {RootState} from '../rootState';
import {moveVehiclesToInTransitAsyncAction, resetTransitStateAction} from '../service/transit/actions';
import {selectTransitAttemptResults} from '../service/transit/selectors';
import {clearPutVehiclesOnHoldAction, vehiclesMoveToCollectedAsyncAction} from '../service/vehicleOnHold/actions';
import {selectFailedVehicles} from '../service/vehicleOnHold/selectors';

/** Creates an API call whose first response is lost. Later calls reject all items. */
type CreateRejectingApiCall = (toResponse: (ids: string[]) => object) => () => Promise<object>;

/** Fake API in which vehicles A and C are in the target state, and B isn't. */
const createFakeVehicleStateApi = (target: string) => ({
  serviceGetVehicleState: async ({vehicle_handle: {value}}: {vehicle_handle: {value: string}}) => ({
    vehicle: {state: value === 'B' ? 'lost' : target},
  }),
});

const bulkOperationCases = {
  'batteries to charge': {
    request: (ids: string[]) =>
      sendBatteriesToChargeAsyncAction.request({
        batteries: ids.map(battery_id => ({battery_id, state_version: 1})),
      }),
    clear: clearSendBatteriesToChargeAction,
    makeApi: (rejectAll: CreateRejectingApiCall) => ({
      rentalBatteryReport: {
        rentalBatteryInventoryBatteryStateSendBatteriesToCharge: rejectAll(ids => ({
          failed_batteries: ids.map(battery_id => ({battery_id, error_message: 'NO'})),
        })),
        rentalBatteryInventoryBatteryStateGetScannedBatteryState: async ({scanned_code}: {scanned_code: string}) => ({
          battery_state: {battery_state: {state: scanned_code === 'B' ? 'lost' : 'being_charged'}},
        }),
      },
    }),
    selectRefused: (state: RootState) =>
      selectChangeBatteryStatesSlice(state, 'sendBatteriesToCharge').failedBatteries.map(({battery_id}) => battery_id),
  },
  'vehicles from on hold': {
    request: (vehicle_uuids: string[]) => vehiclesMoveToCollectedAsyncAction.request({vehicle_uuids}),
    clear: clearPutVehiclesOnHoldAction,
    makeApi: (rejectAll: CreateRejectingApiCall) => ({
      rentalOrderCharger: {
        vehicleFromOnHoldBulk: rejectAll(failed_vehicle_uuids => ({failed_vehicle_uuids})),
        ...createFakeVehicleStateApi('collected'),
      },
    }),
    selectRefused: selectFailedVehicles,
  },
  'vehicles into transit': {
    request: (vehicle_uuids: string[]) => moveVehiclesToInTransitAsyncAction.request({vehicle_uuids}),
    clear: resetTransitStateAction,
    makeApi: (rejectAll: CreateRejectingApiCall) => ({
      rentalOrderCharger: {
        vehicleToInTransitBulk: rejectAll(ids => ({
          results: ids.map(vehicle_uuid => ({vehicle_uuid, error: {code: 1, message: 'NO'}})),
        })),
        ...createFakeVehicleStateApi('in_transit'),
      },
    }),
    selectRefused: (state: RootState) =>
      Object.values(selectTransitAttemptResults(state)).flatMap(result => (result?.error ? [result.vehicle_uuid] : [])),
  },
};

it.each(Object.entries(bulkOperationCases))(
  '%s: after a lost response, rejected items that are in the target state count as processed',
  async (_name, {request, clear, makeApi, selectRefused}) => {
    const lost = new HttpClientError.RequestNetworkError();
    let calls = 0;
    const rejectAll: CreateRejectingApiCall = toResponse => async () => {
      if (!calls++) throw lost;
      return toResponse(['A', 'B', 'C']);
    };
    const {store, dispatch} = renderHookInApp(() => null, {serverApi: makeApi(rejectAll) as never});
    const send = async (...ids: string[]) => {
      await act(async () => void dispatch(request(ids)));
      return selectRefused(store.getState());
    };
    await send('A', 'B');
    dispatch(errorDismissedAction(lost));
    expect(await send('A', 'B', 'C')).toEqual(['B', 'C']);
    // After a reset, the lost request no longer counts. Another worker must have moved A and C, so they are rejected.
    dispatch(clear());
    expect(await send('A', 'B', 'C')).toEqual(['A', 'B', 'C']);
  },
);
