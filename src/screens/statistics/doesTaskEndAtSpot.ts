import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const taskTypesEndingAtSpot: string[] = [VehicleTaskType.DEPLOY, VehicleTaskType.REBALANCE, VehicleTaskType.PARK];

export const doesTaskEndAtSpot = (taskType: string): boolean => taskTypesEndingAtSpot.includes(taskType);
