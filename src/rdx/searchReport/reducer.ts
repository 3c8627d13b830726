import {combineReducers} from 'redux';

import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {createReducer, namedRequestHandlers, on} from '../helpers/reducers';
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

const initialList: ListSlice = {...initialCreateState, data: null};
const requestFields = {requestState: 'requestState', error: 'requestError'} as const;

const searchReportListReducer = createReducer(initialList, [
  ...namedRequestHandlers(initialList, loadSearchReportsAsyncAction, requestFields),
  on(loadSearchReportsAsyncAction.request, (state, {vehicle_uuid}) => ({
    ...state,
    requestVehicleUuid: vehicle_uuid,
    data: state.requestVehicleUuid === vehicle_uuid ? state.data : null,
  })),
  on(loadSearchReportsAsyncAction.success, (state, {reports}) => ({...state, data: reports ?? null})),
]);

const searchReportCreateReducer = createReducer(initialCreateState, [
  ...namedRequestHandlers(initialCreateState, createSearchReportAsyncAction, requestFields),
  on(createSearchReportAsyncAction.request, (state, {vehicle_uuid}) => ({...state, requestVehicleUuid: vehicle_uuid})),
  on(dismissCreateSearchReportErrorAction, state => ({...state, requestError: null})),
  on(clearCreateSearchReportStateAction, () => initialCreateState),
]);

export const searchReportReducer = combineReducers({list: searchReportListReducer, create: searchReportCreateReducer});
