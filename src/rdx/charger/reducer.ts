import {combineReducers} from 'redux';

import type {PartialFlags} from '../flags/FeatureFlags';
import type {AppFlags} from '../flags/flagsService';
import {createReducer, createRequestReducer, on} from '../helpers/reducers';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
  setChargerFeatureFlag,
} from './actions';

export type FeatureFlagsOverride = PartialFlags<AppFlags>;

export const chargerReducer = combineReducers({
  configuration: createRequestReducer(getChargerConfigurationAsync),
  searchConfiguration: createRequestReducer(getChargerSearchConfigurationAsync),
  taskNavigationConfiguration: createRequestReducer(getTasksNavigationConfigurationAsyncAction),
  // A group of the payload replaces the whole group held before.
  featureFlagsOverride: createReducer<FeatureFlagsOverride>({}, [
    on(setChargerFeatureFlag, (state, override) => ({...state, ...override})),
  ]),
});

export type ChargerSlice = ReturnType<typeof chargerReducer>;
