import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {initialRequestState, type RequestSlice} from '../../helpers/requestState';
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

/** A new request clears the previous response. */
const makeCommonRequestReducer = <Request, Success>(asyncAction: AsyncActionCreators<Request, Success>) => {
  const initialState: RequestSlice<Success> = initialRequestState;
  return createReducer(
    initialState,
    createRequestFieldHandlers(initialState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
      response: 'data',
      shouldResetResponse: true,
    }),
  );
};

export const onStreetRepairReducer = combineReducers({
  vehicleUuid: vehicleUuidReducer,
  issues: makeCommonRequestReducer(onStreetRepairIssueGetListAsyncAction),
  start: makeCommonRequestReducer(onStreetRepairStartAsyncAction),
  fail: makeCommonRequestReducer(onStreetRepairFailAsyncAction),
  cancel: makeCommonRequestReducer(onStreetRepairCancelAsyncAction),
  complete: makeCommonRequestReducer(onStreetRepairCompleteAsyncAction),
});
