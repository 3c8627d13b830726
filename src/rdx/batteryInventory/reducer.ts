import {combineReducers} from 'redux';

import {batteryInventoryBatteryStatesReducer} from './batteryStates/reducer';
import {batteryMaintenanceReducer} from './maintenance/reducer';
import {batteryInventoryReportsReducer} from './reports/reducer';

export const batteryInventoryReducer = combineReducers({
  reports: batteryInventoryReportsReducer,
  batteryStates: batteryInventoryBatteryStatesReducer,
  maintenance: batteryMaintenanceReducer,
});
