import type {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {findAlreadyProcessedIds} from '../helpers/findAlreadyProcessedIds';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';

/**
 * Finds the rejected vehicles that are already in the target state because of an earlier request whose response was
 * lost.
 */
export const findVehicleUuidsAlreadyInState = (
  {rentalOrderCharger}: RentalChargerApiClient,
  target: VehicleState,
  rejectedUuids: string[],
  lost?: {vehicle_uuids: string[]},
) =>
  findAlreadyProcessedIds(rejectedUuids, lost?.vehicle_uuids, async uuid => {
    const {vehicle} = await rentalOrderCharger.serviceGetVehicleState({vehicle_handle: makeVehicleHandleForUuid(uuid)});
    return vehicle.state === target;
  });
