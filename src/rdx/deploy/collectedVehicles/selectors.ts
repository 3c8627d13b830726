import {createSelector} from 'reselect';

import type {RootState} from '../../rootState';
import {selectSelectedVehicleId} from '../../vehicle/selectors';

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
