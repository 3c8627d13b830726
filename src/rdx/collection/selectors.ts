import isEqual from 'fast-deep-equal';
import {createSelector} from 'reselect';

import {isCurrentAppStateActive} from '../appState/selectors';
import {selectBeaconDetails, selectBeaconMap} from '../bluetooth/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {selectSelectedVehicleId} from '../vehicle/selectors';
import type {LostVehiclesByIotId} from './collectableVehiclesReducer';

const selectCollectableVehiclesSlice = (state: RootState) => state.collection.collectableVehicles.vehicles;

export const selectCollectableVehiclesList = (state: RootState) => selectCollectableVehiclesSlice(state).list;
export const selectNonClusteredCollectableVehiclesIds = (state: RootState) =>
  selectCollectableVehiclesSlice(state).nonClustered;
export const getCollectableVehiclesListError = (state: RootState) => selectCollectableVehiclesSlice(state).requestError;
export const getIsPollingCollectableVehiclesList = (state: RootState) =>
  state.collection.collectableVehicles.isPollingTheNetwork;
export const selectIsScootersListVisible = (state: RootState) =>
  state.collection.collectableVehicles.isVehiclesListVisible;

export const selectNonClusteredCollectableVehiclesList = createSelector(
  [selectCollectableVehiclesList, selectNonClusteredCollectableVehiclesIds],
  (list, nonClustered) => {
    if (!nonClustered) return list;
    const ids = new Set(nonClustered);
    return list.filter(({vehicle_id: id}) => ids.has(id));
  },
);

export const selectClustersList = (state: RootState) => state.collection.collectableVehicles.clusters.list;

/** Of the areas without name or colour. */
export const selectNotFetchedClustersAreasIds = createSelector([selectClustersList], (clusters): number[] =>
  (clusters ?? []).filter(({name, color}) => name === undefined || color === undefined).map(({area_id: id}) => id),
);

/** By IoT id. */
export const selectLostVehiclesMap = (state: RootState) => selectCollectableVehiclesSlice(state).lostMap;

export const selectLostVehicleByIotId = (state: RootState, iotId?: number | null) =>
  iotId ? selectLostVehiclesMap(state)[iotId] : undefined;

/** An object keeps whole-number keys in ascending order, so of two with one id the higher IoT id wins. */
export const selectLostVehiclesMapByVehicleIds = createSelector(
  [selectLostVehiclesMap],
  (lostMap): Partial<LostVehiclesByIotId> =>
    Object.fromEntries(Object.values(lostMap).map(vehicle => [vehicle.vehicle_id, vehicle])),
);

export const selectSelectedLostVehicle = (state: RootState) =>
  selectLostVehiclesMapByVehicleIds(state)[selectSelectedVehicleId(state) ?? ''];

/** As the map draws it: a lost vehicle may be missing from the list, or be listed with older data. */
export const selectSelectedCollectableVehicle = createSelector(
  [selectSelectedLostVehicle, selectSelectedVehicleId, selectCollectableVehiclesList],
  (lostVehicle, selectedId, list) =>
    lostVehicle ?? (selectedId === null ? undefined : list.find(({vehicle_id: id}) => id === selectedId)),
);

/** The same list for as long as it holds the same vehicles: readings come every second. */
export const selectLostVehiclesByBeacons = createSelector(
  [selectLostVehiclesMap, selectBeaconMap],
  (lostMap, beaconMap) => Object.values(lostMap).filter(({iot_id: iotId}) => iotId && beaconMap[iotId]),
  {memoizeOptions: {resultEqualityCheck: isEqual}},
);

export function selectSelectedLostVehicleBeaconDetails(state: RootState) {
  const iotId = selectSelectedLostVehicle(state)?.iot_id;
  return iotId ? selectBeaconDetails(state, iotId) : undefined;
}

export const selectMapCenterLocation = (state: RootState) => state.collection.collectionMap.centerOnLocation;
export const selectIsLostVehicleDetectionDismissed = (state: RootState) =>
  state.collection.collectionMap.isLostVehicleDetectionDismissed;

export const selectDetectedLostVehiclesVisible = (state: RootState) =>
  selectLostVehiclesByBeacons(state).length > 0 && !selectIsLostVehicleDetectionDismissed(state);

export const selectIsCollectedVehiclesListReadyToFetch = (state: RootState) =>
  selectPositionDataValueBySensorData(state) !== null && isCurrentAppStateActive(state);
