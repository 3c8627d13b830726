import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import type {MapVehicleTask} from './vehicleMarkerTypes';

export const getVehicleMaxTaskPriority = (tasks: readonly MapVehicleTask[] = []): VehicleTaskPriority =>
  tasks.length
    ? (Math.max(...tasks.map(({priority}) => priority ?? VehicleTaskPriority.LOW)) as VehicleTaskPriority)
    : VehicleTaskPriority.NORMAL;
