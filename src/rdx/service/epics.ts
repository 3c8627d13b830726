import {combineEpics} from 'redux-observable';

import {reportVehicleInspectionEpic} from './reportVehicleInspection/epics';
import {
  pauseRepairEpic,
  putToChargeEpic,
  sendToWaitingForServiceEpic,
  startBeingServiceStateEpic,
  toCollectedStateEpic,
  vehicleIssueActionsEpic,
} from './transitions/epics';
import {vehicleTriageEpic} from './triage/epics';
import {getVehicleStateEpic, updateVehicleServiceStateEpic, vehicleStateForRepairEpic} from './vehicleAndReports/epics';
import {vehicleIssueCategoriesWithSubcategoriesEpic} from './vehicleIssueCategories/epics';

/** One line for each feature of the workshop; for every action they are served in this order. */
export const serviceEpic = combineEpics(
  vehicleStateForRepairEpic,
  updateVehicleServiceStateEpic,
  getVehicleStateEpic,
  toCollectedStateEpic,
  pauseRepairEpic,
  startBeingServiceStateEpic,
  sendToWaitingForServiceEpic,
  vehicleIssueCategoriesWithSubcategoriesEpic,
  reportVehicleInspectionEpic,
  vehicleIssueActionsEpic,
  putToChargeEpic,
  vehicleTriageEpic,
);
