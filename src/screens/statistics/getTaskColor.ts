import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import {Colors} from '../../uikit';

const colorByTaskType: Partial<Record<string, string>> = {
  [VehicleTaskType.BATTERY_SWAP]: Colors.content.primary,
  [VehicleTaskType.COLLECT]: Colors.bg.positivePrimary,
  [VehicleTaskType.SEARCH]: Colors.yellow500,
  [VehicleTaskType.REBALANCE]: Colors.content.secondary,
  [VehicleTaskType.SAFETY_CHECK]: Colors.red700,
  [VehicleTaskType.DEPLOY]: Colors.content.promoSecondary,
};

export const getTaskColor = (taskType: string): string => colorByTaskType[taskType] ?? Colors.content.primary;
