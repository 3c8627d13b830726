import type {BodyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type ServiceEndpoints = typeof serviceEndpoints;

interface VehicleUuidRequest {
  vehicleUuid: string;
}

// The success payload of `beingServicedAsyncActions` and `sendToWaitingForServiceAsyncAction` is the vehicle's UUID.
export const beingServicedAsyncActions = createAsyncAction<VehicleUuidRequest, string>(
  '@service/REQUEST_BEING_SERVICED_START',
  {failureTitle: $tk.views.RepairCardScreen.startRepairButtonTitle, perVehicle: true},
);
export const beingServicedReset = createAction('@service/BEING_SERVICED_RESET');
export const beingServicedDismissErrorAction = createAction('@service/REQUEST_BEING_SERVICED_DISMISS_ERROR');

export const sendToWaitingForServiceAsyncAction = createAsyncAction<VehicleUuidRequest, string>(
  '@service/REQUEST_PUT_TO_SERVICE_START',
  {failureTitle: $tk.views.RepairCardScreen.sendToServiceButtonTitle, perVehicle: true},
);
export const sendToWaitingForServiceResetAction = createAction('@service/REPORT_PROBLEM_RESET');
export const sendToWaitingForServiceDismissErrorAction = createAction('@service/REPORT_PROBLEM_DISMISS_ERROR');

export const toCollectedResetAction = createAction('@service/TO_COLLECTED_RESET');
/** Ends the current repair. There's no payload, because the state contains the vehicle under repair. */
export const toCollectedV2AsyncAction = createAsyncAction<void, unknown>('@service/TO_COLLECTED_V2_START', {
  resetOn: [toCollectedResetAction],
  failureTitle: $tk.views.RepairCardScreen.endRepairButtonTitle,
  perVehicle: true,
});
export const dismissToCollectedV2ErrorAction = createAction('@service/TO_COLLECTED_V2_DISMISS_ERROR');

export const dismissPauseRepairStateAction = createAction('@service/DISMISS_REPAIR_REQUEST_STATE');
export const pauseRepairAction = createAsyncAction<{vehicle_uuid: string}, unknown>(
  '@service/PAUSE_REPAIR_REQUEST_START',
  {
    resetOn: [dismissPauseRepairStateAction],
    failureTitle: $tk.views.PauseRepairSummaryScreen.buttonTitle,
    perVehicle: true,
  },
);

export const clearPutToChargeStateAction = createAction('@service/CLEAR_PUT_TO_CHARGE_STATE');
export const putToChargeAsyncActions = createAsyncAction<
  BodyOf<ServiceEndpoints['serviceMarkWaitingForCharge']>,
  unknown
>('@service/PUT_TO_CHARGE_START', {
  resetOn: [clearPutToChargeStateAction],
  failureTitle: $tk.views.SafetyCheck.vehicleIsFineButton,
  perVehicle: true,
});

export const clearRemoveVehicleIssueReportStateAction = createAction(
  '@service/CLEAR_REMOVE_VEHICLE_ISSUE_REPORT_STATE',
);
export const removeVehicleIssueReportAsyncAction = createAsyncAction<
  BodyOf<ServiceEndpoints['serviceRejectIssue']>,
  unknown
>('@service/REMOVE_VEHICLE_ISSUE_REPORT_START', {
  resetOn: [clearRemoveVehicleIssueReportStateAction],
  failureTitle: $tk.views.VehicleCard.reportedIssues,
  perVehicle: true,
});

export const clearResolveVehicleIssueReportStateAction = createAction(
  '@service/CLEAR_RESOLVE_VEHICLE_ISSUE_REPORT_STATE',
);
export const resolveVehicleIssueReportAsyncAction = createAsyncAction<
  BodyOf<ServiceEndpoints['serviceResolveIssue']>,
  unknown
>('@service/RESOLVE_VEHICLE_ISSUE_REPORT_START', {
  resetOn: [clearResolveVehicleIssueReportStateAction],
  failureTitle: $tk.views.VehicleCard.reportedIssues,
  perVehicle: true,
});
