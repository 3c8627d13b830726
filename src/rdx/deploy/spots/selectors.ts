import {createSelector} from 'reselect';

import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {NetworkRequestState} from '../../helpers/requestState';
import {getUserProfileId} from '../../profile/selectors';
import type {RootState} from '../../rootState';

const {STARTED} = NetworkRequestState;
const noPhotos: string[] = [];

const selectSlice = (state: RootState) => state.deployment.spots;

export const selectSpots = (state: RootState) => selectSlice(state).list.data;
export const selectSpotsRequestState = (state: RootState) => selectSlice(state).list.requestState;
export const selectDeploymentSpotsRequestPayload = (state: RootState) =>
  selectSlice(state).list.requestPayload ?? undefined;
export const selectSpotClusters = (state: RootState) => selectSlice(state).cluster_info.clusters;
export const selectNonClusteredSpotIds = (state: RootState) => selectSlice(state).cluster_info.non_clustered_spot_ids;
/** For maps that show the places and not what they want. */
export const selectSpotWithoutVehiclesToDeploy = createSelector([selectSpots], (spots): DeploymentSpot[] =>
  spots.map(({vehicles_to_deploy: _, ...spot}) => spot),
);
export const selectSpotDetails = (state: RootState, id: number) => selectSpots(state).find(spot => spot.id === id);

export const selectSelectedSpot = (state: RootState) => selectSlice(state).selected;
export const selectSelectedSpotId = (state: RootState) => selectSelectedSpot(state)?.id;
/** Null while the list lacks the selected spot. */
export const selectSelectedSpotDetailsFromList = createSelector(
  [selectSpots, selectSelectedSpotId],
  (spots, selectedId) => spots.find(({id}) => id === selectedId) ?? null,
);

/** Another worker's lock keeps nobody else from choosing a spot; one without a name may be the worker's own. */
const isLockedForUser = ({spot_block: block}: DeploymentSpot, userId: number | null) =>
  Boolean(block) && (block!.initiator_id == null || userId === null || block!.initiator_id === userId);

export const selectIsSelectedSpotLockedForUser = (state: RootState) => {
  const selected = selectSelectedSpot(state);
  return selected !== null && isLockedForUser(selected, getUserProfileId(state));
};
export const selectHasAnyLockedSpot = createSelector(
  [selectSpots, getUserProfileId, selectIsSelectedSpotLockedForUser],
  (spots, userId, isSelectedLocked) => isSelectedLocked || spots.some(spot => isLockedForUser(spot, userId)),
);
export const selectCurrentUserLockedSpot = createSelector([selectSpots, getUserProfileId], (spots, userId) =>
  userId === null ? null : (spots.find(({spot_block: block}) => block?.initiator_id === userId) ?? null),
);

export const selectIsSpotLockInProgress = (state: RootState) => selectSlice(state).lockRequest.requestState === STARTED;
export const selectIsSpotUnlockInProgress = (state: RootState) =>
  selectSlice(state).unlockRequest.requestState === STARTED;
export const selectIsSpotMarkAsFullInProgress = (state: RootState) =>
  selectSlice(state).markAsFullRequest.requestState === STARTED;
export const selectLastSpotMarkedAsFull = (state: RootState) => selectSlice(state).lastMarkedAsFull;
export const selectIsSpotLockError = (state: RootState) => selectSlice(state).lockRequest.requestError;
export const selectIsSpotUnlockError = (state: RootState) => selectSlice(state).unlockRequest.requestError;
export const selectIsSpotMarkAsFullError = (state: RootState) => selectSlice(state).markAsFullRequest.requestError;

export const selectSpotPhotosById = (state: RootState) => state.deployment.spotPhotosById;
export const getSpotPhotosById = createSelector(
  [selectSpotPhotosById, (_state: RootState, spotId?: number | null) => spotId],
  (photosById, spotId) => (spotId == null ? noPhotos : (photosById[spotId] ?? noPhotos)),
);
export const selectSelectedSpotPhotos = (state: RootState) => getSpotPhotosById(state, selectSelectedSpotId(state));
