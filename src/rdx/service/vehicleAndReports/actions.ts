import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairCompleteAsyncAction,
} from '../../collection/onStreetRepair/actions';
import {createAction, createAsyncAction} from '../../helpers/actions';
import {reportIssuesAsyncActions} from '../../reportIssues/actions';
import {lockAndCompleteSafetyCheckAsyncAction} from '../../safetyCheck/actions';

export const vehicleStateForRepairResetStateAction = createAction('@service/VEHICLE_STATE_FOR_REPAIR_RESET_STATE');

/** Loads a scanned vehicle and makes it the vehicle under repair. */
export const vehicleStateForRepairAsyncActions = createAsyncAction<
  {vehicle_handle: VehicleHandle; is_scanned: boolean},
  VehicleAndReportsState
>('@service/REQUEST_VEHICLE_STATE_FOR_REPAIR_START', {resetOn: [vehicleStateForRepairResetStateAction]});

/** Operations on the maps that change a vehicle's issues. */
export const issueChangeActions = [
  reportIssuesAsyncActions,
  lockAndCompleteSafetyCheckAsyncAction,
  onStreetRepairCompleteAsyncAction,
  onStreetRepairCancelAsyncAction,
];

/**
 * Reloads the vehicle's record. A response that arrives after another vehicle was scanned is dropped, because it would
 * bring back the previous vehicle.
 */
export const vehicleStateAsyncActions = createAsyncAction<
  {
    vehicle_handle: VehicleHandle;
    /** True to keep showing the current record during the request. */
    inBackground?: boolean;
    /** True if the vehicle has changed, so that the current record is outdated until the response arrives. */
    isOutdated?: boolean;
  },
  VehicleAndReportsState
>('@service/REQUEST_VEHICLE_STATE_START', {
  resetOn: [vehicleStateForRepairResetStateAction],
  dropResponseOn: [vehicleStateForRepairAsyncActions.request],
});
export const getVehicleStateForRepairDismissErrorAction = createAction('@service/REQUEST_VEHICLE_STATE_DISMISS_ERROR');
