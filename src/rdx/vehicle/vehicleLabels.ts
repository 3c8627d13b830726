import {VehicleModel} from '../../gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';

const bikeModels: string[] = [VehicleModel.ACTON_EBIKE, VehicleModel.HJ_EBIKE, VehicleModel.OKAI_EBIKE];

export const getVehicleIconName = (model: string) => (bikeModels.includes(model) ? 'bike' : 'scooter');

/** Returns the model itself if it has no translation. */
export const getVehicleModelTranslationKey = (model: string): string =>
  ($tk.global.vehicleModel as Record<string, string>)[model] ?? model;

/** Returns the task type itself if it has no translation. */
export const getVehicleTaskTypeIntlId = (taskType: string): string =>
  ($tk.global.vehicleTaskType as Record<string, string>)[taskType] ?? taskType;

const intlIdByVehicleState: Partial<Record<string, string>> = {
  [VehicleState.OPERATIONAL]: $tk.vehicleStatuses.operational,
  [VehicleState.COLLECTED]: $tk.vehicleStatuses.collected,
  [VehicleState.WAITING_FOR_DEPLOYMENT]: $tk.vehicleStatuses.waitingForDeployment,
  [VehicleState.BEING_DEPLOYED]: $tk.vehicleStatuses.beingDeployed,
  [VehicleState.WAITING_FOR_SERVICE]: $tk.vehicleStatuses.waitingForService,
  [VehicleState.BEING_SERVICED]: $tk.vehicleStatuses.beingServiced,
  [VehicleState.DEAD]: $tk.vehicleStatuses.dead,
  [VehicleState.LOST]: $tk.vehicleStatuses.lost,
  [VehicleState.DISASSEMBLED]: $tk.vehicleStatuses.disassembled,
  [VehicleState.SOLD]: $tk.vehicleStatuses.sold,
  [VehicleState.LOST_FOREVER]: $tk.vehicleStatuses.lostForever,
  [VehicleState.MOVED_TO_ANOTHER_SHARD]: $tk.vehicleStatuses.movedToAnotherShard,
  [VehicleState.ON_HOLD]: $tk.vehicleStatuses.on_hold,
  [VehicleState.IN_TRANSIT]: $tk.vehicleStatuses.in_transit,
};

export const getVehicleStateIntlId = (state?: string | null): string =>
  intlIdByVehicleState[state ?? ''] ?? $tk.vehicleStatuses.unknown;

/**
 * Hides all but the last four characters. That's enough for the worker to compare two codes, but doesn't reveal them.
 */
export const maskVehicleUuid = (uuid: string): string => `XXX${uuid.slice(-4)}`;
