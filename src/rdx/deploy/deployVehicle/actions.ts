import {createAction, createAsyncAction} from '../../helpers/actions';

interface DeployVehicleRequest {
  /** Short code printed on the vehicle, not an actual UUID. */
  vehicleUuid: string;
  /** True if the worker scanned the vehicle's code. Undefined if that's unknown. */
  isScanned?: boolean;
}

export const deployVehicleAsyncAction = createAsyncAction<DeployVehicleRequest, {vehicleUuid: string}>(
  '@deploy/DEPLOY_VEHICLE_REQUEST',
);
export const dismissLastDeploymentAction = createAction('@deploy/DISMISS_LAST_DEPLOYMENT');
export const deployVehicleShowErrorAction = createAction<Error>('@deploy/DEPLOY_VEHICLE_SHOW_ERROR');
export const deployVehicleDismissErrorAction = createAction('@deploy/DEPLOY_VEHICLE_DISMISS_ERROR');
