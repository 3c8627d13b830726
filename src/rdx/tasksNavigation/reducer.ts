import {combineReducers, type Reducer} from 'redux';
import {createTransform} from 'redux-persist';

import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {createReducer, createRequestReducer, on} from '../helpers/reducers';
import {ofWorker} from '../store/ofWorker';
import {persistSlice} from '../store/persistSlice';
import {
  clearInitNavigationStartStateAction,
  endNavigationAsyncAction,
  type InitNavigation,
  initNavigationStartAction,
  startNavigationAsyncAction,
} from './actions';
import {activeNavigationReducer, type ActiveNavigationState} from './activeNavigationReducer';

const nothingToStart: InitNavigation = {tasksNumber: 0};

const initNavigationReducer = createReducer<InitNavigation>(nothingToStart, [
  on(initNavigationStartAction, (state, payload) => ({...state, ...payload})),
  on(clearInitNavigationStartStateAction, () => nothingToStart),
]);

/** JSON knows no sets. */
const setTransform = createTransform<ReadonlySet<number>, number[], ActiveNavigationState, ActiveNavigationState>(
  ids => [...ids],
  ids => new Set(ids),
  {whitelist: ['servicedVehicleIds', 'currentVehicleIds', 'nextVehicleIds'] satisfies (keyof ActiveNavigationState)[]},
);

const withoutAnswer = {keepPayload: true, toData: () => undefined};

export const tasksNavigationReducer = combineReducers({
  ...ofWorker({
    initNavigation: initNavigationReducer,
    startNavigation: createRequestReducer(startNavigationAsyncAction, withoutAnswer),
    endNavigation: createRequestReducer(endNavigationAsyncAction, withoutAnswer),
  }),
  activeNavigation: persistSlice(
    AsyncStorageKeys.TASK_ACTIVE_NAVIGATION,
    activeNavigationReducer as Reducer<ActiveNavigationState>,
    [
      'activeNavigationId',
      'leftNavigationId',
      'isGivenUp',
      'isNavigationComplete',
      'servicedVehicleIds',
      'currentVehicleIds',
      'nextVehicleIds',
      'nextVehicleQueue',
    ],
    {transforms: [setTransform]},
  ),
});
