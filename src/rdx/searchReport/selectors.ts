import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const emptySearchReports: SearchReport[] = [];

/** Returns undefined if the stored list belongs to another vehicle. */
function selectSearchReportListForVehicle({searchReport: {list}}: RootState, uuid: string) {
  return list.requestVehicleUuid === uuid ? list : undefined;
}

/** Returns undefined if the last report was for another vehicle. */
function selectSearchReportRequestForVehicle({searchReport: {create}}: RootState, uuid: string) {
  return create.requestPayload?.vehicle_uuid === uuid ? create : undefined;
}

export const selectVehicleSearchReports = (state: RootState, uuid: string) =>
  selectSearchReportListForVehicle(state, uuid)?.data ?? emptySearchReports;
export function selectIsVehicleSearchReportsLoaded(state: RootState, uuid: string): boolean {
  const requestState = selectSearchReportListForVehicle(state, uuid)?.requestState;
  return requestState === NetworkRequestState.SUCCESS || requestState === NetworkRequestState.ERROR;
}
export const selectVehicleSearchReportsError = (state: RootState, uuid: string) =>
  selectSearchReportListForVehicle(state, uuid)?.requestError;

export const selectIsVehicleSearchReportCreating = (state: RootState, uuid: string) =>
  selectSearchReportRequestForVehicle(state, uuid)?.requestState === NetworkRequestState.STARTED;
export const selectIsVehicleSearchReportCreated = (state: RootState, uuid: string) =>
  selectSearchReportRequestForVehicle(state, uuid)?.requestState === NetworkRequestState.SUCCESS;
export const selectVehicleSearchReportCreateError = (state: RootState, uuid: string) =>
  selectSearchReportRequestForVehicle(state, uuid)?.requestError;
