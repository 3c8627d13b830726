import {combineEpics} from 'redux-observable';

import {
  deployEpics,
  removeSelectedVehicleIfDeploymentSuccessEpic,
  showDeploymentErrorOnDeploymentFailureEpic,
  showUndoMessageIfDeploymentSuccessEpic,
  updateCollectedVehiclesListOnDeploymentSuccessEpic,
} from './deployEpics';
import {deploySessionEpic} from './deploySession/epics';
import {pollCollectedVehiclesEpics} from './pollCollectedVehiclesEpics';

/** One line for each part of the deployment; for every action they are served in this order. */
export const deploymentEpic = combineEpics(
  deployEpics,
  deploySessionEpic,
  pollCollectedVehiclesEpics,
  showUndoMessageIfDeploymentSuccessEpic,
  removeSelectedVehicleIfDeploymentSuccessEpic,
  updateCollectedVehiclesListOnDeploymentSuccessEpic,
  showDeploymentErrorOnDeploymentFailureEpic,
);
