import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectInspectionReportSlice = (state: RootState) => state.service.reportVehicleInspection;

export const selectIsReportVehicleInspectionInProgress = (state: RootState) =>
  selectInspectionReportSlice(state).requestState === NetworkRequestState.STARTED;
export const selectIsReportVehicleInspectionSucceed = (state: RootState) =>
  selectInspectionReportSlice(state).requestState === NetworkRequestState.SUCCESS;
export const selectReportVehicleInspectionError = (state: RootState) => selectInspectionReportSlice(state).requestError;
