import pick from 'lodash/pick';

import type {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {findAlreadyProcessedIds} from '../helpers/findAlreadyProcessedIds';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';

/**
 * Finds the rejected vehicles that an earlier request has already moved to another state, although its response was
 * lost. Returns their current states, keyed by UUID.
 */
export async function findStatesOfMovedVehicles(
  {rentalOrderCharger}: RentalChargerApiClient,
  isMoved: (state: VehicleState) => boolean,
  rejectedUuids: string[],
  lost?: {vehicle_uuids: string[]},
): Promise<Partial<Record<string, VehicleState>>> {
  const states: Record<string, VehicleState> = {};
  const movedUuids = await findAlreadyProcessedIds(rejectedUuids, lost?.vehicle_uuids, async uuid => {
    const {vehicle} = await rentalOrderCharger.serviceGetVehicleState({vehicle_handle: makeVehicleHandleForUuid(uuid)});
    states[uuid] = vehicle.state;
    return isMoved(vehicle.state);
  });
  return pick(states, movedUuids);
}
