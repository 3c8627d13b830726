import {combineReducers} from 'redux';

import {reportVehicleInspectionReducer} from './reportVehicleInspection/reducer';
import {sparePartsReducer} from './spareParts/reducer';
import {
  beingServicedRequestErrorReducer,
  beingServicedStateReducer,
  pauseRepairReducer,
  putToChargeReducer,
  sendToWaitingForServiceErrorReducer,
  sendToWaitingForServiceReducer,
  toCollectedReducer,
  vehicleIssueActionsReducer,
} from './transitions/reducer';
import {vehicleTriageReducer} from './triage/reducer';
import {vehicleStateForRepairErrorReducer, vehicleStateForRepairReducer} from './vehicleAndReports/reducer';
import {vehicleIssueCategoriesWithSubcategoriesReducer} from './vehicleIssueCategories/reducer';

const serviceUiReducer = combineReducers({
  beingServicedRequestError: beingServicedRequestErrorReducer,
  vehicleStateForRepairError: vehicleStateForRepairErrorReducer,
  sendToWaitingForServiceError: sendToWaitingForServiceErrorReducer,
});

/** One line for each feature of the workshop. */
export const serviceReducer = combineReducers({
  vehicleAndReports: vehicleStateForRepairReducer,
  beingServicedState: beingServicedStateReducer,
  toCollectedState: toCollectedReducer,
  sendToWaitingForServiceState: sendToWaitingForServiceReducer,
  ui: serviceUiReducer,
  pauseRepair: pauseRepairReducer,
  vehicleIssueCategoriesWithSubcategories: vehicleIssueCategoriesWithSubcategoriesReducer,
  reportVehicleInspection: reportVehicleInspectionReducer,
  vehicleIssueActions: vehicleIssueActionsReducer,
  putToCharge: putToChargeReducer,
  triage: vehicleTriageReducer,
  spareParts: sparePartsReducer,
});

export type ServiceSlice = ReturnType<typeof serviceReducer>;
