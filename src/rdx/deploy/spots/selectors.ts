import {createSelector} from 'reselect';

import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {NetworkRequestState} from '../../helpers/requestState';
import {getUserProfileId} from '../../profile/selectors';
import type {RootState} from '../../rootState';

const {STARTED} = NetworkRequestState;
const emptyPhotoUrls: string[] = [];

const selectSpotsSlice = (state: RootState) => state.deployment.spots;

export const selectSpots = (state: RootState) => selectSpotsSlice(state).list.data;
export const selectSpotsRequestState = (state: RootState) => selectSpotsSlice(state).list.requestState;
export const selectDeploymentSpotsRequestPayload = (state: RootState) =>
  selectSpotsSlice(state).list.requestPayload ?? undefined;
export const selectSpotClusters = (state: RootState) => selectSpotsSlice(state).cluster_info.clusters;
export const selectNonClusteredSpotIds = (state: RootState) =>
  selectSpotsSlice(state).cluster_info.non_clustered_spot_ids;
/** All spots, but without the number of vehicles that they need. For maps that show only where the spots are. */
export const selectSpotWithoutVehiclesToDeploy = createSelector([selectSpots], (spots): DeploymentSpot[] =>
  spots.map(({vehicles_to_deploy: _, ...spot}) => spot),
);
export const selectSpotDetails = (state: RootState, id: number) => selectSpots(state).find(spot => spot.id === id);

export const selectSelectedSpot = (state: RootState) => selectSpotsSlice(state).selected;
export const selectSelectedSpotId = (state: RootState) => selectSelectedSpot(state)?.id;
export const selectSelectedSpotDetailsFromList = createSelector(
  [selectSpots, selectSelectedSpotId],
  (spots, selectedId) => spots.find(({id}) => id === selectedId) ?? null,
);

/**
 * Ignores other workers' locks, because they don't prevent this worker from selecting spots. A lock without an
 * `initiator_id` may be the worker's own, so it counts.
 */
function isSpotLockedByUser({spot_block: block}: DeploymentSpot, userId: number | null): boolean {
  if (!block) return false;
  return block.initiator_id == null || userId === null || block.initiator_id === userId;
}

export const selectIsSelectedSpotLockedByUser = (state: RootState) => {
  const selected = selectSelectedSpot(state);
  return selected !== null && isSpotLockedByUser(selected, getUserProfileId(state));
};
export const selectHasAnyLockedSpot = createSelector(
  [selectSpots, getUserProfileId, selectIsSelectedSpotLockedByUser],
  (spots, userId, isSelectedLocked) => isSelectedLocked || spots.some(spot => isSpotLockedByUser(spot, userId)),
);
/** Returns the spot that this worker has locked. Ignores locks without an `initiator_id`. */
export const selectCurrentUserLockedSpot = createSelector([selectSpots, getUserProfileId], (spots, userId) =>
  userId === null ? null : (spots.find(({spot_block: block}) => block?.initiator_id === userId) ?? null),
);

export const selectIsSpotLockInProgress = (state: RootState) =>
  selectSpotsSlice(state).lockRequest.requestState === STARTED;
export const selectIsSpotUnlockInProgress = (state: RootState) =>
  selectSpotsSlice(state).unlockRequest.requestState === STARTED;
export const selectIsSpotMarkAsFullInProgress = (state: RootState) =>
  selectSpotsSlice(state).markAsFullRequest.requestState === STARTED;
export const selectLastSpotMarkedAsFull = (state: RootState) => selectSpotsSlice(state).lastMarkedAsFull;
export const selectIsSpotLockError = (state: RootState) => selectSpotsSlice(state).lockRequest.requestError;
export const selectIsSpotUnlockError = (state: RootState) => selectSpotsSlice(state).unlockRequest.requestError;
export const selectIsSpotMarkAsFullError = (state: RootState) => selectSpotsSlice(state).markAsFullRequest.requestError;

export const selectSpotPhotosById = (state: RootState) => state.deployment.spotPhotosById;
export const getSpotPhotosById = createSelector(
  [selectSpotPhotosById, (_state: RootState, spotId?: number | null) => spotId],
  (photosById, spotId) => (spotId == null ? emptyPhotoUrls : (photosById[spotId] ?? emptyPhotoUrls)),
);
export const selectSelectedSpotPhotos = (state: RootState) => getSpotPhotosById(state, selectSelectedSpotId(state));
