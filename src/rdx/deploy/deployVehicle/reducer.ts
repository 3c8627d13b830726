import {createReducer, on} from '../../helpers/reducers';
import {
  deployVehicleAsyncAction,
  deployVehicleDismissErrorAction,
  deployVehicleShowErrorAction,
  dismissLastDeploymentAction,
} from './actions';

interface DeployVehicleSlice {
  isDeploymentInProgress: boolean;
  /** Vehicle whose deployment can still be undone. */
  lastSuccessfulDeployUuid?: string;
  /** Unix timestamp in milliseconds. */
  lastSuccessfulDeployAt?: number;
}

export const initialDeployState: DeployVehicleSlice = {isDeploymentInProgress: false};

export const deploymentReducer = createReducer(initialDeployState, [
  on(deployVehicleAsyncAction.request, state => ({...state, isDeploymentInProgress: true})),
  on(deployVehicleAsyncAction.success, (_, {vehicleUuid}) => ({
    isDeploymentInProgress: false,
    lastSuccessfulDeployUuid: vehicleUuid,
    lastSuccessfulDeployAt: Date.now(),
  })),
  on(deployVehicleAsyncAction.failure, state => ({...state, isDeploymentInProgress: false})),
  on(dismissLastDeploymentAction, ({isDeploymentInProgress}) => ({isDeploymentInProgress})),
]);

export const deploymentErrorInitialState: {error?: Error} = {};

export const deploymentErrorReducer = createReducer(deploymentErrorInitialState, [
  on(deployVehicleShowErrorAction, (_, error) => ({error})),
  on(deployVehicleDismissErrorAction, () => deploymentErrorInitialState),
]);
