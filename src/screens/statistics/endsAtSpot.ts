import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const spotTaskTypes: string[] = [VehicleTaskType.DEPLOY, VehicleTaskType.REBALANCE, VehicleTaskType.PARK];

/** Whether a task of the type ends at a deployment spot. */
export const endsAtSpot = (taskType: string): boolean => spotTaskTypes.includes(taskType);
