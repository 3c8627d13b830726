import {combineEpics} from 'redux-observable';

import {appConfig} from '../../../app/config/appConfig';
import {selectCityAreasFilters} from '../../cityArea/selectors';
import {createPollEpic} from '../../helpers/createPollEpic';
import {createRequestEpic} from '../../helpers/epics';
import {
  getDeploymentSpotPhotosAsyncAction,
  getDeploymentSpotsAsyncAction,
  getDeploymentSpotsPollingStart,
  getDeploymentSpotsPollingStop,
  lockSpotAsyncAction,
  markSpotAsFullAsyncAction,
  unlockSpotAsyncAction,
} from './actions';

const getDeploymentSpotsPollingStartEpic = createPollEpic(getDeploymentSpotsAsyncAction, {
  start: [getDeploymentSpotsPollingStart],
  stop: [getDeploymentSpotsPollingStop],
  period: () => appConfig.deploymentSpotPollingInterval,
  payload: request => request,
});

const getDeploymentSpotsEpic = createRequestEpic(getDeploymentSpotsAsyncAction, (payload, {serverApi}, state) =>
  serverApi.rentalOpsDeploymentSpot.deploymentSpotGetSpots({
    // A screen without filters shares its list with the map, which would announce the rest as new spots.
    filters: payload?.filters ?? selectCityAreasFilters(state),
    request_cluster_info: true,
  }),
);

const lockSpotEpic = createRequestEpic(lockSpotAsyncAction, async ({spot_id}, {serverApi}) => ({
  spot_id,
  spot_block: (await serverApi.rentalOpsDeploymentSpot.deploymentSpotLockSpotForCharger({spot_id})).spot_block,
}));

const unlockSpotEpic = createRequestEpic(unlockSpotAsyncAction, async ({spot_id}, {serverApi}) => {
  await serverApi.rentalOpsDeploymentSpot.deploymentSpotUnlockSpotForCharger({spot_id});
  return {spot_id};
});

const markSpotAsFullEpic = createRequestEpic(markSpotAsFullAsyncAction, ({spot_id}, {serverApi}) =>
  serverApi.rentalOpsDeploymentSpot.deploymentSpotBlockSpotAsOccupied({spot_id}),
);

export const spotsEpic = combineEpics(
  getDeploymentSpotsPollingStartEpic,
  getDeploymentSpotsEpic,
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
