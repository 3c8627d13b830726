import {combineReducers} from 'redux';

import {pollCollectedVehiclesReducer} from './collectedVehicles/reducer';
import {deploySessionReducer} from './deploySession/reducer';
import {deploymentErrorReducer, deploymentReducer} from './deployVehicle/reducer';
import {deploymentSpotsReducer, photosBySpotIdReducer} from './spots/reducer';

export const deploymentStateReducer = combineReducers({
  deploy: deploymentReducer,
  deploySession: deploySessionReducer,
  pollCollectedVehicles: pollCollectedVehiclesReducer,
  spots: deploymentSpotsReducer,
  spotPhotosById: photosBySpotIdReducer,
  ui: combineReducers({deploymentError: deploymentErrorReducer}),
});
