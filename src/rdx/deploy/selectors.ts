import {createSelector} from 'reselect';

import type {RootState} from '../rootState';
import {selectSelectedVehicleId} from '../vehicle/selectors';

export const getIsCollectedVehiclesPollingSelector = (state: RootState) =>
  state.deployment.pollCollectedVehicles.isCollectedVehiclesPolling;
export const getCollectedVehicles = (state: RootState) => state.deployment.pollCollectedVehicles.collectedVehiclesList;
export const getCollectedUnselectedVehicles = createSelector(
  [getCollectedVehicles, selectSelectedVehicleId],
  (vehicles, selectedId) => vehicles.filter(({vehicle_id: id}) => id !== selectedId),
);
export const getCollectedSelectedVehicle = createSelector(
  [getCollectedVehicles, selectSelectedVehicleId],
  (vehicles, selectedId) => vehicles.find(({vehicle_id: id}) => id === selectedId) ?? null,
);

export const selectIsDeploymentInProgress = (state: RootState) => state.deployment.deploy.isDeploymentInProgress;
export const getLastSuccessfullyDeployedVehicleUUID = (state: RootState) =>
  state.deployment.deploy.lastSuccessfulDeployUuid;
export const getDeploymentError = (state: RootState) => state.deployment.ui.deploymentError;
export const selectHasDeploymentError = (state: RootState) => Boolean(getDeploymentError(state).error);
