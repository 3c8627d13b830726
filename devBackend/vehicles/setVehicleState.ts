import type {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {getNowInSeconds} from '../getNowInSeconds';
import type {StoredVehicle} from './StoredVehicle';

export function setVehicleState(vehicle: StoredVehicle, state: VehicleState): void {
  vehicle.state = state;
  vehicle.in_state_since_ts = getNowInSeconds();
}

/** Marks the vehicle as no longer held or booked by a worker. After that, collecting it can't be canceled. */
export function releaseVehicleFromWorker(vehicle: StoredVehicle): void {
  delete vehicle.held_by;
  delete vehicle.booked_by;
  delete vehicle.before_collect;
}
