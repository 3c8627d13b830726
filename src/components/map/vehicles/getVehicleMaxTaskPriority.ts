import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import type {MapVehicleTask} from './vehicleMarkerTypes';

/** Called for thousands of vehicles when the list first loads, so avoid allocating arrays here. */
export function getVehicleMaxTaskPriority(tasks: readonly MapVehicleTask[] = []): VehicleTaskPriority {
  if (!tasks.length) return VehicleTaskPriority.NORMAL;
  let highest: VehicleTaskPriority = VehicleTaskPriority.LOW;
  for (const {priority} of tasks) if (priority !== undefined && priority > highest) highest = priority;
  return highest;
}
