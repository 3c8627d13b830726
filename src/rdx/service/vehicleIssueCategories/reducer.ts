import type {VehicleIssueCategory} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {createReducer, keepIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction,
  loadVehicleIssueCategoriesWithSubcategoriesAsyncAction,
} from './actions';

interface VehicleIssueCategoriesSlice {
  /** The catalogue of the vehicle that `requestPayload` names, never that of another one. */
  list: VehicleIssueCategory[] | null;
  requestState: NetworkRequestState;
  requestError: Error | null;
  requestPayload: {vehicle_uuid: string} | null;
}

const {request, success, failure} = loadVehicleIssueCategoriesWithSubcategoriesAsyncAction;

export const vehicleIssueCategoriesWithSubcategoriesReducer = createReducer<VehicleIssueCategoriesSlice>(
  {list: null, requestState: NetworkRequestState.NOT_REQUESTED, requestError: null, requestPayload: null},
  [
    on(request, ({list, requestPayload: previous}, requestPayload) => ({
      list: previous?.vehicle_uuid === requestPayload.vehicle_uuid ? list : null,
      requestState: NetworkRequestState.STARTED,
      requestError: null,
      requestPayload,
    })),
    on(success, (state, {categories}) => ({
      ...state,
      requestState: NetworkRequestState.SUCCESS,
      list: keepIfEqual(state.list, categories),
    })),
    on(failure, (state, requestError) => ({...state, requestState: NetworkRequestState.ERROR, requestError})),
    on(dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction, state => ({...state, requestError: null})),
  ],
);
