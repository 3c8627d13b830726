import type {RootState} from '../../rootState';
import {isRecentEnoughToUndo} from '../../undoPopup/isRecentEnoughToUndo';

export const selectIsDeploymentInProgress = (state: RootState) => state.deployment.deploy.isDeploymentInProgress;
export const getLastSuccessfullyDeployedVehicleUUID = (state: RootState) =>
  state.deployment.deploy.lastSuccessfulDeployUuid;
export const selectRecentlyDeployedVehicleUuid = (state: RootState) =>
  isRecentEnoughToUndo(state.deployment.deploy.lastSuccessfulDeployAt)
    ? getLastSuccessfullyDeployedVehicleUUID(state)
    : undefined;
export const getDeploymentError = (state: RootState) => state.deployment.ui.deploymentError;
export const selectHasDeploymentError = (state: RootState) => Boolean(getDeploymentError(state).error);
