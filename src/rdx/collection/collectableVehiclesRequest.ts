import {selectIsClusterizationEnabled} from '../charger/selectors';
import type {RootState} from '../rootState';
import {selectFiltersState, selectFiltersValues} from './filters/selectors';

/**
 * Creates the payload for the vehicle list request. Call this right before sending the request, because time filters
 * are converted to timestamps based on the current time.
 */
export const createCollectableVehiclesRequestBody = (state: RootState) => ({
  request_cluster_info: selectIsClusterizationEnabled(state),
  filter_values_v2: selectFiltersValues(state),
});

/**
 * Identifies a vehicle list request by its filters, to detect whether the same request is already in flight. Don't
 * compare payloads for this: time filters produce new timestamps for each request.
 */
export const getCollectableVehiclesRequestIdentity = (state: RootState) => [
  selectIsClusterizationEnabled(state),
  selectFiltersState(state),
];
