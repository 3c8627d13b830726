import type {ChargerConfiguration} from '../../gen/didodoVazaz/records/ChargerConfiguration';
import type {ChargerSearchConfiguration} from '../../gen/didodoVazaz/records/ChargerSearchConfiguration';
import type {TasksNavigationConfiguration} from '../../gen/didodoVazaz/records/TasksNavigationConfiguration';
import type {PartialFlags} from '../flags/FeatureFlags';
import type {AppFlags} from '../flags/flagsService';
import {createAction, createAsyncAction} from '../helpers/actions';

export const getChargerConfigurationAsync = createAsyncAction<void, ChargerConfiguration>(
  '@charger/REQUEST_CONFIGURATION_START',
);

export const getChargerSearchConfigurationAsync = createAsyncAction<void, ChargerSearchConfiguration>(
  '@charger/REQUEST_SEARCH_CONFIGURATION_START',
);

export const getTasksNavigationConfigurationAsyncAction = createAsyncAction<void, TasksNavigationConfiguration>(
  '@charger/GET_TASKS_NAVIGATION_CONFIGURATION_REQUEST',
);

export const setChargerFeatureFlag = createAction<PartialFlags<AppFlags>>('@charger/SET_CHARGER_FEATURE_FLAG');
