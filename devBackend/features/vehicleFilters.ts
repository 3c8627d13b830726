/*
 * Builds the filter tree for the vehicle list, with a result count for each choice. The handler
 * narrows the vehicles to the listed ones in the requested city, and makeFilterTree counts matches
 * by running getMatchingTasks with one group's selection replaced at a time. The worker's current
 * selection affects the counts but not which choices appear. Whether the worker has a battery swap
 * session decides if the battery swap choice is disabled.
 */
import {z} from 'zod';

import {ChargerVehicleFilterGroupType as Group} from '../../src/gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import {FilterCriteriaValueType} from '../../src/gen/didodoVazaz/enums/FilterCriteriaValueType';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {ChargerVehicleFilter} from '../../src/gen/didodoVazaz/records/ChargerVehicleFilter';
import type {FilterValue, FilterValues} from '../../src/gen/didodoVazaz/records/FilterValues';
import {endpoints as search} from '../../src/gen/didodoVazaz/rentalOpsSearch/endpoints';
import {findCity} from '../cities';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {chargeRangeByLevel, filterValuesSchema, getMatchingTasks, isListedVehicle} from '../vehicles/filterVehicles';
import type {StoredVehicle} from '../vehicles/StoredVehicle';

/**
 * Turns an id into a label: "on_street_repair" becomes "On street repair".
 */
const toDisplayName = (id: string) => {
  const words = id.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * Maps each priority value to a label made from its enum member name, unlike the other groups,
 * whose labels come from the id itself.
 */
const taskPriorityNames: Record<string, string> = Object.fromEntries(
  Object.entries(VehicleTaskPriority).map(([name, value]) => [value, toDisplayName(name.toLowerCase())]),
);

/**
 * A range of [20, 50] would be shown as "20–50%". The keys stay the level ids, which the filter
 * values refer to.
 */
const chargeLevelNames = Object.fromEntries(
  Object.entries(chargeRangeByLevel).map(([id, [min, max]]) => [id, `${min}–${max}%`]),
);
const createDisplayNamesById = (ids: Iterable<string>) =>
  Object.fromEntries([...ids].map(id => [id, toDisplayName(id)]));

const noBatteriesDisabledReason = {
  title: 'No batteries',
  text: 'Report the batteries that you pick up before you swap one',
};

/**
 * Creates the filter tree. Each choice has a count: the number of results if the worker selected only this choice in
 * its group and left all other groups as they are.
 */
function makeFilterTree(
  vehicles: StoredVehicle[],
  values: FilterValues,
  hasBatteries: boolean,
): ChargerVehicleFilter[] {
  // Recounts all vehicles for one hypothetical selection. If the matching tasks per vehicle are 2,
  // 0 and 1, the result is 3 for tasks but 2 for vehicles, because each vehicle then counts at
  // most once.
  const countWith = (group: Group, choice: FilterValue | undefined, what: 'tasks' | 'vehicles') => {
    // Replaces only this group's selection and keeps the others. Without a choice the group
    // becomes undefined, which removes its restriction and gives the count for the group as a
    // whole.
    const choices = {...values, [group]: choice && {id: group, items: {[choice.id]: choice}}};
    const counts = vehicles.map(vehicle => getMatchingTasks(vehicle, choices).length);
    return counts.reduce((sum, count) => sum + (what === 'tasks' ? count : Math.min(count, 1)), 0);
  };
  // The group's own count ignores what is selected in it, while each item is counted as if it were
  // the only selection.
  const makeGroup = (id: Group, name: string, children: Record<string, string>, what: 'tasks' | 'vehicles') => ({
    id,
    name,
    count: countWith(id, undefined, what),
    valueType: FilterCriteriaValueType.MULTIPLE,
    items: Object.entries(children).map(([child, childName]) => ({
      id: child,
      name: childName,
      count: countWith(id, {id: child, value: true}, what),
      valueType: FilterCriteriaValueType.BOOLEAN,
    })),
  });

  const taskTypes = makeGroup(
    Group.VEHICLE_TASK_TYPES,
    'Tasks',
    createDisplayNamesById(Object.values(VehicleTaskType)),
    'tasks',
  );
  // Splits the battery swap tasks by charge level. The level is nested inside the task type
  // choice, so it narrows only battery swaps, whereas the separate battery group applies to the
  // vehicle in general.
  const swapByCharge = Object.entries(chargeLevelNames).map(([id, name]) => ({
    id,
    name,
    count: countWith(
      Group.VEHICLE_TASK_TYPES,
      {id: VehicleTaskType.BATTERY_SWAP, value: true, items: {[id]: {id, value: true}}},
      'tasks',
    ),
    valueType: FilterCriteriaValueType.BOOLEAN,
  }));
  // Battery swap is the only task type that gets child items, so they are added after makeGroup
  // has built the flat list. The disabled reason is left out entirely when the worker has
  // batteries; the counts are present either way. The task age group is a range, so it has neither
  // items nor a count.
  return [
    {
      ...taskTypes,
      items: taskTypes.items.map(item => ({
        ...item,
        ...(item.id === VehicleTaskType.BATTERY_SWAP && {
          items: swapByCharge,
          ...(!hasBatteries && {disabled_reason: noBatteriesDisabledReason}),
        }),
      })),
    },
    makeGroup(Group.VEHICLE_TASK_PRIORITIES, 'Priority', taskPriorityNames, 'tasks'),
    makeGroup(
      Group.VEHICLE_MODEL,
      'Vehicle model',
      createDisplayNamesById(new Set(vehicles.map(({vehicle_model: model}) => model).sort())),
      'vehicles',
    ),
    makeGroup(Group.BATTERY_CHARGE, 'Battery', chargeLevelNames, 'vehicles'),
    makeGroup(
      Group.VEHICLE_STATE,
      'State',
      createDisplayNamesById(new Set(vehicles.map(({state}) => state).sort())),
      'vehicles',
    ),
    {id: Group.VEHICLE_TASK_AVAILABILITY_TIME, name: 'Task age', valueType: FilterCriteriaValueType.RANGE},
  ];
}

export const vehicleFilters: BackendFeature = {
  handlers: [
    createEndpointHandler(search.chargerGetVehiclesFilters, {
      body: z.object({filter_values: filterValuesSchema}),
      handle: ({state, user, query, body}) => {
        const city = findCity(query);
        // The submitted filter values aren't applied here. Otherwise, models and states that the
        // worker has filtered out would vanish from the tree instead of staying available with
        // their counts.
        const vehicles = Object.values(state.vehicles).filter(
          vehicle => vehicle.city_name === city.name && isListedVehicle(vehicle),
        );
        return {filters: makeFilterTree(vehicles, body.filter_values, user.id in state.battery_swap_sessions)};
      },
    }),
  ],
};
