import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';

/** True if the server lists the vehicle's open tasks and a battery swap isn't among them. */
export const isBatterySwapped = ({tasks}: CollectableVehicle) =>
  tasks !== undefined && !tasks.some(({task_type}) => task_type === VehicleTaskType.BATTERY_SWAP);
