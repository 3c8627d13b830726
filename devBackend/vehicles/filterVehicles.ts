import {z} from 'zod';

import {ChargerVehicleFilterGroupType as Group} from '../../src/gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {FilterValue, FilterValues} from '../../src/gen/didodoVazaz/records/FilterValues';
import type {VehicleTask} from '../../src/gen/didodoVazaz/records/VehicleTask';
import {getOpenTasks} from '../vehicleTasks';
import type {StoredVehicle} from './StoredVehicle';

export const filterValuesSchema: z.ZodType<FilterValues> = z.lazy(() =>
  z.record(
    z.string(),
    z.strictObject({
      id: z.string(),
      value: z.literal(true).optional(),
      items: filterValuesSchema.optional(),
      range: z.strictObject({min: z.number().int().optional(), max: z.number().int().optional()}).optional(),
    }),
  ),
);

/** Vehicles in these states aren't on the street, so the API leaves them out of the list for the app's map. */
const unlistedStates: VehicleState[] = [
  VehicleState.COLLECTED,
  VehicleState.WAITING_FOR_SERVICE,
  VehicleState.BEING_SERVICED,
  VehicleState.ON_HOLD,
  VehicleState.IN_TRANSIT,
];

export const isListedVehicle = (vehicle: StoredVehicle) =>
  !unlistedStates.includes(vehicle.state) && getOpenTasks(vehicle).length > 0;

/** Lowest and highest charge in percent, both inclusive. */
export const chargeRangeByLevel: Record<string, [number, number]> = {
  '0_20': [0, 20],
  '21_50': [21, 50],
  '51_100': [51, 100],
};

const isInChargeLevel = ({charge = 0}: StoredVehicle, level: string) => {
  const [min, max] = chargeRangeByLevel[level] ?? [0, -1];
  return Math.round(charge) >= min && Math.round(charge) <= max;
};

/** True if at least one choice in the group matches, or if nothing is selected in it. */
function matchesFilterGroup(
  group: FilterValue | undefined,
  test: (id: string, choice: FilterValue) => boolean,
): boolean {
  const choices = Object.entries(group?.items ?? {});
  return choices.length === 0 || choices.some(([id, choice]) => choice !== undefined && test(id, choice));
}

/** Returns the vehicle's open tasks that match the filters. A task must match every filter group. */
export function getMatchingTasks(vehicle: StoredVehicle, values: FilterValues): VehicleTask[] {
  const fitsVehicle =
    matchesFilterGroup(values[Group.VEHICLE_MODEL], id => vehicle.vehicle_model === id) &&
    matchesFilterGroup(values[Group.VEHICLE_STATE], id => vehicle.state === id) &&
    matchesFilterGroup(values[Group.BATTERY_CHARGE], id => isInChargeLevel(vehicle, id));
  if (!fitsVehicle) return [];
  const {min = 0, max = Infinity} = values[Group.VEHICLE_TASK_AVAILABILITY_TIME]?.range ?? {};
  return getOpenTasks(vehicle).filter(
    ({task_type, priority, created}) =>
      created >= min &&
      created <= max &&
      matchesFilterGroup(values[Group.VEHICLE_TASK_PRIORITIES], id => String(priority) === id) &&
      matchesFilterGroup(
        values[Group.VEHICLE_TASK_TYPES],
        // Each task type can have its own filter for the battery charge.
        (id, choice) => task_type === id && matchesFilterGroup(choice, level => isInChargeLevel(vehicle, level)),
      ),
  );
}

export const matchesFilters = (vehicle: StoredVehicle, values: FilterValues) =>
  getMatchingTasks(vehicle, values).length > 0;
