import {combineReducers} from 'redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {VehiclesByCity} from '../../gen/didodoVazaz/records/VehiclesByCity';
import type {Coordinates} from '../../utils/calculateDistance';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {setSelectedVehicleAction} from '../vehicle/actions';
import {
  changeScootersListVisibilityAction,
  dismissCollectableVehiclesListErrorAction,
  getCollectableVehiclesListAsyncAction,
  getVehiclesClusterAreasAsyncAction,
  pollCollectableVehiclesStartAction,
  pollCollectableVehiclesStopAction,
  removeCollectedVehicleFromListAction,
} from './actions';
import {reuseUnchangedVehicles} from './reuseUnchangedVehicles';

export type LostVehiclesByIotId = Record<string, CollectableVehicle>;

export interface VehicleCluster {
  area_id: number;
  centroid: Coordinates;
  vehicle_count: number;
  /** The name and color belong to the cluster's area, which is loaded after the cluster. */
  name?: string;
  color?: string;
}

interface RequestStatus {
  requestState: NetworkRequestState;
  requestError: Error | null;
}

interface VehicleListSlice extends RequestStatus {
  list: CollectableVehicle[];
  /** IDs of the vehicles outside clusters, or null if the backend didn't cluster the vehicles. */
  nonClustered: number[] | null;
  lostMap: LostVehiclesByIotId;
  /** IDs of the vehicles collected since the last request was sent. Its response may still contain them. */
  collectedIds: number[];
}

interface VehicleClustersSlice extends RequestStatus {
  list: VehicleCluster[] | null;
}

const notRequestedStatus: RequestStatus = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null};
const succeededStatus: RequestStatus = {requestState: NetworkRequestState.SUCCESS, requestError: null};
const createFailedRequestStatus = (requestError: Error): RequestStatus => ({
  requestState: NetworkRequestState.ERROR,
  requestError,
});

function* iterateVehicles({vehicles, cluster_info: clusterInfo}: VehiclesByCity): Generator<CollectableVehicle> {
  if (!clusterInfo) {
    yield* vehicles ?? [];
    return;
  }
  for (const cluster of clusterInfo.clusters ?? []) yield* cluster.vehicles ?? [];
  yield* clusterInfo.non_clustered_vehicles ?? [];
}

const getNonClusteredVehicleIds = ({cluster_info: clusterInfo}: VehiclesByCity) =>
  clusterInfo ? (clusterInfo.non_clustered_vehicles ?? []).map(({vehicle_id: id}) => id) : null;

const vehicleListReducer = createReducer<VehicleListSlice>(
  {...notRequestedStatus, list: [], nonClustered: null, lostMap: {}, collectedIds: []},
  [
    on(getCollectableVehiclesListAsyncAction.request, state => ({
      ...state,
      requestState: NetworkRequestState.STARTED,
      collectedIds: [],
    })),
    on(getCollectableVehiclesListAsyncAction.success, (state, response) => ({
      ...state,
      ...succeededStatus,
      list: reuseUnchangedVehicles(state.list, iterateVehicles(response), state.collectedIds),
      nonClustered: keepPreviousIfEqual(state.nonClustered, getNonClusteredVehicleIds(response)),
      lostMap: keepPreviousIfEqual(state.lostMap, response.lost_vehicles ?? {}),
    })),
    on(getCollectableVehiclesListAsyncAction.failure, (state, error) => ({
      ...state,
      ...createFailedRequestStatus(error),
    })),
    on(dismissCollectableVehiclesListErrorAction, state => ({...state, ...notRequestedStatus})),
    on(removeCollectedVehicleFromListAction, (state, id) => ({
      ...state,
      list: state.list.filter(vehicle => vehicle.vehicle_id !== id),
      collectedIds: [...state.collectedIds, id],
    })),
  ],
);

const initialVehicleClustersState: VehicleClustersSlice = {...notRequestedStatus, list: null};

const vehicleClustersReducer = createReducer(initialVehicleClustersState, [
  on(getCollectableVehiclesListAsyncAction.success, (state, {cluster_info: clusterInfo}) => {
    if (!clusterInfo) return state;
    const previousByAreaId = new Map(state.list?.map(cluster => [cluster.area_id, cluster]));
    const next = (clusterInfo.clusters ?? []).map(({vehicles: _vehicles, ...cluster}) => ({
      // Keep the name and the color, which aren't part of this response.
      ...previousByAreaId.get(cluster.area_id),
      ...cluster,
    }));
    const list = keepPreviousIfEqual(state.list, next);
    return list === state.list ? state : {...state, list};
  }),
  ...createRequestFieldHandlers(initialVehicleClustersState, getVehiclesClusterAreasAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(getVehiclesClusterAreasAsyncAction.success, (state, {areas}) => {
    const byId = new Map(areas.map(area => [area.id, area]));
    const next = state.list?.map(cluster => {
      const {index, display_style: style} = byId.get(cluster.area_id) ?? {};
      return {
        ...cluster,
        ...(index != null && {name: String(index)}),
        // Drop the alpha channel from #RRGGBBAA.
        ...(style?.icon_color && {color: style.icon_color.slice(0, 7)}),
      };
    });
    return {...state, list: keepPreviousIfEqual(state.list, next ?? null)};
  }),
]);

export const collectableVehiclesReducer = combineReducers({
  vehicles: vehicleListReducer,
  clusters: vehicleClustersReducer,
  isVehiclesListVisible: createReducer<boolean>(false, [
    on(changeScootersListVisibilityAction, (_, isVisible) => isVisible),
    on(setSelectedVehicleAction, () => false),
  ]),
  isPollingTheNetwork: createReducer<boolean>(false, [
    on(pollCollectableVehiclesStartAction, () => true),
    on(pollCollectableVehiclesStopAction, () => false),
  ]),
});
