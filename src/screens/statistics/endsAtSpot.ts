import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const spotTaskTypes: string[] = [VehicleTaskType.DEPLOY, VehicleTaskType.REBALANCE, VehicleTaskType.PARK];

export const endsAtSpot = (taskType: string): boolean => spotTaskTypes.includes(taskType);
