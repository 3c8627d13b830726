import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const spotTaskTypes: string[] = [VehicleTaskType.DEPLOY, VehicleTaskType.REBALANCE, VehicleTaskType.PARK];

/** True if tasks of this type end at a deployment spot. */
export const endsAtSpot = (taskType: string): boolean => spotTaskTypes.includes(taskType);
