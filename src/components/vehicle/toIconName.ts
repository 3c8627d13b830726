import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {IconName} from '../../uikit';

const iconNameByTaskType: Partial<Record<string, IconName>> = {
  [VehicleTaskType.BATTERY_SWAP]: 'task-battery-swap',
  [VehicleTaskType.COLLECT]: 'task-collect',
  [VehicleTaskType.DEPLOY]: 'task-deploy',
  [VehicleTaskType.REBALANCE]: 'task-rebalance',
  [VehicleTaskType.PARK]: 'task-rebalance',
  [VehicleTaskType.SAFETY_CHECK]: 'task-safety-check',
  [VehicleTaskType.SEARCH]: 'task-search',
  [VehicleTaskType.LICENCE_PLATE_REPLACEMENT]: 'task-licence-plate-replacement',
  [VehicleTaskType.MISSING_HELMET]: 'task-missing-helmet',
  [VehicleTaskType.ON_STREET_REPAIR]: 'repair',
};

export const toIconName = (taskType: string): IconName => iconNameByTaskType[taskType] ?? 'empty';
