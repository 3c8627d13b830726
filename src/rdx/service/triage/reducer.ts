import type {VehicleTriage, VehicleTriageSettings} from '../../../gen/didodoVazaz/records/VehicleTriage';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  clearVehicleTriageFetchStateAction,
  clearVehicleTriageStartStateAction,
  fetchVehicleTriageOpenAction,
  resetVehicleTriageStateAction,
  startVehicleTriageAction,
} from './actions';

interface VehicleTriageSlice {
  settings?: VehicleTriageSettings;
  /** The vehicle's open triage. Null if it has none, undefined until the first response. */
  triage?: VehicleTriage | null;
  fetchNetworkState: NetworkRequestState;
  fetchError?: Error;
  startNetworkState?: NetworkRequestState;
  startError?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;
const initialState: VehicleTriageSlice = {fetchNetworkState: NOT_REQUESTED};

export const vehicleTriageReducer = createReducer(initialState, [
  // Keep the existing data during a reload, in case the reload fails. The card resets the data when the worker leaves
  // it.
  on(fetchVehicleTriageOpenAction.request, ({settings, triage}) => ({settings, triage, fetchNetworkState: STARTED})),
  on(fetchVehicleTriageOpenAction.success, (state, {settings, triage}) => ({
    ...state,
    fetchNetworkState: SUCCESS,
    settings,
    triage: triage ?? null,
  })),
  on(fetchVehicleTriageOpenAction.failure, (state, fetchError) => ({...state, fetchNetworkState: ERROR, fetchError})),
  on(startVehicleTriageAction.request, state => ({...state, startNetworkState: STARTED})),
  on(startVehicleTriageAction.success, (state, {triage}) => ({...state, startNetworkState: SUCCESS, triage})),
  on(startVehicleTriageAction.failure, (state, startError) => ({...state, startNetworkState: ERROR, startError})),
  on(clearVehicleTriageFetchStateAction, ({fetchError: _, ...state}) => ({
    ...state,
    fetchNetworkState: NOT_REQUESTED,
  })),
  on(clearVehicleTriageStartStateAction, ({startError: _, ...state}) => ({
    ...state,
    startNetworkState: NOT_REQUESTED,
  })),
  on(resetVehicleTriageStateAction, () => initialState),
]);
