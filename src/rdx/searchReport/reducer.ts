import {combineReducers} from 'redux';

import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {createFormRequestReducer} from '../reportFiling/formRequest';
import {
  createSearchReportAsyncAction,
  dismissCreateSearchReportErrorAction,
  loadSearchReportsAsyncAction,
} from './actions';

interface SearchReportListSlice {
  requestState: NetworkRequestState;
  requestError: Error | null;
  /** Code of the vehicle in the latest request. The slice never contains data for another vehicle. */
  requestVehicleUuid?: string;
  data: SearchReport[] | null;
}

const initialSearchReportListState: SearchReportListSlice = {
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
  data: null,
};

const searchReportListReducer = createReducer(initialSearchReportListState, [
  ...createRequestFieldHandlers(initialSearchReportListState, loadSearchReportsAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(loadSearchReportsAsyncAction.request, (state, {vehicle_uuid}) => ({
    ...state,
    requestVehicleUuid: vehicle_uuid,
    data: state.requestVehicleUuid === vehicle_uuid ? state.data : null,
  })),
  on(loadSearchReportsAsyncAction.success, (state, {reports}) => ({...state, data: reports ?? null})),
]);

const searchReportCreateReducer = createFormRequestReducer(
  createSearchReportAsyncAction,
  dismissCreateSearchReportErrorAction,
);

export const searchReportReducer = combineReducers({list: searchReportListReducer, create: searchReportCreateReducer});
