import {selectIsClusterizationEnabled} from '../charger/selectors';
import type {RootState} from '../rootState';
import {selectFiltersState, selectFiltersValues} from './filters/selectors';

/**
 * Creates the payload for the vehicle list request. Call this right before sending the request, because time filters
 * are relative to the current time.
 */
export const createCollectableVehiclesRequestBody = (state: RootState) => ({
  request_cluster_info: selectIsClusterizationEnabled(state),
  filter_values_v2: selectFiltersValues(state),
});

/**
 * Identifies a vehicle list request by its filters. The payload itself can't be compared, because it may contain
 * timestamps.
 */
export const getCollectableVehiclesRequestIdentity = (state: RootState) => [
  selectIsClusterizationEnabled(state),
  selectFiltersState(state),
];
