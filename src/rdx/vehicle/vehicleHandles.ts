import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {isSameScooterId, parseScooterId} from './parseScooterId';

export const makeVehicleHandleForId = (id: number): VehicleHandle => ({type: VehicleHandleType.ID, value: id});
export const makeVehicleHandleForUuid = (uuid: string): VehicleHandle => ({type: VehicleHandleType.UUID, value: uuid});

/**
 * Converts the handle to a string, for use as a key in the vehicle details state. Codes with and without a hyphen
 * result in the same key.
 */
export function serializeVehicleHandle({type, value}: VehicleHandle): string {
  switch (type) {
    case VehicleHandleType.ID:
      return `ID:${value}`;
    case VehicleHandleType.UUID:
      return `UUID:${parseScooterId(String(value))}`;
    case VehicleHandleType.FRAME_VIN:
      return `FRAME_VIN:${value}`;
    default:
      throw new Error(`Unknown vehicle handle type: ${type}`);
  }
}

type VehicleIdentifiers = Pick<VehicleDetailsRecord, 'vehicle_id' | 'uuid' | 'frame_vin'>;

/** Returns an object that maps each of the vehicle's serialized handles to the vehicle's ID. */
export const getVehicleDetailsReferenceForMap = ({
  vehicle_id: id,
  uuid,
  frame_vin,
}: VehicleIdentifiers): Record<string, number> => ({
  [`ID:${id}`]: id,
  ...(uuid && {[serializeVehicleHandle(makeVehicleHandleForUuid(uuid))]: id}),
  ...(frame_vin && {[`FRAME_VIN:${frame_vin}`]: id}),
});

export const getVehicleDetailsClearReferenceForMap = (vehicle: VehicleIdentifiers): Record<string, null> =>
  Object.fromEntries(Object.keys(getVehicleDetailsReferenceForMap(vehicle)).map(key => [key, null]));

interface PartialVehicleIdentifiers {
  id?: number | null;
  uuid?: string | null;
  frame_vin?: string | null;
}

export function isVehicleFitHandle(
  {id, uuid, frame_vin}: PartialVehicleIdentifiers,
  {type, value}: VehicleHandle,
): boolean {
  switch (type) {
    case VehicleHandleType.ID:
      return Boolean(id) && id === value;
    case VehicleHandleType.UUID:
      return Boolean(uuid) && isSameScooterId(uuid!, String(value));
    case VehicleHandleType.FRAME_VIN:
      return frame_vin === value;
    default:
      return false;
  }
}
