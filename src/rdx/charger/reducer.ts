import {combineReducers} from 'redux';

import type {PartialFlags} from '../flags/FeatureFlags';
import type {AppFlags} from '../flags/flagsService';
import {createReducer, createRequestReducer, on} from '../helpers/reducers';
import {resetOnWorkerChange} from '../store/resetOnWorkerChange';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
  setChargerFeatureFlag,
} from './actions';

export type FeatureFlagsOverride = PartialFlags<AppFlags>;

const configurationReducer = createRequestReducer(getChargerConfigurationAsync);
const searchConfigurationReducer = createRequestReducer(getChargerSearchConfigurationAsync);
const tasksNavigationConfigurationReducer = createRequestReducer(getTasksNavigationConfigurationAsyncAction);

/**
 * Flags that are overridden on this device. A flag group in the payload replaces the whole stored group, including
 * flags that the payload doesn't contain.
 */
const featureFlagsOverrideReducer = createReducer<FeatureFlagsOverride>({}, [
  on(setChargerFeatureFlag, (state, override) => ({...state, ...override})),
]);

export const chargerReducer = combineReducers({
  ...resetOnWorkerChange({
    configuration: configurationReducer,
    searchConfiguration: searchConfigurationReducer,
    taskNavigationConfiguration: tasksNavigationConfigurationReducer,
  }),
  featureFlagsOverride: featureFlagsOverrideReducer,
});
