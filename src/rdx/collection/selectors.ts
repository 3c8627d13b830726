import isEqual from 'fast-deep-equal';
import keyBy from 'lodash/keyBy';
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

/** IDs of the cluster areas whose name or color hasn't been loaded yet. */
export const selectNotFetchedClustersAreasIds = createSelector([selectClustersList], (clusters): number[] =>
  (clusters ?? []).filter(({name, color}) => name === undefined || color === undefined).map(({area_id: id}) => id),
);

/** Keyed by IoT ID. */
export const selectLostVehiclesMap = (state: RootState) => selectCollectableVehiclesSlice(state).lostMap;

export const selectLostVehicleByIotId = (state: RootState, iotId?: number | null) =>
  iotId ? selectLostVehiclesMap(state)[iotId] : undefined;

/**
 * Lost vehicles, keyed by vehicle ID. If two of them have the same vehicle ID, the one with the higher IoT ID wins,
 * because objects iterate integer keys in ascending order.
 */
export const selectLostVehiclesMapByVehicleIds = createSelector(
  [selectLostVehiclesMap],
  (lostMap): Partial<LostVehiclesByIotId> => keyBy(lostMap, 'vehicle_id'),
);

export const selectSelectedLostVehicle = (state: RootState) =>
  selectLostVehiclesMapByVehicleIds(state)[selectSelectedVehicleId(state) ?? ''];

/**
 * The selected vehicle as shown on the map. A lost vehicle takes precedence, because the list may lack it or contain
 * older data.
 */
export const selectSelectedCollectableVehicle = createSelector(
  [selectSelectedLostVehicle, selectSelectedVehicleId, selectCollectableVehiclesList],
  (lostVehicle, selectedId, list) =>
    lostVehicle ?? (selectedId === null ? undefined : list.find(({vehicle_id: id}) => id === selectedId)),
);

/**
 * Lost vehicles whose beacons are nearby. Beacon readings arrive every second, so the same array is returned until the
 * vehicles change. Otherwise, every reading would cause a re-render.
 */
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
