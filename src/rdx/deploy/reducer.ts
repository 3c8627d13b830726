import {combineReducers} from 'redux';

import {deploymentErrorReducer, deploymentReducer} from './deploymentReducer';
import {deploySessionReducer} from './deploySession/reducer';
import {pollCollectedVehiclesReducer} from './pollCollectedVehiclesReducer';

/** One line for each part of the deployment. */
export const deploymentStateReducer = combineReducers({
  deploy: deploymentReducer,
  deploySession: deploySessionReducer,
  pollCollectedVehicles: pollCollectedVehiclesReducer,
  ui: combineReducers({deploymentError: deploymentErrorReducer}),
});
