import {combineReducers} from 'redux';

import type {DriverProfile, ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {createReducer, createRequestReducer, namedRequestHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {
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
  /** Before the first answer, an empty list says nothing. */
  isLoaded: boolean;
}

/** An equal list counts as a new one too: each load of the areas centres the map anew. */
const createListReducer = <Reply, Item>(
  asyncAction: AsyncActionCreators<void, Reply>,
  dismissErrorAction: ActionCreator<void>,
  toList: (reply: Reply) => Item[],
) => {
  const initialState: ListState<Item> = {
    requestState: NetworkRequestState.NOT_REQUESTED,
    requestError: null,
    data: [],
    isLoaded: false,
  };
  return createReducer(initialState, [
    ...namedRequestHandlers(initialState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
      dismissOn: dismissErrorAction,
    }),
    on(asyncAction.success, (state, reply) => ({...state, data: toList(reply), isLoaded: true})),
  ]);
};

export const responsibilityAreasReducer = combineReducers({
  areas: createListReducer(
    getAreasWithSchedulesAsyncAction,
    dismissGetAreasWithSchedulesErrorAction,
    ({area_list}): ResponsibilityArea[] => area_list,
  ),
  createSchedule: createRequestReducer(createScheduleAsyncAction, {keepPayload: true}),
  updateSchedule: createRequestReducer(updateScheduleAsyncAction, {keepPayload: true}),
  removeSchedule: createRequestReducer(removeScheduleAsyncAction, {keepPayload: true}),
  drivers: createListReducer(
    getDriversAsyncAction,
    dismissGetDriversErrorAction,
    ({charger_profile_list}): DriverProfile[] => charger_profile_list,
  ),
});
