import {combineReducers} from 'redux';

import {keepStatePerVehicle} from '../helpers/focusedVehicle';
import {iotErrorsReducer} from './iotErrors/reducer';
import {iotLogsReducer} from './iotLogs/reducer';
import {licensePlateReducer} from './licensePlate/reducer';
import {repairHistoryReducer} from './repairHistory/reducer';
import {replaceQRPlateReducer} from './replaceQrPlate/reducer';
import {reportVehicleInspectionReducer} from './reportVehicleInspection/reducer';
import {serviceMenuReducer} from './serviceMenu/reducer';
import {sparePartsReducer} from './spareParts/reducer';
import {transitVehiclesReducer} from './transit/reducer';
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
import {vehicleOnHoldReducer} from './vehicleOnHold/reducer';

const serviceUiReducer = combineReducers({
  beingServicedRequestError: keepStatePerVehicle(beingServicedRequestErrorReducer),
  vehicleStateForRepairError: vehicleStateForRepairErrorReducer,
  sendToWaitingForServiceError: keepStatePerVehicle(sendToWaitingForServiceErrorReducer),
  serviceMenu: serviceMenuReducer,
});

export const serviceReducer = combineReducers({
  vehicleAndReports: vehicleStateForRepairReducer,
  beingServicedState: keepStatePerVehicle(beingServicedStateReducer),
  toCollectedState: keepStatePerVehicle(toCollectedReducer),
  sendToWaitingForServiceState: keepStatePerVehicle(sendToWaitingForServiceReducer),
  repairHistoryState: repairHistoryReducer,
  ui: serviceUiReducer,
  iotLogs: iotLogsReducer,
  iotErrors: iotErrorsReducer,
  spareParts: sparePartsReducer,
  replaceQrPlate: replaceQRPlateReducer,
  pauseRepair: keepStatePerVehicle(pauseRepairReducer),
  vehicleIssueCategoriesWithSubcategories: vehicleIssueCategoriesWithSubcategoriesReducer,
  reportVehicleInspection: keepStatePerVehicle(reportVehicleInspectionReducer),
  vehicleIssueActions: vehicleIssueActionsReducer,
  vehicleOnHold: vehicleOnHoldReducer,
  licensePlate: licensePlateReducer,
  putToCharge: putToChargeReducer,
  transit: transitVehiclesReducer,
  triage: vehicleTriageReducer,
});
