import {combineReducers} from 'redux';

import {createReducer, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {
  evaluateRebalanceTaskFailConditionAsyncAction,
  type RebalanceCheckRequest,
  type RebalanceTaskFailConditions,
  resetRebalanceTaskFailConditionAction,
} from './actions';

interface TaskFailConditionsSlice {
  requestState: NetworkRequestState;
  requestPayload: RebalanceCheckRequest | null;
  /** Of the last check that was answered. */
  requestResponse: RebalanceTaskFailConditions | null;
}

const initialState: TaskFailConditionsSlice = {
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestPayload: null,
  requestResponse: null,
};

const {request, success, failure} = evaluateRebalanceTaskFailConditionAsyncAction;

export const taskFailConditionsReducer = createReducer(initialState, [
  on(request, (state, requestPayload) => ({...state, requestPayload, requestState: NetworkRequestState.STARTED})),
  on(success, (state, requestResponse) => ({...state, requestResponse, requestState: NetworkRequestState.SUCCESS})),
  on(failure, state => ({...state, requestState: NetworkRequestState.ERROR})),
  on(resetRebalanceTaskFailConditionAction, () => initialState),
]);

export const rebalanceReducer = combineReducers({taskFailConditions: taskFailConditionsReducer});
