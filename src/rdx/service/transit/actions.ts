import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {VehicleModel} from '../../../gen/didodoVazaz/enums/VehicleModel';
import type {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {TransitScanResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import type {transitEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/transitEndpoints';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface VehicleForTransit {
  uuid: string;
  model: VehicleModel;
  state?: VehicleState;
}

type MoveToTransitEndpoint = typeof vehicleEndpoints.vehicleToInTransitBulk;

export const resetTransitStateAction = createAction('@transit/RESET_STATE');
export const dismissScanVehicleErrorAction = createAction('@transit/DISMISS_SCAN_VEHICLE_ERROR');
export const dismissTransitAttemptErrorAction = createAction('@transit/DISMISS_ATTEMPT_ERROR');
export const markVehicleForTransitAction = createAction<VehicleForTransit>('@transit/MARK_VEHICLE_FOR_TRANSIT');
export const unmarkVehicleForTransitAction = createAction<VehicleForTransit>('@transit/UNMARK_VEHICLE_FOR_TRANSIT');

const transitResetActions = [resetTransitStateAction];
const {moveInTransitTitle, moveToCollectedTitle} = $tk.views.TransitScreen;

export const checkTransitFlowAvailableAsyncAction = createAsyncAction<void, boolean>(
  '@transit/CHECK_IS_TRANSIT_FLOW_AVAILABLE_REQUEST',
  {resetOn: transitResetActions},
);
export const scanVehicleForTransitAsyncAction = createAsyncAction<
  BodyOf<typeof transitEndpoints.transitScan>,
  TransitScanResult
>('@transit/SCAN_VEHICLE_FOR_TRANSIT_REQUEST', {resetOn: transitResetActions});
export const moveVehiclesToInTransitAsyncAction = createAsyncAction<
  BodyOf<MoveToTransitEndpoint>,
  ResponseOf<MoveToTransitEndpoint>
>('@transit/MOVE_VEHICLES_TO_IN_TRANSIT_REQUEST', {resetOn: transitResetActions, failureTitle: moveInTransitTitle});
export const moveVehiclesFromInTransitAsyncAction = createAsyncAction<
  BodyOf<MoveToTransitEndpoint>,
  ResponseOf<MoveToTransitEndpoint>
>('@transit/MOVE_VEHICLES_FROM_IN_TRANSIT_REQUEST', {resetOn: transitResetActions, failureTitle: moveToCollectedTitle});
