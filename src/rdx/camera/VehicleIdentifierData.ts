import type {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';

/** Result of scanning a vehicle or typing its code. */
export interface VehicleIdentifierData {
  /** False if the worker typed the code. */
  byScanner: boolean;
  vehicleHandle: VehicleHandle & {
    type: typeof VehicleHandleType.UUID | typeof VehicleHandleType.FRAME_VIN;
    value: string;
  };
}
