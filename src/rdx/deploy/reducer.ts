import {combineReducers} from 'redux';

import {deploymentErrorReducer, deploymentReducer} from './deploymentReducer';
import {pollCollectedVehiclesReducer} from './pollCollectedVehiclesReducer';

/** One line for each part of the deployment. */
export const deploymentStateReducer = combineReducers({
  deploy: deploymentReducer,
  pollCollectedVehicles: pollCollectedVehiclesReducer,
  ui: combineReducers({deploymentError: deploymentErrorReducer}),
});
