import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {createReducer, on} from '../../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../../helpers/requestState';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairClearVehicleUuidAction,
  onStreetRepairCompleteAsyncAction,
  onStreetRepairFailAsyncAction,
  onStreetRepairIssueGetListAsyncAction,
  onStreetRepairSetVehicleUuidAction,
  onStreetRepairStartAsyncAction,
} from './actions';

const vehicleUuidReducer = createReducer<string | null>(null, [
  on(onStreetRepairSetVehicleUuidAction, (_, uuid) => uuid),
  on(onStreetRepairClearVehicleUuidAction, () => null),
]);

/** A new request drops what the one before it has brought. */
const makeCommonRequestReducer = <Request, Success>({
  request,
  success,
  failure,
  clearOn,
}: AsyncActionCreators<Request, Success, Error>) =>
  createReducer<Omit<RequestSlice<Success>, 'requestPayload'>>(initialRequestState, [
    on(request, () => ({requestState: NetworkRequestState.STARTED})),
    on(success, (state, data) => ({
      ...state,
      requestState: NetworkRequestState.SUCCESS,
      ...(data !== undefined && {data}),
    })),
    on(failure, (state, requestError) => ({...state, requestState: NetworkRequestState.ERROR, requestError})),
    {types: clearOn.map(({type}) => type), handle: () => initialRequestState},
  ]);

export const onStreetRepairReducer = combineReducers({
  vehicleUuid: vehicleUuidReducer,
  issues: makeCommonRequestReducer(onStreetRepairIssueGetListAsyncAction),
  start: makeCommonRequestReducer(onStreetRepairStartAsyncAction),
  fail: makeCommonRequestReducer(onStreetRepairFailAsyncAction),
  cancel: makeCommonRequestReducer(onStreetRepairCancelAsyncAction),
  complete: makeCommonRequestReducer(onStreetRepairCompleteAsyncAction),
});
