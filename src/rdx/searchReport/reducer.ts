import {combineReducers} from 'redux';

import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {createReducer, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {
  clearCreateSearchReportStateAction,
  createSearchReportAsyncAction,
  dismissCreateSearchReportErrorAction,
  loadSearchReportsAsyncAction,
} from './actions';

interface CreateSlice {
  requestState: NetworkRequestState;
  requestError: Error | null;
  /** The vehicle of the latest request: the slice answers for no other. */
  requestVehicleUuid?: string;
}

interface ListSlice extends CreateSlice {
  data: SearchReport[] | null;
}

const initialCreateState: CreateSlice = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null};

const searchReportListReducer = createReducer<ListSlice>({...initialCreateState, data: null}, [
  on(loadSearchReportsAsyncAction.request, ({requestVehicleUuid, data}, {vehicle_uuid}) => ({
    requestState: NetworkRequestState.STARTED,
    requestError: null,
    requestVehicleUuid: vehicle_uuid,
    data: requestVehicleUuid === vehicle_uuid ? data : null,
  })),
  on(loadSearchReportsAsyncAction.success, (state, {reports}) => ({
    ...state,
    requestState: NetworkRequestState.SUCCESS,
    data: reports ?? null,
  })),
  on(loadSearchReportsAsyncAction.failure, (state, requestError) => ({
    ...state,
    requestState: NetworkRequestState.ERROR,
    requestError,
  })),
]);

const searchReportCreateReducer = createReducer(initialCreateState, [
  on(createSearchReportAsyncAction.request, (_, {vehicle_uuid}) => ({
    requestState: NetworkRequestState.STARTED,
    requestError: null,
    requestVehicleUuid: vehicle_uuid,
  })),
  on(createSearchReportAsyncAction.success, state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  on(createSearchReportAsyncAction.failure, (state, requestError) => ({
    ...state,
    requestState: NetworkRequestState.ERROR,
    requestError,
  })),
  on(dismissCreateSearchReportErrorAction, state => ({...state, requestError: null})),
  on(clearCreateSearchReportStateAction, () => initialCreateState),
]);

export const searchReportReducer = combineReducers({list: searchReportListReducer, create: searchReportCreateReducer});
