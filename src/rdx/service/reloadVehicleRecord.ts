import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {vehicleStateAsyncActions} from './vehicleAndReports/actions';
import {selectReportedVehicle} from './vehicleAndReports/selectors';

/** The requests spell it in two ways. */
type VehiclePayload = {vehicle_uuid: string} | {vehicleUuid: string};

/**
 * A `reload` for what is done to the vehicle under repair.
 * A deed that ends late must not bring its vehicle back in place of the one that was scanned meanwhile.
 */
export function reloadVehicleRecord(
  payload: VehiclePayload,
  state: RootState,
  options?: {isOutdated: boolean},
): UnknownAction[] {
  const uuid = 'vehicle_uuid' in payload ? payload.vehicle_uuid : payload.vehicleUuid;
  if (selectReportedVehicle(state)?.uuid !== uuid) return [];
  const vehicle_handle = makeVehicleHandleForUuid(uuid);
  return [vehicleStateAsyncActions.request({vehicle_handle, inBackground: true, ...options})];
}

/** An `andThen` for what changes a vehicle's record: its card is busy until the record is new, and acts on no old one. */
export const reloadOutdatedVehicleRecord = (_response: unknown, payload: VehiclePayload, state: RootState) =>
  reloadVehicleRecord(payload, state, {isOutdated: true});
