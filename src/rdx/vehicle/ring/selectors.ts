import type {RootState} from '../../rootState';

export const selectVehicleRingState = (state: RootState) => state.vehicle.vehicleRing;
export const selectIsVehicleRinging = (state: RootState) => selectVehicleRingState(state).isRinging;
/** Unix seconds. */
export const selectVehicleRingingEndTime = (state: RootState) => selectVehicleRingState(state).ringEndTime;
export const selectVehicleRingingError = (state: RootState) => selectVehicleRingState(state).error;
