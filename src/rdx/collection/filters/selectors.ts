import sumBy from 'lodash/sumBy';
import {createSelector} from 'reselect';

import {ChargerVehicleFilterGroupType} from '../../../gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectCollectableVehiclesList} from '../selectors';
import {
  convertFilterStateToFilterValue,
  type FiltersState,
  type FilterStateEntry,
  getFilterEntry,
} from './filtersState';

export const selectFiltersRoot = (state: RootState) => state.collection.filters;
export const selectFilters = (state: RootState) => selectFiltersRoot(state).filters;
export const selectFiltersState = (state: RootState) => selectFiltersRoot(state).filtersState;
export const selectFilterState = (state: RootState, path: readonly string[]) =>
  getFilterEntry(selectFiltersState(state), path);

/**
 * Returns the filter values for a request. Call this right before sending the request, because task ages are converted
 * to timestamps based on the current time.
 */
export const selectFiltersValues = (state: RootState) => convertFilterStateToFilterValue(selectFiltersState(state));

export const selectFiltersError = (state: RootState) => selectFiltersRoot(state).filtersRequestError;
export const selectIsFiltersLoading = (state: RootState) =>
  selectFiltersRoot(state).filtersRequestState === NetworkRequestState.STARTED;
export const selectIsFiltersLoaded = (state: RootState) =>
  selectFiltersRoot(state).filtersRequestState === NetworkRequestState.SUCCESS;
export const selectIsFiltersAvailable = (state: RootState) => selectFilters(state).length > 0;
export const selectIsFiltersPanelOpen = (state: RootState) => selectFiltersRoot(state).isFiltersPanelOpen;
export const selectFiltersExtraTaskAgeOptions = (state: RootState) =>
  selectFiltersRoot(state).filterTaskAgeExtraOptions;

export const selectFilteredVehiclesCount = (state: RootState) => selectCollectableVehiclesList(state).length;

/** Adds up the task counts of the selected task types, or of all types if none is selected. */
function sumTasksFiltersCounts(tree: ChargerVehicleFilter[], chosen: FiltersState): number {
  const group = ChargerVehicleFilterGroupType.VEHICLE_TASK_TYPES;
  const types = tree.find(({id}) => id === group)?.items ?? [];
  const chosenTypes = types.filter(({id}) => chosen[group]?.items?.[id]?.value);
  return (chosenTypes.length ? chosenTypes : types).reduce((sum, {count = 0}) => sum + count, 0);
}

export const selectFilteredVehiclesTasksCount = createSelector(
  [selectFilters, selectFiltersState],
  sumTasksFiltersCounts,
);

function countActiveFilters({items, range}: FilterStateEntry = {}): number {
  if (items) return Object.values(items).filter(child => child?.value).length;
  return range ? 1 : 0;
}

export const selectNumberOfActiveFilters = createSelector([selectFiltersState], chosen =>
  sumBy(Object.values(chosen), countActiveFilters),
);
