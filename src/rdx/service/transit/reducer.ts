import keyBy from 'lodash/keyBy';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {TransitResult, TransitScanResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  checkTransitFlowAvailableAsyncAction,
  dismissScanVehicleErrorAction,
  dismissTransitAttemptErrorAction,
  markVehicleForTransitAction,
  moveVehiclesFromInTransitAsyncAction,
  moveVehiclesToInTransitAsyncAction,
  scanVehicleForTransitAsyncAction,
  unmarkVehicleForTransitAction,
  type VehicleForTransit,
} from './actions';

interface TransitSlice {
  availabilityCheckState: NetworkRequestState;
  /** Undefined until the first check has completed. */
  isTransitFlowAvailable?: boolean;
  /** Error from the last check. Kept until the next check has succeeded, so that it's still shown during a retry. */
  availabilityCheckError?: Error;
  scannedVehicles: VehicleForTransit[];
  /** Latest result for each vehicle, keyed by vehicle UUID. */
  transitAttemptResultMap: Partial<Record<string, TransitResult>>;
  transitAttemptRequestState: NetworkRequestState;
  transitAttemptRequestError?: Error;
  scanRequestState: NetworkRequestState;
  scanRequestResult?: TransitScanResult;
  scanRequestError?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

const initialState: TransitSlice = {
  availabilityCheckState: NOT_REQUESTED,
  scannedVehicles: [],
  transitAttemptResultMap: {},
  transitAttemptRequestState: NOT_REQUESTED,
  scanRequestState: NOT_REQUESTED,
};

/**
 * Updates only the vehicles that the backend has moved to the new state. Others may have been rejected, or scanned
 * after the request was sent.
 */
const createTransitResultsHandler =
  (newState: VehicleState) =>
  (state: TransitSlice, {results}: {results: TransitResult[]}): TransitSlice => {
    const resultByUuid = keyBy(results, 'vehicle_uuid');
    return {
      ...state,
      transitAttemptResultMap: {...state.transitAttemptResultMap, ...resultByUuid},
      scannedVehicles: state.scannedVehicles.map(vehicle => {
        const result = resultByUuid[vehicle.uuid];
        return result && !result.error ? {...vehicle, state: newState} : vehicle;
      }),
    };
  };

const transitAttemptFieldNames = {
  requestState: 'transitAttemptRequestState',
  error: 'transitAttemptRequestError',
} as const;

export const transitVehiclesReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, checkTransitFlowAvailableAsyncAction, {
    requestState: 'availabilityCheckState',
    response: 'isTransitFlowAvailable',
  }),
  on(checkTransitFlowAvailableAsyncAction.success, state => ({...state, availabilityCheckError: undefined})),
  on(checkTransitFlowAvailableAsyncAction.failure, (state, availabilityCheckError) => ({
    ...state,
    isTransitFlowAvailable: false,
    availabilityCheckError,
  })),
  on(scanVehicleForTransitAsyncAction.request, ({scanRequestResult: _, ...state}) => ({
    ...state,
    scanRequestState: STARTED,
  })),
  on(scanVehicleForTransitAsyncAction.success, (state, scanRequestResult) => ({
    ...state,
    scanRequestState: SUCCESS,
    scanRequestResult,
  })),
  on(scanVehicleForTransitAsyncAction.failure, (state, scanRequestError) => ({
    ...state,
    scanRequestState: ERROR,
    scanRequestError,
  })),
  on(dismissScanVehicleErrorAction, ({scanRequestError: _, ...state}) => ({
    ...state,
    scanRequestState: NOT_REQUESTED,
  })),
  on(markVehicleForTransitAction, (state, vehicle) => ({
    ...state,
    scannedVehicles: [...state.scannedVehicles, vehicle],
  })),
  on(unmarkVehicleForTransitAction, (state, {uuid}) => ({
    ...state,
    scannedVehicles: state.scannedVehicles.filter(vehicle => vehicle.uuid !== uuid),
  })),
  ...createRequestFieldHandlers(initialState, moveVehiclesToInTransitAsyncAction, transitAttemptFieldNames),
  ...createRequestFieldHandlers(initialState, moveVehiclesFromInTransitAsyncAction, transitAttemptFieldNames),
  on(moveVehiclesToInTransitAsyncAction.success, createTransitResultsHandler(VehicleState.IN_TRANSIT)),
  on(moveVehiclesFromInTransitAsyncAction.success, createTransitResultsHandler(VehicleState.COLLECTED)),
  on(dismissTransitAttemptErrorAction, ({transitAttemptRequestError: _, ...state}) => ({
    ...state,
    transitAttemptRequestState: NOT_REQUESTED,
  })),
]);
