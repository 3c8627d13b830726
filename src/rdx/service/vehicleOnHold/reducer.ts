import {combineReducers} from 'redux';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  addVehicleToChangeAction,
  checkOnHoldAvailableAsyncAction,
  clearPutVehiclesOnHoldErrorAction,
  clearVehiclesToChangeAction,
  putVehiclesOnHoldAsyncAction,
  removeVehicleToChangeAction,
  type ScannedVehicle,
  vehiclesMoveToCollectedAsyncAction,
} from './actions';

interface OnHoldRequestSlice {
  requestState: NetworkRequestState;
  requestError: Error | null;
  failedVehicles: string[];
  availabilityCheckState: NetworkRequestState;
  /** Undefined until the first check has completed. */
  isOnHoldAvailable?: boolean;
  /** Error from the last check. Kept until the next check has succeeded, so that it's still shown during a retry. */
  availabilityCheckError?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const initialVehiclePutOnHoldState: OnHoldRequestSlice = {
  requestState: NOT_REQUESTED,
  requestError: null,
  failedVehicles: [],
  availabilityCheckState: NOT_REQUESTED,
};

const putVehiclesOnHoldReducer = createReducer(initialVehiclePutOnHoldState, [
  ...createRequestFieldHandlers(initialVehiclePutOnHoldState, checkOnHoldAvailableAsyncAction, {
    requestState: 'availabilityCheckState',
    response: 'isOnHoldAvailable',
  }),
  on(checkOnHoldAvailableAsyncAction.success, state => ({...state, availabilityCheckError: undefined})),
  on(checkOnHoldAvailableAsyncAction.failure, (state, availabilityCheckError) => ({
    ...state,
    isOnHoldAvailable: false,
    availabilityCheckError,
  })),
  on([putVehiclesOnHoldAsyncAction.request, vehiclesMoveToCollectedAsyncAction.request], state => ({
    ...state,
    requestState: STARTED,
    requestError: null,
    failedVehicles: [],
  })),
  on([putVehiclesOnHoldAsyncAction.success, vehiclesMoveToCollectedAsyncAction.success], (state, response) => ({
    ...state,
    requestState: SUCCESS,
    failedVehicles: response.failed_vehicle_uuids,
  })),
  on([putVehiclesOnHoldAsyncAction.failure, vehiclesMoveToCollectedAsyncAction.failure], (state, requestError) => ({
    ...state,
    requestState: ERROR,
    requestError,
  })),
  on(clearPutVehiclesOnHoldErrorAction, state => ({...state, requestState: NOT_REQUESTED, requestError: null})),
]);

interface VehiclesToChangeSlice {
  scannedVehicles: ScannedVehicle[];
}

const createSetVehicleStatesHandler =
  (newState: VehicleState) =>
  (
    {scannedVehicles}: VehiclesToChangeSlice,
    {vehicle_uuids, failed_vehicle_uuids}: {vehicle_uuids: string[]; failed_vehicle_uuids: string[]},
  ): VehiclesToChangeSlice => ({
    scannedVehicles: scannedVehicles.map(({uuid, state}) => ({
      uuid,
      state: vehicle_uuids.includes(uuid) && !failed_vehicle_uuids.includes(uuid) ? newState : state,
    })),
  });

const vehiclesToChangeReducer = createReducer<VehiclesToChangeSlice>({scannedVehicles: []}, [
  on(addVehicleToChangeAction, ({scannedVehicles}, vehicle) => ({scannedVehicles: [...scannedVehicles, vehicle]})),
  on(removeVehicleToChangeAction, ({scannedVehicles}, {uuid}) => ({
    scannedVehicles: scannedVehicles.filter(vehicle => vehicle.uuid !== uuid),
  })),
  on(clearVehiclesToChangeAction, () => ({scannedVehicles: []})),
  on(putVehiclesOnHoldAsyncAction.success, createSetVehicleStatesHandler(VehicleState.ON_HOLD)),
  on(vehiclesMoveToCollectedAsyncAction.success, createSetVehicleStatesHandler(VehicleState.COLLECTED)),
]);

export const vehicleOnHoldReducer = combineReducers({
  putOnHold: putVehiclesOnHoldReducer,
  vehiclesToChange: vehiclesToChangeReducer,
});
