import {combineReducers} from 'redux';

import type {DriverProfile, ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {setActiveCityAction} from '../activeCity/actions';
import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {
  type ActionHandler,
  createReducer,
  createRequestFieldHandlers,
  createRequestReducer,
  on,
} from '../helpers/reducers';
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

interface LoadableListState<Item> {
  requestState: NetworkRequestState;
  requestError: Error | null;
  data: Item[];
  /** True after the first successful response. Before that, an empty list doesn't mean that there is no data. */
  isLoaded: boolean;
}

/**
 * Stores each loaded list as a new object, even if its contents haven't changed. The map relies on this to center
 * itself again after each load.
 */
const createLoadableListReducer = <Result, Item>(
  asyncAction: AsyncActionCreators<void, Result>,
  dismissErrorAction: ActionCreator<void>,
  toList: (response: Result) => Item[],
  ...handlers: ActionHandler<LoadableListState<Item>>[]
) => {
  const initialState: LoadableListState<Item> = {
    // The screens request the list when they open. Until then, show a loading state.
    requestState: NetworkRequestState.STARTED,
    requestError: null,
    data: [],
    isLoaded: false,
  };
  return createReducer(initialState, [
    ...createRequestFieldHandlers(initialState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
      dismissErrorOn: dismissErrorAction,
    }),
    on(asyncAction.success, (state, response) => ({...state, data: toList(response), isLoaded: true})),
    on(setActiveCityAction, (state, city) => (city === null ? state : initialState)),
    ...handlers,
  ]);
};

export const responsibilityAreasReducer = combineReducers({
  areas: createLoadableListReducer(
    getAreasWithSchedulesAsyncAction,
    dismissGetAreasWithSchedulesErrorAction,
    ({area_list}): ResponsibilityArea[] => area_list,
    on(removeScheduleAsyncAction.success, (state: LoadableListState<ResponsibilityArea>, {schedule_id}) => ({
      ...state,
      data: state.data.map(area => ({
        ...area,
        area_schedules: area.area_schedules.filter(({id}) => id !== schedule_id),
      })),
    })),
  ),
  createSchedule: createRequestReducer(createScheduleAsyncAction, {keepPayload: true}),
  updateSchedule: createRequestReducer(updateScheduleAsyncAction, {keepPayload: true}),
  removeSchedule: createRequestReducer(removeScheduleAsyncAction, {keepPayload: true}),
  drivers: createLoadableListReducer(
    getDriversAsyncAction,
    dismissGetDriversErrorAction,
    ({charger_profile_list}): DriverProfile[] => charger_profile_list,
  ),
});
