import type {ChargerConfiguration} from '../../gen/didodoVazaz/records/ChargerConfiguration';
import type {ChargerSearchConfiguration} from '../../gen/didodoVazaz/records/ChargerSearchConfiguration';
import type {TasksNavigationConfiguration} from '../../gen/didodoVazaz/records/TasksNavigationConfiguration';
import type {PartialFlags} from '../flags/FeatureFlags';
import type {AppFlags} from '../flags/flagsService';
import {createAction, createAsyncAction} from '../helpers/actions';

export const getChargerConfigurationAsync = createAsyncAction<void, ChargerConfiguration>({
  request: '@charger/REQUEST_CONFIGURATION_START',
  success: '@charger/REQUEST_CONFIGURATION_SUCCESS',
  failure: '@charger/REQUEST_CONFIGURATION_FAILURE',
});

export const getChargerSearchConfigurationAsync = createAsyncAction<void, ChargerSearchConfiguration>({
  request: '@charger/REQUEST_SEARCH_CONFIGURATION_START',
  success: '@charger/REQUEST_SEARCH_CONFIGURATION_SUCCESS',
  failure: '@charger/REQUEST_SEARCH_CONFIGURATION_FAILURE',
});

export const getTasksNavigationConfigurationAsyncAction = createAsyncAction<void, TasksNavigationConfiguration>({
  request: '@charger/GET_TASKS_NAVIGATION_CONFIGURATION_REQUEST',
  success: '@charger/GET_TASKS_NAVIGATION_CONFIGURATION_SUCCESS',
  failure: '@charger/GET_TASKS_NAVIGATION_CONFIGURATION_FAILURE',
});

export const setChargerFeatureFlag = createAction<PartialFlags<AppFlags>>('@charger/SET_CHARGER_FEATURE_FLAG');
