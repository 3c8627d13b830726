import {selectIsClusterizationEnabled} from '../charger/selectors';
import type {RootState} from '../rootState';
import {selectFiltersState, selectFiltersValues} from './filters/selectors';

/** What the list is asked for with, at this moment. */
export const makeCollectableVehiclesRequest = (state: RootState) => ({
  request_cluster_info: selectIsClusterizationEnabled(state),
  filter_values_v2: selectFiltersValues(state),
});

/** What tells one request for the list from another: the request itself may hold times. */
export const getCollectableVehiclesRequestIdentity = (state: RootState) => [
  selectIsClusterizationEnabled(state),
  selectFiltersState(state),
];
