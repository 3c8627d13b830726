import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const noReports: SearchReport[] = [];

/** Nothing when the list, or the form, is about another vehicle. */
function selectList({searchReport: {list}}: RootState, uuid: string) {
  return list.requestVehicleUuid === uuid ? list : undefined;
}
function selectCreate({searchReport: {create}}: RootState, uuid: string) {
  return create.requestPayload?.vehicle_uuid === uuid ? create : undefined;
}

export const selectVehicleSearchReports = (state: RootState, uuid: string) =>
  selectList(state, uuid)?.data ?? noReports;
export function selectIsVehicleSearchReportsLoaded(state: RootState, uuid: string): boolean {
  const requestState = selectList(state, uuid)?.requestState;
  return requestState === NetworkRequestState.SUCCESS || requestState === NetworkRequestState.ERROR;
}
export const selectVehicleSearchReportsError = (state: RootState, uuid: string) =>
  selectList(state, uuid)?.requestError;

export const selectIsVehicleSearchReportCreating = (state: RootState, uuid: string) =>
  selectCreate(state, uuid)?.requestState === NetworkRequestState.STARTED;
export const selectIsVehicleSearchReportCreated = (state: RootState, uuid: string) =>
  selectCreate(state, uuid)?.requestState === NetworkRequestState.SUCCESS;
export const selectVehicleSearchReportCreateError = (state: RootState, uuid: string) =>
  selectCreate(state, uuid)?.requestError;
