import {combineReducers} from 'redux';

import {vehicleStateForRepairErrorReducer, vehicleStateForRepairReducer} from './vehicleAndReports/reducer';

/** One line for each feature of the workshop. */
export const serviceReducer = combineReducers({
  vehicleAndReports: vehicleStateForRepairReducer,
  ui: combineReducers({
    vehicleStateForRepairError: vehicleStateForRepairErrorReducer,
  }),
});

export type ServiceSlice = ReturnType<typeof serviceReducer>;
