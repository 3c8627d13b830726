import {combineReducers} from 'redux';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';
import type {DeploymentSpot, SpotCluster} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {cityAreaGetListAsyncActions} from '../../cityArea/actions';
import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  type DeploymentSpotsRequest,
  dismissLockSpotErrorAction,
  dismissMarkSpotAsFullErrorAction,
  dismissUnlockSpotErrorAction,
  getDeploymentSpotPhotosAsyncAction,
  getDeploymentSpotsAsyncAction,
  lockSpotAsyncAction,
  markSpotAsFullAsyncAction,
  removeSelectedSpotAction,
  setSelectedSpotAction,
  type SpotRequest,
  unlockSpotAsyncAction,
} from './actions';

const {NOT_REQUESTED} = NetworkRequestState;

interface SpotListSlice {
  data: DeploymentSpot[];
  requestState: NetworkRequestState;
  requestPayload: DeploymentSpotsRequest | null;
  requestError: Error | null;
}

const initialSpotListState: SpotListSlice = {
  data: [],
  requestState: NOT_REQUESTED,
  requestPayload: null,
  requestError: null,
};

export const deploymentSpotsListReducer = createReducer(initialSpotListState, [
  ...createRequestFieldHandlers(initialSpotListState, getDeploymentSpotsAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(getDeploymentSpotsAsyncAction.request, (state, payload) => ({...state, requestPayload: payload ?? null})),
  on(getDeploymentSpotsAsyncAction.success, (state, {list}) => ({
    ...state,
    data: keepPreviousIfEqual(state.data, list),
  })),
  // Marking a spot as full also unlocks it.
  on([unlockSpotAsyncAction.success, markSpotAsFullAsyncAction.success], (state, {spot_id}) => ({
    ...state,
    data: state.data.map(spot => (spot.id === spot_id ? withoutSpotLock(spot) : spot)),
  })),
]);

interface SpotClustersSlice {
  /** Stored because areas can load before the clusters that need their names and colors. */
  areas: CityArea[];
  clusters: SpotCluster[];
  non_clustered_spot_ids: number[];
}

/** Gives each cluster the name and color of its area, if the area has loaded. */
function withAreaNamesAndColors(clusters: SpotCluster[], areas: CityArea[]): SpotCluster[] {
  const areasById = new Map(areas.map(area => [area.id, area]));
  return clusters.map(cluster => {
    const {index, display_style: style} = areasById.get(cluster.area_id) ?? {};
    return {
      ...cluster,
      name: index ? String(index) : cluster.name,
      // Drop the alpha channel from #RRGGBBAA.
      color: style?.icon_color?.slice(0, 7) || cluster.color,
    };
  });
}

export const deploymentSpotsClustersReducer = createReducer<SpotClustersSlice>(
  {areas: [], clusters: [], non_clustered_spot_ids: []},
  [
    on(getDeploymentSpotsAsyncAction.success, (state, {cluster_info: info}) =>
      keepPreviousIfEqual(state, {
        areas: state.areas,
        clusters: keepPreviousIfEqual(state.clusters, withAreaNamesAndColors(info?.clusters ?? [], state.areas)),
        non_clustered_spot_ids: keepPreviousIfEqual(state.non_clustered_spot_ids, info?.non_clustered_spot_ids ?? []),
      }),
    ),
    on(cityAreaGetListAsyncActions.success, (state, {areas}) => ({
      ...state,
      areas: keepPreviousIfEqual(state.areas, areas),
      clusters: keepPreviousIfEqual(state.clusters, withAreaNamesAndColors(state.clusters, areas)),
    })),
  ],
);

function withoutSpotLock({spot_block: _, ...spot}: DeploymentSpot): DeploymentSpot {
  return spot;
}

function isSpotLockExpired({spot_block: block}: DeploymentSpot): boolean {
  const endTime = block?.active_until;
  return endTime ? endTime * 1000 <= Date.now() : false;
}

export const selectedDeploymentSpotReducer = createReducer<DeploymentSpot | null>(null, [
  on(setSelectedSpotAction, (_selected, spot) => spot),
  on(removeSelectedSpotAction, () => null),
  on(getDeploymentSpotsAsyncAction.success, (selected, {list}) => {
    if (!selected) return null;
    const listed = list.find(({id}) => id === selected.id);
    if (listed) return keepPreviousIfEqual(selected, listed);
    // The spot is no longer in the list, so no response will remove its lock. Remove the lock here once it has expired.
    return isSpotLockExpired(selected) ? withoutSpotLock(selected) : selected;
  }),
  on(lockSpotAsyncAction.success, (selected, {spot_id, spot_block}) =>
    selected?.id === spot_id ? {...selected, spot_block} : selected,
  ),
  on(unlockSpotAsyncAction.success, (selected, {spot_id}) =>
    selected?.id === spot_id ? withoutSpotLock(selected) : selected,
  ),
  on(markSpotAsFullAsyncAction.success, (selected, {spot_id}) => (selected?.id === spot_id ? null : selected)),
]);

interface SpotOperationSlice {
  requestState: NetworkRequestState;
  requestError: Error | null;
}

const initialSpotOperationState: SpotOperationSlice = {requestState: NOT_REQUESTED, requestError: null};

const createSpotOperationReducer = <Success>(
  asyncAction: AsyncActionCreators<{spot_id: number}, Success>,
  dismissAction: ActionCreator<void>,
  dismissed: Partial<SpotOperationSlice> = {},
) =>
  createReducer(initialSpotOperationState, [
    ...createRequestFieldHandlers(initialSpotOperationState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
    }),
    on(dismissAction, state => ({...state, ...dismissed, requestError: null})),
  ]);

export const spotLockRequestReducer = createSpotOperationReducer(lockSpotAsyncAction, dismissLockSpotErrorAction);
export const spotUnlockRequestReducer = createSpotOperationReducer(unlockSpotAsyncAction, dismissUnlockSpotErrorAction);
export const spotMarkAsFullRequestReducer = createSpotOperationReducer(
  markSpotAsFullAsyncAction,
  dismissMarkSpotAsFullErrorAction,
  {requestState: NOT_REQUESTED},
);

/**
 * Every success stores a new object, so that screens can show a message each time. Reset actions don't clear it,
 * because the message is shown even if the worker has left the spot.
 */
const lastSpotMarkedAsFullReducer = createReducer<SpotRequest | null>(null, [
  on(markSpotAsFullAsyncAction.success, (_, marked) => marked),
]);

export const deploymentSpotsReducer = combineReducers({
  list: deploymentSpotsListReducer,
  cluster_info: deploymentSpotsClustersReducer,
  selected: selectedDeploymentSpotReducer,
  lockRequest: spotLockRequestReducer,
  unlockRequest: spotUnlockRequestReducer,
  markAsFullRequest: spotMarkAsFullRequestReducer,
  lastMarkedAsFull: lastSpotMarkedAsFullReducer,
});

export const photosBySpotIdReducer = createReducer<Record<number, string[]>>({}, [
  on(getDeploymentSpotPhotosAsyncAction.success, (photos, {spotId, images}) => ({...photos, [spotId]: images})),
]);
