import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface ScannedVehicle {
  uuid: string;
  state: VehicleState;
}

type ToOnHoldEndpoint = typeof vehicleEndpoints.vehicleToOnHoldBulk;
type FromOnHoldEndpoint = typeof vehicleEndpoints.vehicleFromOnHoldBulk;
type PutOnHoldRequest = BodyOf<ToOnHoldEndpoint>;
export type PutOnHoldReason = PutOnHoldRequest['reason'];

export const clearPutVehiclesOnHoldAction = createAction('@service/CLEAR_PUT_ON_HOLD_VEHICLES');
export const clearPutVehiclesOnHoldErrorAction = createAction('@service/CLEAR_PUT_ON_HOLD_ERROR');
export const addVehicleToChangeAction = createAction<ScannedVehicle>('@service/ADD_TO_VEHICLES_TO_CHANGE');
export const removeVehicleToChangeAction = createAction<{uuid: string}>('@service/REMOVE_FROM_VEHICLES_TO_CHANGE');
export const clearVehiclesToChangeAction = createAction('@service/CLEAR_VEHICLES_TO_CHANGE');

const resetOn = [clearPutVehiclesOnHoldAction];
const {putOnHoldTitle, moveToCollectedTitle} = $tk.views.PutOnHoldQrScannerScreen;

export const checkOnHoldAvailableAsyncAction = createAsyncAction<void, boolean>(
  '@service/CHECK_IS_ON_HOLD_AVAILABLE_REQUEST',
  {resetOn},
);
/**
 * The success payload also contains the vehicles from the request, because the worker may have scanned more vehicles in
 * the meantime.
 */
export const putVehiclesOnHoldAsyncAction = createAsyncAction<
  PutOnHoldRequest,
  ResponseOf<ToOnHoldEndpoint> & PutOnHoldRequest
>('@service/REQUEST_PUT_ON_HOLD_START', {resetOn, failureTitle: putOnHoldTitle});
export const vehiclesMoveToCollectedAsyncAction = createAsyncAction<
  BodyOf<FromOnHoldEndpoint>,
  ResponseOf<FromOnHoldEndpoint> & BodyOf<FromOnHoldEndpoint>
>('@service/REQUEST_MOVE_TO_COLLECTED_START', {resetOn, failureTitle: moveToCollectedTitle});
