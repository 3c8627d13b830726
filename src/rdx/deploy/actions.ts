import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {createAction, createAsyncAction} from '../helpers/actions';

interface DeployRequest {
  /** The vehicle's public code. */
  vehicleUuid: string;
  /** Absent when nothing says how the vehicle was identified. */
  isScanned?: boolean;
}

export const deployVehicleAsyncAction = createAsyncAction<DeployRequest, {vehicleUuid: string}>(
  '@deploy/DEPLOY_VEHICLE_REQUEST',
);
export const dismissLastDeploymentAction = createAction('@deploy/DISMISS_LAST_DEPLOYMENT');
export const deployVehicleShowErrorAction = createAction<Error>('@deploy/DEPLOY_VEHICLE_SHOW_ERROR');
export const deployVehicleDismissErrorAction = createAction('@deploy/DEPLOY_VEHICLE_DISMISS_ERROR');

export const pollCollectedVehiclesStartAction = createAction('@deploy/GET_COLLECTED_VEHICLES_POLLING_START');
export const pollCollectedVehiclesStopAction = createAction('@deploy/GET_COLLECTED_VEHICLES_POLLING_STOP');
export const getCollectedVehiclesListAsyncAction = createAsyncAction<void, CollectableVehicle[]>(
  '@deploy/COLLECTED_VEHICLES_LIST_REQUEST_START',
);
export const removeDeployedVehicleFromCollectedListAction = createAction<number>(
  '@deploy/REMOVE_DEPLOYED_VEHICLE_FROM_COLLECTED_LIST',
);
export const dismissCollectedVehiclesListErrorAction = createAction(
  '@deploy/DISMISS_COLLECTED_VEHICLES_LIST_REQUEST_ERROR',
);
