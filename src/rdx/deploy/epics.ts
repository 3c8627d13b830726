import {combineEpics} from 'redux-observable';

import {pollCollectedVehiclesEpics} from './collectedVehicles/epics';
import {deploySessionEpic} from './deploySession/epics';
import {
  deployEpics,
  removeSelectedVehicleIfDeploymentSuccessEpic,
  showDeploymentErrorOnDeploymentFailureEpic,
  showUndoMessageIfDeploymentSuccessEpic,
  updateCollectedVehiclesListOnDeploymentSuccessEpic,
} from './deployVehicle/epics';
import {spotPhotosEpic, spotsEpic} from './spots/epics';

/**
 * Keep this order. Each action passes through the epics one after another, so reordering them would also reorder the
 * actions that they dispatch.
 */
export const deploymentEpic = combineEpics(
  deployEpics,
  deploySessionEpic,
  pollCollectedVehiclesEpics,
  spotsEpic,
  spotPhotosEpic,
  showUndoMessageIfDeploymentSuccessEpic,
  removeSelectedVehicleIfDeploymentSuccessEpic,
  updateCollectedVehiclesListOnDeploymentSuccessEpic,
  showDeploymentErrorOnDeploymentFailureEpic,
);
