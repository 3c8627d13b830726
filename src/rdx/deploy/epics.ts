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

/** For each action, the epics run in this order. */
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
