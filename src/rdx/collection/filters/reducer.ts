import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {setSelectedVehicleAction} from '../../vehicle/actions';
import {
  changeFiltersRangeAction,
  changeFiltersValueAction,
  loadFiltersAsyncActions,
  resetFiltersStateAction,
  resetFiltersTaskAgeExtraOptionsAction,
  setFiltersTaskAgeExtraOptionsAction,
  toggleFiltersPanelAction,
} from './actions';
import {
  clearDisabledFiltersFromState,
  type FiltersState,
  type FilterStateRange,
  mergeFilterTrees,
  withFilterEntry,
} from './filtersState';

export interface FiltersSlice {
  /** Filter tree from the server. */
  filters: ChargerVehicleFilter[];
  filtersRequestState: NetworkRequestState;
  filtersRequestError?: Error;
  /** Values that the worker has chosen. */
  filtersState: FiltersState;
  isFiltersPanelOpen: boolean;
  /** Task ages that a deep link has added to the filter panel. */
  filterTaskAgeExtraOptions?: FilterStateRange[];
}

const initialState: FiltersSlice = {
  filters: [],
  filtersRequestState: NetworkRequestState.NOT_REQUESTED,
  filtersState: {},
  isFiltersPanelOpen: false,
};

export const filtersReducer = createReducer<FiltersSlice>(initialState, [
  ...createRequestFieldHandlers(initialState, loadFiltersAsyncActions, {
    requestState: 'filtersRequestState',
    error: 'filtersRequestError',
  }),
  on(loadFiltersAsyncActions.success, (state, response) => {
    const filters = mergeFilterTrees(response.filters, state.filters, state.filtersState);
    const filtersState = filters.length ? clearDisabledFiltersFromState(state.filtersState, filters) : {};
    return {
      ...state,
      filters: keepPreviousIfEqual(state.filters, filters),
      filtersState: keepPreviousIfEqual(state.filtersState, filtersState),
    };
  }),
  on(changeFiltersValueAction, (state, {path, value}) => ({
    ...state,
    filtersState: withFilterEntry(state.filtersState, path, {value}),
  })),
  on(changeFiltersRangeAction, (state, {path, range}) => ({
    ...state,
    filtersState: withFilterEntry(state.filtersState, path, {range}),
  })),
  on(resetFiltersStateAction, ({filterTaskAgeExtraOptions: _, ...state}) => ({...state, filtersState: {}})),
  on(toggleFiltersPanelAction, (state, isFiltersPanelOpen) =>
    isFiltersPanelOpen === state.isFiltersPanelOpen ? state : {...state, isFiltersPanelOpen},
  ),
  on(setFiltersTaskAgeExtraOptionsAction, (state, filterTaskAgeExtraOptions) => ({
    ...state,
    filterTaskAgeExtraOptions,
  })),
  on(resetFiltersTaskAgeExtraOptionsAction, ({filterTaskAgeExtraOptions: _, ...state}) => state),
  on(setSelectedVehicleAction, (state, vehicleId) =>
    state.isFiltersPanelOpen && vehicleId ? {...state, isFiltersPanelOpen: false} : state,
  ),
]);
