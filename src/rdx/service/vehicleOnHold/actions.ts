import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface ScannedVehicle {
  uuid: string;
  state: VehicleState;
}

type PutOnHoldEndpoint = typeof vehicleEndpoints.vehicleToOnHoldBulk;
type TakeOffHoldEndpoint = typeof vehicleEndpoints.vehicleFromOnHoldBulk;
type PutOnHoldRequest = BodyOf<PutOnHoldEndpoint>;
export type PutOnHoldReason = PutOnHoldRequest['reason'];

export const clearPutVehiclesOnHoldAction = createAction('@service/CLEAR_PUT_ON_HOLD_VEHICLES');
export const clearPutVehiclesOnHoldErrorAction = createAction('@service/CLEAR_PUT_ON_HOLD_ERROR');
export const addVehicleToChangeAction = createAction<ScannedVehicle>('@service/ADD_TO_VEHICLES_TO_CHANGE');
export const removeVehicleToChangeAction = createAction<{uuid: string}>('@service/REMOVE_FROM_VEHICLES_TO_CHANGE');
export const clearVehiclesToChangeAction = createAction('@service/CLEAR_VEHICLES_TO_CHANGE');

const onHoldResetActions = [clearPutVehiclesOnHoldAction];
const {putOnHoldTitle, moveToCollectedTitle} = $tk.views.PutOnHoldQrScannerScreen;

export const checkOnHoldAvailableAsyncAction = createAsyncAction<void, boolean>(
  '@service/CHECK_IS_ON_HOLD_AVAILABLE_REQUEST',
  {resetOn: onHoldResetActions},
);
/**
 * The success payload also contains the vehicles from the request, because the worker may have scanned more vehicles in
 * the meantime.
 */
export const putVehiclesOnHoldAsyncAction = createAsyncAction<
  PutOnHoldRequest,
  ResponseOf<PutOnHoldEndpoint> & PutOnHoldRequest
>('@service/REQUEST_PUT_ON_HOLD_START', {resetOn: onHoldResetActions, failureTitle: putOnHoldTitle});
export const vehiclesMoveToCollectedAsyncAction = createAsyncAction<
  BodyOf<TakeOffHoldEndpoint>,
  ResponseOf<TakeOffHoldEndpoint> & BodyOf<TakeOffHoldEndpoint>
>('@service/REQUEST_MOVE_TO_COLLECTED_START', {resetOn: onHoldResetActions, failureTitle: moveToCollectedTitle});
