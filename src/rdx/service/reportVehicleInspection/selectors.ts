import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectReport = (state: RootState) => state.service.reportVehicleInspection;

export const selectIsReportVehicleInspectionInProgress = (state: RootState) =>
  selectReport(state).requestState === NetworkRequestState.STARTED;
export const selectIsReportVehicleInspectionSucceed = (state: RootState) =>
  selectReport(state).requestState === NetworkRequestState.SUCCESS;
export const selectReportVehicleInspectionError = (state: RootState) => selectReport(state).requestError;
