import type {VehicleIssueCategory} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction,
  loadVehicleIssueCategoriesWithSubcategoriesAsyncAction,
  type VehicleIssueCategoriesRequest,
} from './actions';

interface VehicleIssueCategoriesSlice {
  /** Issue categories of the vehicle in `requestPayload`. */
  list: VehicleIssueCategory[] | null;
  requestState: NetworkRequestState;
  requestError: Error | null;
  requestPayload: VehicleIssueCategoriesRequest | null;
}

const initialState: VehicleIssueCategoriesSlice = {
  list: null,
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
  requestPayload: null,
};

export const vehicleIssueCategoriesWithSubcategoriesReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, loadVehicleIssueCategoriesWithSubcategoriesAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(loadVehicleIssueCategoriesWithSubcategoriesAsyncAction.request, (state, requestPayload) => ({
    ...state,
    list: state.requestPayload?.vehicle_uuid === requestPayload.vehicle_uuid ? state.list : null,
    requestPayload,
  })),
  on(loadVehicleIssueCategoriesWithSubcategoriesAsyncAction.success, (state, {categories}) => ({
    ...state,
    list: keepPreviousIfEqual(state.list, categories),
  })),
  on(dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction, state => ({...state, requestError: null})),
]);
