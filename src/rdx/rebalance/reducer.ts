import {combineReducers} from 'redux';

import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {
  evaluateRebalanceTaskFailConditionAsyncAction,
  type RebalanceCheckRequest,
  type RebalanceTaskFailConditions,
} from './actions';

interface TaskFailConditionsSlice {
  requestState: NetworkRequestState;
  requestPayload: RebalanceCheckRequest | null;
  /** Result of the last successful check. Kept while the next check is in flight. */
  requestResponse: RebalanceTaskFailConditions | null;
}

const initialState: TaskFailConditionsSlice = {
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestPayload: null,
  requestResponse: null,
};

export const taskFailConditionsReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, evaluateRebalanceTaskFailConditionAsyncAction, {
    requestState: 'requestState',
  }),
  on(evaluateRebalanceTaskFailConditionAsyncAction.request, (state, requestPayload) => ({...state, requestPayload})),
  on(evaluateRebalanceTaskFailConditionAsyncAction.success, (state, requestResponse) => ({...state, requestResponse})),
]);

export const rebalanceReducer = combineReducers({taskFailConditions: taskFailConditionsReducer});
