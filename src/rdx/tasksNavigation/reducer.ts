import {combineReducers} from 'redux';
import {createTransform} from 'redux-persist';

import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {createReducer, createRequestReducer, on} from '../helpers/reducers';
import {persistSlice} from '../store/persistSlice';
import {resetOnWorkerChange} from '../store/resetOnWorkerChange';
import {
  clearInitNavigationStartStateAction,
  endNavigationAsyncAction,
  initNavigationStartAction,
  type NavigationStartOptions,
  startNavigationAsyncAction,
} from './actions';
import {activeNavigationReducer, type ActiveNavigationSlice} from './activeNavigationReducer';

const emptyNavigationStartOptions: NavigationStartOptions = {tasksNumber: 0};

const navigationStartOptionsReducer = createReducer<NavigationStartOptions>(emptyNavigationStartOptions, [
  on(initNavigationStartAction, (state, payload) => ({...state, ...payload})),
  on(clearInitNavigationStartStateAction, () => emptyNavigationStartOptions),
]);

/** Stores sets as arrays, because JSON doesn't support sets. */
const vehicleIdSetTransform = createTransform(
  (ids: ReadonlySet<number>) => [...ids],
  (ids: number[]) => new Set(ids),
  {whitelist: ['servicedVehicleIds', 'currentVehicleIds', 'nextVehicleIds'] satisfies (keyof ActiveNavigationSlice)[]},
);

export const tasksNavigationReducer = combineReducers({
  ...resetOnWorkerChange({
    initNavigation: navigationStartOptionsReducer,
    startNavigation: createRequestReducer(startNavigationAsyncAction, {keepPayload: true, ignoreResponse: true}),
    endNavigation: createRequestReducer(endNavigationAsyncAction, {keepPayload: true}),
  }),
  activeNavigation: persistSlice(
    AsyncStorageKeys.TASK_ACTIVE_NAVIGATION,
    activeNavigationReducer,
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
    {transforms: [vehicleIdSetTransform]},
  ),
});
