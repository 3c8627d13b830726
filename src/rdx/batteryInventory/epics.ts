import {combineEpics} from 'redux-observable';

import {batteryInventoryReportsEpic} from './reports/epics';

export const batteryInventoryEpic = combineEpics(batteryInventoryReportsEpic);
