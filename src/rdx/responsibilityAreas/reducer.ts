import {combineReducers, type Reducer} from 'redux';

import type {DriverProfile, ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {createReducer, createRequestReducer, namedRequestHandlers, on} from '../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../helpers/requestState';
import {
  clearCreateScheduleStateAction,
  clearRemoveScheduleStateAction,
  clearUpdateScheduleStateAction,
  createScheduleAsyncAction,
  dismissGetAreasWithSchedulesErrorAction,
  dismissGetDriversErrorAction,
  getAreasWithSchedulesAsyncAction,
  getDriversAsyncAction,
  removeScheduleAsyncAction,
  updateScheduleAsyncAction,
} from './actions';

interface ListState<Item> {
  requestState: NetworkRequestState;
  requestError: Error | null;
  data: Item[];
}

/** An equal list counts as a new one too: each load of the areas centres the map anew. */
const createListReducer = <Reply, Item>(
  asyncAction: AsyncActionCreators<void, Reply>,
  dismissErrorAction: ActionCreator<void>,
  toList: (reply: Reply) => Item[],
) => {
  const initialState: ListState<Item> = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null, data: []};
  return createReducer(initialState, [
    ...namedRequestHandlers(initialState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
      dismissOn: dismissErrorAction,
    }),
    on(asyncAction.success, (state, reply) => ({...state, data: toList(reply)})),
  ]);
};

/** After a clear, the late outcome of a change must not greet the next screen or confirmation. */
function createChangeReducer<Request>(
  asyncAction: AsyncActionCreators<Request, unknown>,
  clearAction: ActionCreator<void>,
): Reducer<RequestSlice<unknown, Request>> {
  const follow = createRequestReducer(asyncAction, {keepPayload: true});
  return (state = initialRequestState, action) => {
    if (clearAction.match(action)) return initialRequestState;
    const isExpected = state.requestState === NetworkRequestState.STARTED || asyncAction.request.match(action);
    return isExpected ? follow(state, action) : state;
  };
}

export const responsibilityAreasReducer = combineReducers({
  areas: createListReducer(
    getAreasWithSchedulesAsyncAction,
    dismissGetAreasWithSchedulesErrorAction,
    ({area_list}): ResponsibilityArea[] => area_list,
  ),
  createSchedule: createChangeReducer(createScheduleAsyncAction, clearCreateScheduleStateAction),
  updateSchedule: createChangeReducer(updateScheduleAsyncAction, clearUpdateScheduleStateAction),
  removeSchedule: createChangeReducer(removeScheduleAsyncAction, clearRemoveScheduleStateAction),
  drivers: createListReducer(
    getDriversAsyncAction,
    dismissGetDriversErrorAction,
    ({charger_profile_list}): DriverProfile[] => charger_profile_list,
  ),
});
