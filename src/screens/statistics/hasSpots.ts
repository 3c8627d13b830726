import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const typesWithSpots: string[] = [VehicleTaskType.DEPLOY, VehicleTaskType.REBALANCE, VehicleTaskType.PARK];

/** Whether a task of the type ends at a deployment spot. */
export const hasSpots = (taskType: string): boolean => typesWithSpots.includes(taskType);
