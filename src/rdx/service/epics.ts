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
import {
  getVehicleStateEpic,
  reloadVehicleStateAfterIssueChangeEpic,
  vehicleStateForRepairEpic,
} from './vehicleAndReports/epics';
import {vehicleIssueCategoriesWithSubcategoriesEpic} from './vehicleIssueCategories/epics';
import {vehicleManageOnHoldEpic} from './vehicleOnHold/epics';

/**
 * Keep this order. Each action passes through the epics one after another, so reordering them would also reorder the
 * actions that they dispatch.
 */
export const serviceEpic = combineEpics(
  serviceIotLogsEpic,
  serviceIotErrorsEpic,
  menuEpic,
  vehicleStateForRepairEpic,
  getVehicleStateEpic,
  reloadVehicleStateAfterIssueChangeEpic,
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
