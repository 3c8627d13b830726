import {combineReducers} from 'redux';

import {deploymentErrorReducer, deploymentReducer} from './deploymentReducer';
import {deploySessionReducer} from './deploySession/reducer';
import {pollCollectedVehiclesReducer} from './pollCollectedVehiclesReducer';
import {deploymentSpotsReducer, spotPhotosByIdReducer} from './spots/reducer';

/** One line for each part of the deployment. */
export const deploymentStateReducer = combineReducers({
  deploy: deploymentReducer,
  deploySession: deploySessionReducer,
  pollCollectedVehicles: pollCollectedVehiclesReducer,
  spots: deploymentSpotsReducer,
  spotPhotosById: spotPhotosByIdReducer,
  ui: combineReducers({deploymentError: deploymentErrorReducer}),
});
