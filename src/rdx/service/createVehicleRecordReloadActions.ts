import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {vehicleStateAsyncActions} from './vehicleAndReports/actions';
import {selectReportedVehicle} from './vehicleAndReports/selectors';

/** Some requests use snake case, others camel case. */
type VehicleUuidPayload = {vehicle_uuid: string} | {vehicleUuid: string};

/**
 * Pass this as the `reload` option for requests that change the vehicle under repair. Returns no actions if the worker
 * has scanned another vehicle in the meantime, because a reload would bring back the previous vehicle.
 */
export function createVehicleRecordReloadActions(
  payload: VehicleUuidPayload,
  state: RootState,
  options?: {isOutdated: boolean},
): UnknownAction[] {
  const uuid = 'vehicle_uuid' in payload ? payload.vehicle_uuid : payload.vehicleUuid;
  if (selectReportedVehicle(state)?.uuid !== uuid) return [];
  const vehicle_handle = makeVehicleHandleForUuid(uuid);
  return [vehicleStateAsyncActions.request({vehicle_handle, inBackground: true, ...options})];
}

/**
 * Pass this as the `andThen` option for requests that change the vehicle's record. The worker can't use the actions on
 * the repair screen until the new record has loaded, because the old one is outdated.
 */
export const createOutdatedVehicleRecordReloadActions = (payload: VehicleUuidPayload, state: RootState) =>
  createVehicleRecordReloadActions(payload, state, {isOutdated: true});
