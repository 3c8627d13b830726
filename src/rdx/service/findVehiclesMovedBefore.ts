import type {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {findDoneBefore} from '../helpers/findDoneBefore';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';

/** Which of the refused vehicles a request without an answer has moved into the state. */
export const findVehiclesMovedBefore = (
  {rentalOrderCharger}: RentalChargerApiClient,
  target: VehicleState,
  refused: string[],
  lost?: {vehicle_uuids: string[]},
) =>
  findDoneBefore(refused, lost?.vehicle_uuids, async uuid => {
    const {vehicle} = await rentalOrderCharger.serviceGetVehicleState({vehicle_handle: makeVehicleHandleForUuid(uuid)});
    return vehicle.state === target;
  });
