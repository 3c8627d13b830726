import {act} from '@testing-library/react-native';

import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {
  clearSendBatteriesToChargeAction,
  sendBatteriesToChargeAsyncAction,
} from '../batteryInventory/batteryStates/actions';
import {selectSendBatteriesState} from '../batteryInventory/batteryStates/selectors';
import {errorDismissedAction} from '../failures/actions';
import type {RootState} from '../rootState';
import {moveVehiclesToInTransitAsyncAction, resetTransitStateAction} from '../service/transit/actions';
import {selectTransitAttemptResults} from '../service/transit/selectors';
import {clearPutVehiclesOnHoldAction, vehiclesMoveToCollectedAsyncAction} from '../service/vehicleOnHold/actions';
import {selectFailedVehicles} from '../service/vehicleOnHold/selectors';

/** Makes a call whose first answer is lost, and which then refuses all. */
type RejectAfterLostResponse = (toAnswer: (ids: string[]) => object) => () => Promise<object>;

/** A and C are where they should go, B is not. */
const makeVehicleApi = (target: string) => ({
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
    makeApi: (refuse: RejectAfterLostResponse) => ({
      rentalBatteryReport: {
        rentalBatteryInventoryBatteryStateSendBatteriesToCharge: refuse(ids => ({
          failed_batteries: ids.map(battery_id => ({battery_id, error_message: 'NO'})),
        })),
        rentalBatteryInventoryBatteryStateGetScannedBatteryState: async ({scanned_code}: {scanned_code: string}) => ({
          battery_state: {battery_state: {state: scanned_code === 'B' ? 'lost' : 'being_charged'}},
        }),
      },
    }),
    selectRefused: (state: RootState) =>
      selectSendBatteriesState(state, 'sendBatteriesToCharge').failedBatteries.map(({battery_id}) => battery_id),
  },
  'vehicles from on hold': {
    request: (vehicle_uuids: string[]) => vehiclesMoveToCollectedAsyncAction.request({vehicle_uuids}),
    clear: clearPutVehiclesOnHoldAction,
    makeApi: (refuse: RejectAfterLostResponse) => ({
      rentalOrderCharger: {
        vehicleFromOnHoldBulk: refuse(failed_vehicle_uuids => ({failed_vehicle_uuids})),
        ...makeVehicleApi('collected'),
      },
    }),
    selectRefused: selectFailedVehicles,
  },
  'vehicles into transit': {
    request: (vehicle_uuids: string[]) => moveVehiclesToInTransitAsyncAction.request({vehicle_uuids}),
    clear: resetTransitStateAction,
    makeApi: (refuse: RejectAfterLostResponse) => ({
      rentalOrderCharger: {
        vehicleToInTransitBulk: refuse(ids => ({
          results: ids.map(vehicle_uuid => ({vehicle_uuid, error: {code: 1, message: 'NO'}})),
        })),
        ...makeVehicleApi('in_transit'),
      },
    }),
    selectRefused: (state: RootState) =>
      Object.values(selectTransitAttemptResults(state)).flatMap(result => (result?.error ? [result.vehicle_uuid] : [])),
  },
};

it.each(Object.entries(bulkOperationCases))(
  '%s: refused after a lost answer, what is there already counts as done',
  async (_name, {request, clear, makeApi, selectRefused}) => {
    const lost = new HttpClientError.RequestNetworkError();
    let calls = 0;
    const refuse: RejectAfterLostResponse = toAnswer => async () => {
      if (!calls++) throw lost;
      return toAnswer(['A', 'B', 'C']);
    };
    const {store, dispatch} = renderHookInApp(() => null, {serverApi: makeApi(refuse) as never});
    const send = async (...ids: string[]) => {
      await act(async () => void dispatch(request(ids)));
      return selectRefused(store.getState());
    };
    await send('A', 'B');
    dispatch(errorDismissedAction(lost));
    expect(await send('A', 'B', 'C')).toEqual(['B', 'C']);
    // Now it is somebody else's deed.
    dispatch(clear());
    expect(await send('A', 'B', 'C')).toEqual(['A', 'B', 'C']);
  },
);
