import type {VehicleInspectionReport} from '../../../gen/didodoVazaz/records/VehicleInspectionReport';
import {createAction, createAsyncAction} from '../../helpers/actions';

/** The success payload is the vehicle's UUID. */
export const reportVehicleInspectionAsyncAction = createAsyncAction<VehicleInspectionReport, string>(
  '@service/REPORT_VEHICLE_INSPECTION_START',
  {failureTitle: $tk.views.VehicleInspectionReportScreen.title, perVehicle: true},
);
export const dismissReportVehicleInspectionErrorAction = createAction(
  '@service/REPORT_VEHICLE_INSPECTION_DISMISS_ERROR',
);
/** Doesn't cancel a pending report. The vehicle is still reloaded when the report succeeds. */
export const clearReportVehicleInspectionState = createAction('@service/CLEAR_REPORT_VEHICLE_INSPECTION_STATE');
