import type {VehicleInspectionReport} from '../../../gen/didodoVazaz/records/VehicleInspectionReport';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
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
  ...createRequestFieldHandlers(initialState, reportVehicleInspectionAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(reportVehicleInspectionAsyncAction.request, (state, requestPayload) => ({...state, requestPayload})),
  on(dismissReportVehicleInspectionErrorAction, state => ({...state, requestError: null})),
  on(clearReportVehicleInspectionState, () => initialState),
]);
