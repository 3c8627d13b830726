import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const noReports: SearchReport[] = [];

const ifOf = <Slice extends {requestVehicleUuid?: string}>(slice: Slice, uuid: string): Slice | undefined =>
  slice.requestVehicleUuid === uuid ? slice : undefined;
const selectList = (state: RootState, uuid: string) => ifOf(state.searchReport.list, uuid);
const selectCreate = (state: RootState, uuid: string) => ifOf(state.searchReport.create, uuid);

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
