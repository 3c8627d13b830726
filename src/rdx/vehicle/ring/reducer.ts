import {appConfig} from '../../../app/config/appConfig';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  clearRingVehicleNetworkRequestAction,
  ringVehicleRequestAsyncAction,
  startRingVehicleAction,
  stopRingVehicleAction,
} from './actions';

interface VehicleRingSlice {
  isRinging: boolean;
  /** Unix timestamp in seconds. */
  ringEndTime?: number;
  networkState: NetworkRequestState;
  error?: Error;
}

export const initialVehicleRingState: VehicleRingSlice = {
  isRinging: false,
  networkState: NetworkRequestState.NOT_REQUESTED,
};

const createNetworkStateHandler =
  (networkState: NetworkRequestState) =>
  ({error: _, ...state}: VehicleRingSlice): VehicleRingSlice => ({...state, networkState});

export const vehicleRingReducer = createReducer(initialVehicleRingState, [
  on(startRingVehicleAction, state => ({
    ...state,
    isRinging: true,
    ringEndTime: (Date.now() + appConfig.vehicleRingingMaxDuration) / 1000,
  })),
  on(stopRingVehicleAction, ({ringEndTime: _, ...state}) => ({...state, isRinging: false})),
  on(ringVehicleRequestAsyncAction.request, createNetworkStateHandler(NetworkRequestState.STARTED)),
  on(ringVehicleRequestAsyncAction.success, createNetworkStateHandler(NetworkRequestState.SUCCESS)),
  on(ringVehicleRequestAsyncAction.failure, (state, error) => ({
    ...state,
    networkState: NetworkRequestState.ERROR,
    error,
  })),
  on(clearRingVehicleNetworkRequestAction, createNetworkStateHandler(NetworkRequestState.NOT_REQUESTED)),
]);
