import {appConfig} from '../../../app/config/appConfig';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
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

export const vehicleRingReducer = createReducer(initialVehicleRingState, [
  on(startRingVehicleAction, state => ({
    ...state,
    isRinging: true,
    ringEndTime: (Date.now() + appConfig.vehicleRingingMaxDuration) / 1000,
  })),
  on(stopRingVehicleAction, ({ringEndTime: _, ...state}) => ({...state, isRinging: false})),
  ...createRequestFieldHandlers(initialVehicleRingState, ringVehicleRequestAsyncAction, {
    requestState: 'networkState',
    error: 'error',
    dismissErrorOn: clearRingVehicleNetworkRequestAction,
  }),
]);
