import {combineEpics} from 'redux-observable';

import {serviceIotErrorsEpic} from './iotErrors/epics';
import {serviceIotLogsEpic} from './iotLogs/epics';
import {licensePlateEpic} from './licensePlate/epics';
import {repairHistoryEpics} from './repairHistory/epics';
import {replaceQrPlateEpic} from './replaceQrPlate/epics';
import {reportVehicleInspectionEpic} from './reportVehicleInspection/epics';
import {menuEpic} from './serviceMenu/epics';
import {transitEpic} from './transit/epics';
import {
  pauseRepairEpic,
  putToChargeEpic,
  sendToWaitingForServiceEpic,
  startBeingServiceStateEpic,
  toCollectedStateEpic,
  vehicleIssueActionsEpic,
} from './transitions/epics';
import {vehicleTriageEpic} from './triage/epics';
import {getVehicleStateEpic, vehicleStateForRepairEpic} from './vehicleAndReports/epics';
import {vehicleIssueCategoriesWithSubcategoriesEpic} from './vehicleIssueCategories/epics';
import {vehicleManageOnHoldEpic} from './vehicleOnHold/epics';

/** The epics handle each action in this order. Changing it also changes the order of the actions that they dispatch. */
export const serviceEpic = combineEpics(
  serviceIotLogsEpic,
  serviceIotErrorsEpic,
  menuEpic,
  vehicleStateForRepairEpic,
  getVehicleStateEpic,
  replaceQrPlateEpic,
  toCollectedStateEpic,
  pauseRepairEpic,
  startBeingServiceStateEpic,
  sendToWaitingForServiceEpic,
  vehicleIssueCategoriesWithSubcategoriesEpic,
  reportVehicleInspectionEpic,
  vehicleIssueActionsEpic,
  vehicleManageOnHoldEpic,
  licensePlateEpic,
  putToChargeEpic,
  repairHistoryEpics,
  transitEpic,
  vehicleTriageEpic,
);
