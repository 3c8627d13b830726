import {combineEpics} from 'redux-observable';
import {distinctUntilChanged, map, mergeMap} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {selectCityAreasFilters} from '../../cityArea/selectors';
import {createPollEpic} from '../../helpers/createPollEpic';
import {createRetryEpic} from '../../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {
  getDeploymentSpotPhotosAsyncAction,
  getDeploymentSpotsAsyncAction,
  getDeploymentSpotsPollingStart,
  getDeploymentSpotsPollingStop,
  lockSpotAsyncAction,
  markSpotAsFullAsyncAction,
  removeSelectedSpotAction,
  selectedSpotChangedAction,
  setSelectedSpotAction,
  type SpotRequest,
  unlockSpotAsyncAction,
} from './actions';
import {
  selectCurrentUserLockedSpot,
  selectDeploymentSpotsRequestPayload,
  selectSelectedSpotId,
  selectSpotDetails,
} from './selectors';

const getDeploymentSpotsPollingStartEpic = createPollEpic(getDeploymentSpotsAsyncAction, {
  start: [getDeploymentSpotsPollingStart],
  stop: [getDeploymentSpotsPollingStop],
  periodMs: () => appConfig.deploymentSpotPollingInterval,
  payload: request => request,
});

const getDeploymentSpotsEpic = createRequestEpic(getDeploymentSpotsAsyncAction, (payload, {serverApi}, state) =>
  serverApi.rentalOpsDeploymentSpot.deploymentSpotGetSpots({
    // If a screen passes no filters, use the map's filters. That screen and the map share one spot list, and the map
    // would report any additional spots as new.
    filters: payload?.filters ?? selectCityAreasFilters(state),
    request_cluster_info: true,
  }),
);

/**
 * Selects the spot that the worker has locked, even after an app restart. Workers can't use other spots until they
 * unlock it.
 */
const selectOwnLockedSpotEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getDeploymentSpotsAsyncAction.success),
    mergeMap(() => {
      const spot = selectCurrentUserLockedSpot(state$.value);
      return spot && spot.id !== selectSelectedSpotId(state$.value) ? [setSelectedSpotAction(spot)] : [];
    }),
  );

const watchSelectedSpotEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(setSelectedSpotAction, removeSelectedSpotAction),
    map(() => selectSelectedSpotId(state$.value)),
    distinctUntilChanged(),
    map(() => selectedSpotChangedAction()),
  );

const spotWriteEpicOptions = {
  getTargetNames: ({spot_id}: SpotRequest, state: RootState) => [
    selectSpotDetails(state, spot_id)?.name ?? String(spot_id),
  ],
  reload: (_payload: SpotRequest, state: RootState) => [
    getDeploymentSpotsAsyncAction.request(selectDeploymentSpotsRequestPayload(state)),
  ],
};

const lockSpotEpic = createRequestEpic(
  lockSpotAsyncAction,
  async ({spot_id}, {serverApi}) => ({
    spot_id,
    spot_block: (await serverApi.rentalOpsDeploymentSpot.deploymentSpotLockSpotForCharger({spot_id})).spot_block,
  }),
  spotWriteEpicOptions,
);

const unlockSpotEpic = createRequestEpic(
  unlockSpotAsyncAction,
  async ({spot_id}, {serverApi}) => {
    await serverApi.rentalOpsDeploymentSpot.deploymentSpotUnlockSpotForCharger({spot_id});
    return {spot_id};
  },
  spotWriteEpicOptions,
);

const markSpotAsFullEpic = createRequestEpic(
  markSpotAsFullAsyncAction,
  async ({spot_id}, {serverApi}) => {
    await serverApi.rentalOpsDeploymentSpot.deploymentSpotBlockSpotAsOccupied({spot_id});
    return {spot_id};
  },
  spotWriteEpicOptions,
);

export const spotsEpic = combineEpics(
  getDeploymentSpotsPollingStartEpic,
  getDeploymentSpotsEpic,
  // Retry failed requests, because the task and photo maps load the spots only once instead of polling.
  createRetryEpic(getDeploymentSpotsAsyncAction),
  selectOwnLockedSpotEpic,
  watchSelectedSpotEpic,
  lockSpotEpic,
  unlockSpotEpic,
  markSpotAsFullEpic,
);

const getDeploymentSpotPhotosEpic = createRequestEpic(
  getDeploymentSpotPhotosAsyncAction,
  async ({spot_id}, {serverApi}) => ({
    spotId: spot_id,
    images: (await serverApi.rentalOpsDeploymentSpot.deploymentSpotGetSpotImages({spot_id})).images,
  }),
);

export const spotPhotosEpic = combineEpics(getDeploymentSpotPhotosEpic);
