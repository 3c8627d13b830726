import type {VehicleInspectionReport} from '../../../gen/didodoVazaz/records/VehicleInspectionReport';
import {createAction, createAsyncAction} from '../../helpers/actions';

/** The success names the vehicle by its code. */
export const reportVehicleInspectionAsyncAction = createAsyncAction<VehicleInspectionReport, string>(
  '@service/REPORT_VEHICLE_INSPECTION_START',
  {failureTitle: $tk.views.VehicleInspectionReportScreen.title, perVehicle: true},
);
export const dismissReportVehicleInspectionErrorAction = createAction(
  '@service/REPORT_VEHICLE_INSPECTION_DISMISS_ERROR',
);
/** A report that is on its way goes on, and the vehicle is loaded again after it. */
export const clearReportVehicleInspectionState = createAction('@service/CLEAR_REPORT_VEHICLE_INSPECTION_STATE');
