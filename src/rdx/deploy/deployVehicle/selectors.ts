import type {RootState} from '../../rootState';

export const selectIsDeploymentInProgress = (state: RootState) => state.deployment.deploy.isDeploymentInProgress;
export const getLastSuccessfullyDeployedVehicleUUID = (state: RootState) =>
  state.deployment.deploy.lastSuccessfulDeployUuid;
export const getDeploymentError = (state: RootState) => state.deployment.ui.deploymentError;
export const selectHasDeploymentError = (state: RootState) => Boolean(getDeploymentError(state).error);
