import type {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';

/** What every scanner reports. */
export interface VehicleIdentifierData {
  /** False for a typed code. */
  byScanner: boolean;
  vehicleHandle: VehicleHandle & {
    type: typeof VehicleHandleType.UUID | typeof VehicleHandleType.FRAME_VIN;
    value: string;
  };
}
