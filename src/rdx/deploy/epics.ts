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

/** The epics handle each action in this order. Changing it also changes the order of the actions that they dispatch. */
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
