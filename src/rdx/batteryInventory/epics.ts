import {combineEpics} from 'redux-observable';

import {batteryInventoryBatteryStatesEpic} from './batteryStates/epics';
import {batteryInventoryReportsEpic} from './reports/epics';

export const batteryInventoryEpic = combineEpics(batteryInventoryReportsEpic, batteryInventoryBatteryStatesEpic);
