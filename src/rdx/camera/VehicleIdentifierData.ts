import type {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';

/** Result of every vehicle scanner. */
export interface VehicleIdentifierData {
  /** False if the code was typed. */
  byScanner: boolean;
  vehicleHandle: VehicleHandle & {
    type: typeof VehicleHandleType.UUID | typeof VehicleHandleType.FRAME_VIN;
    value: string;
  };
}
