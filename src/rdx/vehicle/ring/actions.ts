import type {BodyOf} from '../../../gen/didodoVazaz/endpoint';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

export type RingRequest = BodyOf<typeof vehicleEndpoints.vehicleRing>;

/** Rings a vehicle repeatedly for a limited time. Only one vehicle can ring at a time. */
export const startRingVehicleAction = createAction<RingRequest>('@vehicle/REQUEST_START_RINGING_VEHICLE');
export const stopRingVehicleAction = createAction('@vehicle/REQUEST_STOP_RINGING_VEHICLE');

export const ringVehicleRequestAsyncAction = createAsyncAction('@vehicle/REQUEST_RING_VEHICLE_START');
export const clearRingVehicleNetworkRequestAction = createAction('@vehicle/REQUEST_RING_VEHICLE_CLEAR_NETWORK_ERROR');
