import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {FilterStateRange} from './filtersState';

export const loadFiltersAsyncActions = createAsyncAction<void, {filters?: ChargerVehicleFilter[]}>(
  '@collection/LOAD_FILTERS_START',
);
export const startPollingFiltersAction = createAction('@collection/LOAD_FILTERS_POLLING_START');
export const stopPollingFiltersAction = createAction('@collection/LOAD_FILTERS_POLLING_STOP');

/** `path` contains the IDs of the filter nodes from the top level down. */
export const changeFiltersValueAction = createAction<{path: string[]; value: boolean}>(
  '@collection/CHANGE_FILTER_VALUE',
);
/** Omit `range` to accept any age. */
export const changeFiltersRangeAction = createAction<{path: string[]; range?: FilterStateRange}>(
  '@collection/CHANGE_FILTER_RANGE',
);
export const resetFiltersStateAction = createAction('@collection/RESET_FILTERS_STATE');

export const toggleFiltersPanelAction = createAction<boolean>('@collection/TOGGLE_FILTERS_PANEL');

/** Adds the task ages from a deep link to the options that the filter panel offers by default. */
export const setFiltersTaskAgeExtraOptionsAction = createAction<FilterStateRange[]>(
  '@collection/SET_FILTERS_TASK_AGE_EXTRA_OPTIONS',
);
export const resetFiltersTaskAgeExtraOptionsAction = createAction('@collection/RESET_FILTERS_TASK_AGE_EXTRA_OPTIONS');
