import type {BodyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type Endpoints = typeof serviceEndpoints;

interface VehicleRequest {
  vehicleUuid: string;
}

// Both answer with the vehicle's uuid.
export const beingServicedAsyncActions = createAsyncAction<VehicleRequest, string>(
  '@service/REQUEST_BEING_SERVICED_START',
  {title: $tk.views.RepairCardScreen.startRepairButtonTitle, perVehicle: true},
);
export const beingServicedReset = createAction('@service/BEING_SERVICED_RESET');
export const beingServicedDismissErrorAction = createAction('@service/REQUEST_BEING_SERVICED_DISMISS_ERROR');

export const sendToWaitingForServiceAsyncAction = createAsyncAction<VehicleRequest, string>(
  '@service/REQUEST_PUT_TO_SERVICE_START',
  {title: $tk.views.RepairCardScreen.sendToServiceButtonTitle, perVehicle: true},
);
export const sendToWaitingForServiceResetAction = createAction('@service/REPORT_PROBLEM_RESET');
export const sendToWaitingForServiceDismissErrorAction = createAction('@service/REPORT_PROBLEM_DISMISS_ERROR');

export const toCollectedResetAction = createAction('@service/TO_COLLECTED_RESET');
/** Ends the repair of the vehicle that is under repair at that moment. */
export const toCollectedV2AsyncAction = createAsyncAction<void, unknown>('@service/TO_COLLECTED_V2_START', {
  clearOn: [toCollectedResetAction],
  title: $tk.views.RepairCardScreen.endRepairButtonTitle,
  perVehicle: true,
});
export const dismissToCollectedV2ErrorAction = createAction('@service/TO_COLLECTED_V2_DISMISS_ERROR');

export const dismissPauseRepairStateAction = createAction('@service/DISMISS_REPAIR_REQUEST_STATE');
export const pauseRepairAction = createAsyncAction<{vehicle_uuid: string}, unknown>(
  '@service/PAUSE_REPAIR_REQUEST_START',
  {
    clearOn: [dismissPauseRepairStateAction],
    title: $tk.views.PauseRepairSummaryScreen.buttonTitle,
    perVehicle: true,
  },
);

export const clearPutToChargeStateAction = createAction('@service/CLEAR_PUT_TO_CHARGE_STATE');
export const putToChargeAsyncActions = createAsyncAction<BodyOf<Endpoints['serviceMarkWaitingForCharge']>, unknown>(
  '@service/PUT_TO_CHARGE_START',
  {clearOn: [clearPutToChargeStateAction], title: $tk.actions.vehicleIsFine, perVehicle: true},
);

export const clearRemoveVehicleIssueReportStateAction = createAction(
  '@service/CLEAR_REMOVE_VEHICLE_ISSUE_REPORT_STATE',
);
export const removeVehicleIssueReportAsyncAction = createAsyncAction<BodyOf<Endpoints['serviceRejectIssue']>, unknown>(
  '@service/REMOVE_VEHICLE_ISSUE_REPORT_START',
  {clearOn: [clearRemoveVehicleIssueReportStateAction], title: $tk.views.VehicleCard.reportedIssues, perVehicle: true},
);

export const clearResolveVehicleIssueReportStateAction = createAction(
  '@service/CLEAR_RESOLVE_VEHICLE_ISSUE_REPORT_STATE',
);
export const resolveVehicleIssueReportAsyncAction = createAsyncAction<
  BodyOf<Endpoints['serviceResolveIssue']>,
  unknown
>('@service/RESOLVE_VEHICLE_ISSUE_REPORT_START', {
  clearOn: [clearResolveVehicleIssueReportStateAction],
  title: $tk.views.VehicleCard.reportedIssues,
  perVehicle: true,
});
