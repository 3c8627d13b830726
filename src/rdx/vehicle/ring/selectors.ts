import type {RootState} from '../../rootState';
import {selectVehicleDetailsByIdentifier} from '../details/selectors';
import type {RingRequest} from './actions';

export const selectVehicleUuidToRing = (state: RootState, vehicle: RingRequest) =>
  'vehicle_uuid' in vehicle
    ? vehicle.vehicle_uuid
    : (selectVehicleDetailsByIdentifier(state, vehicle.vehicle_id)?.uuid ?? null);

export const selectVehicleRingState = (state: RootState) => state.vehicle.vehicleRing;
export const selectIsVehicleRinging = (state: RootState) => selectVehicleRingState(state).isRinging;
/** Unix timestamp in seconds. */
export const selectVehicleRingingEndTime = (state: RootState) => selectVehicleRingState(state).ringEndTime;
export const selectVehicleRingingError = (state: RootState) => selectVehicleRingState(state).error;
