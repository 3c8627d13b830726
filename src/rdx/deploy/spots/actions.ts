import type {
  DeploymentSpot,
  DeploymentSpotBlock,
  DeploymentSpotList,
} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import type {CityAreaFilters} from '../../cityArea/actions';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface DeploymentSpotsRequest {
  filters?: CityAreaFilters;
}

export interface SpotRequest {
  spot_id: number;
}

export const getDeploymentSpotsPollingStart = createAction<DeploymentSpotsRequest>(
  '@deploy/GET_DEPLOYMENT_SPOTS_POLLING_START',
);
export const getDeploymentSpotsPollingStop = createAction('@deploy/GET_DEPLOYMENT_SPOTS_POLLING_STOP');

export const setSelectedSpotAction = createAction<DeploymentSpot>('@deploy/SET_SELECTED_SPOT');

export const removeSelectedSpotAction = createAction('@deploy/REMOVE_SELECTED_SPOT');

/** Dispatched when the worker selects another spot or closes the current one. */
export const selectedSpotChangedAction = createAction('@deploy/LEAVE_SPOT');

/** Spot requests are reset when the worker leaves the map (which stops the polling) or the spot. */
const spotRequestResetActions = [getDeploymentSpotsPollingStop, selectedSpotChangedAction];

/**
 * The success payload contains the spot ID, because the worker may have selected another spot by the time the response
 * arrives.
 */
export const lockSpotAsyncAction = createAsyncAction<SpotRequest, SpotRequest & {spot_block: DeploymentSpotBlock}>(
  '@deploy/LOCK_SPOT_REQUEST',
  {resetOn: spotRequestResetActions, failureTitle: $tk.views.DeploySessionMapScreen.lockSpot},
);
export const dismissLockSpotErrorAction = createAction('@deploy/LOCK_SPOT_DISMISS_ERROR');
export const unlockSpotAsyncAction = createAsyncAction<SpotRequest, SpotRequest>('@deploy/UNLOCK_SPOT_REQUEST', {
  resetOn: spotRequestResetActions,
  failureTitle: $tk.views.DeploySessionMapScreen.unlockSpot,
});
export const dismissUnlockSpotErrorAction = createAction('@deploy/UNLOCK_SPOT_DISMISS_ERROR');
export const markSpotAsFullAsyncAction = createAsyncAction<SpotRequest, SpotRequest>(
  '@deploy/MARK_SPOT_AS_FULL_REQUEST',
  {
    resetOn: spotRequestResetActions,
    failureTitle: $tk.views.SpotDetails.markSpotAsFull,
  },
);
export const dismissMarkSpotAsFullErrorAction = createAction('@deploy/MARK_SPOT_AS_FULL_DISMISS_ERROR');

/**
 * The response to a pending list request is dropped when a spot is locked, unlocked or marked as full. Otherwise, an
 * outdated list could undo that change on the screen. The next poll loads a new list.
 */
export const getDeploymentSpotsAsyncAction = createAsyncAction<DeploymentSpotsRequest | void, DeploymentSpotList>(
  '@deploy/GET_DEPLOYMENT_SPOTS_REQUEST',
  {dropResponseOn: [lockSpotAsyncAction.success, unlockSpotAsyncAction.success, markSpotAsFullAsyncAction.success]},
);

export const getDeploymentSpotPhotosAsyncAction = createAsyncAction<SpotRequest, {spotId: number; images: string[]}>(
  '@spots/REQUEST_DEPLOYMENT_SPOT_PHOTOS_START',
);
