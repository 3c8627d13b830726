import {combineEpics} from 'redux-observable';

import {batteryInventoryBatteryStatesEpic} from './batteryStates/epics';
import {batteryMaintenanceEpic} from './maintenance/epics';
import {batteryInventoryReportsEpic} from './reports/epics';

export const batteryInventoryEpic = combineEpics(
  batteryInventoryReportsEpic,
  batteryInventoryBatteryStatesEpic,
  batteryMaintenanceEpic,
);
