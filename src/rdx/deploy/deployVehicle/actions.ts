import {createAction, createAsyncAction} from '../../helpers/actions';

interface DeployRequest {
  /** The vehicle's public code. */
  vehicleUuid: string;
  /** Undefined if it's unknown how the vehicle was identified. */
  isScanned?: boolean;
}

export const deployVehicleAsyncAction = createAsyncAction<DeployRequest, {vehicleUuid: string}>(
  '@deploy/DEPLOY_VEHICLE_REQUEST',
);
export const dismissLastDeploymentAction = createAction('@deploy/DISMISS_LAST_DEPLOYMENT');
export const deployVehicleShowErrorAction = createAction<Error>('@deploy/DEPLOY_VEHICLE_SHOW_ERROR');
export const deployVehicleDismissErrorAction = createAction('@deploy/DEPLOY_VEHICLE_DISMISS_ERROR');
