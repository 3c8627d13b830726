import type {VehicleInspectionReport} from '../../../gen/didodoVazaz/records/VehicleInspectionReport';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  clearReportVehicleInspectionState,
  dismissReportVehicleInspectionErrorAction,
  reportVehicleInspectionAsyncAction,
} from './actions';

interface ReportVehicleInspectionSlice {
  requestState: NetworkRequestState;
  requestError: Error | null;
  requestPayload: VehicleInspectionReport | null;
}

const initialState: ReportVehicleInspectionSlice = {
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
  requestPayload: null,
};

export const reportVehicleInspectionReducer = createReducer(initialState, [
  on(reportVehicleInspectionAsyncAction.request, (_, requestPayload) => ({
    requestState: NetworkRequestState.STARTED,
    requestError: null,
    requestPayload,
  })),
  on(reportVehicleInspectionAsyncAction.success, state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  on(reportVehicleInspectionAsyncAction.failure, (state, requestError) => ({
    ...state,
    requestState: NetworkRequestState.ERROR,
    requestError,
  })),
  on(dismissReportVehicleInspectionErrorAction, state => ({...state, requestError: null})),
  on(clearReportVehicleInspectionState, () => initialState),
]);
