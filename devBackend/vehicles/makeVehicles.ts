import {VehicleFeatureEnum} from '../../src/gen/didodoVazaz/enums/VehicleFeatureEnum';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskCriteriaName} from '../../src/gen/didodoVazaz/enums/VehicleTaskCriteriaName';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {City} from '../cities';
import {getNowInSeconds} from '../getNowInSeconds';
import {BACKEND_ORIGIN} from '../origin';
import type {GeoPosition, SeededRandom} from '../seededRandom';
import {sampleIssues} from '../vehicleIssues/sampleIssues';
import {makeSparePartReport} from './makeSpareParts';
import type {StoredVehicle} from './StoredVehicle';
import {type PartialVehicle, withTaskDefaults, withVehicleDefaults} from './withVehicleDefaults';

const reasonByTaskType: Record<VehicleTaskType, VehicleTaskCriteriaName> = {
  battery_swap: VehicleTaskCriteriaName.BATTERY_CHARGE_LEVEL,
  collect: VehicleTaskCriteriaName.CHARGER_REPORT,
  search: VehicleTaskCriteriaName.LOST_GPS,
  rebalance: VehicleTaskCriteriaName.LOW_UTILISATION_PREDICTED,
  deploy: VehicleTaskCriteriaName.VEHICLE_DEPLOY_STATE,
  safety_check: VehicleTaskCriteriaName.VEHICLE_USER_BAD_FEEDBACK,
  park: VehicleTaskCriteriaName.VEHICLE_ON_THE_GROUND,
  licence_plate_replacement: VehicleTaskCriteriaName.VEHICLE_LICENCE_PLATE_REPLACEMENT,
  missing_helmet: VehicleTaskCriteriaName.VEHICLE_MISING_HELMET,
  on_street_repair: VehicleTaskCriteriaName.CRITICAL_ERROR,
};
/** IDs of the workers who hold the collected vehicles in the default data set: the contractor and the mechanic. */
const collectedVehicleHolderIds = [101, 105];
const taskTypes = Object.keys(reasonByTaskType) as VehicleTaskType[];
const taskPriorities = Object.values(VehicleTaskPriority).filter(value => typeof value === 'number');

const modelsByVehicleType = {
  [VehicleType.SCOOTER]: [VehicleModel.ES_MAX_SWAPPABLE, VehicleModel.DRAGON_2_0, VehicleModel.COBRA2],
  [VehicleType.EBIKE]: [VehicleModel.OKAI_EBIKE, VehicleModel.ACTON_EBIKE],
};

/**
 * Fields for vehicles with special conditions, keyed by the vehicle's index. The conditions repeat every 40 vehicles.
 */
const specialFieldsByVehicleIndex: Record<number, PartialVehicle> = {
  3: {is_battery_faulty: true, battery_error_code: 'B17'},
  7: {is_battery_under_risk_of_fire: true, battery_error_code: 'B02'},
  5: sampleIssues.toInspect,
  9: sampleIssues.toResolve,
  10: {battery_compartment: {should_block_screen: false}},
  20: {battery_compartment: {should_block_screen_immediately: true}},
  30: {battery_compartment: {opens_after_seconds: null}},
  11: {iot_errors: [12]},
  13: {iot_errors: [3, 45]},
  12: {
    vehicle_search_attempts: 3,
    vehicle_tasks: [
      {
        task_type: VehicleTaskType.SEARCH,
        state: VehicleTaskState.IN_PROGRESS,
        priority: VehicleTaskPriority.CRITICAL,
        open_criteria_reasons: [{criteria: VehicleTaskCriteriaName.LOST_GPS}],
      },
      {task_type: VehicleTaskType.COLLECT, state: VehicleTaskState.CLOSED},
      {task_type: VehicleTaskType.BATTERY_SWAP, state: VehicleTaskState.FAILED, priority: VehicleTaskPriority.LOW},
    ],
  },
  14: {is_battery_under_risk_of_fire: true, battery_error_code: 'B02', is_battery_swappable: false},
  15: sampleIssues.resolved,
  17: {state: VehicleState.LOST},
  19: {state: VehicleState.WAITING_FOR_SERVICE, vehicle_tasks: []},
  23: {state: VehicleState.COLLECTED},
  21: {missing_spare_part_report: makeSparePartReport({'HBR-TH': 1})},
  25: sampleIssues.earlier,
  27: {safety_check_required: true, vehicle_tasks: [{task_type: VehicleTaskType.COLLECT}]},
  31: {vehicle_tasks: []},
  33: {vehicle_tasks: [{task_type: VehicleTaskType.SEARCH}, {task_type: VehicleTaskType.COLLECT}]},
  35: sampleIssues.all,
  37: {uuid: null},
};

function makeRecentTrack(random: SeededRandom, end: GeoPosition): GeoPosition[] {
  const track = [end];
  while (track.length < 12) track.unshift(random.pickPositionNear(track[0]!, 180));
  return track;
}

/**
 * Creates vehicles with all kinds of tasks and problems, most of them within `radiusMeters` of the city center. IDs
 * start at `firstId`.
 */
export function makeVehicles(
  random: SeededRandom,
  city: City,
  count: number,
  firstId = 1001,
  radiusMeters = 4000,
): StoredVehicle[] {
  const now = getNowInSeconds();
  const {lat, lng} = city.center;
  return Array.from({length: count}, (_, index) => {
    const id = firstId + index;
    const isInTown = random.next() < 0.93;
    const position = isInTown
      ? random.pickPositionNear(city.center, radiusMeters)
      : random.pickPositionNear({lat, lng: lng + 0.078}, 500);
    const vehicle_type = random.next() < 0.3 ? VehicleType.EBIKE : VehicleType.SCOOTER;
    const condition = index === 59 ? {state: VehicleState.DEAD} : specialFieldsByVehicleIndex[index % 40];
    const isLost = condition?.state === VehicleState.LOST;
    const type = isLost ? VehicleTaskType.SEARCH : taskTypes[index % taskTypes.length]!;
    const isCollected = condition?.state === VehicleState.COLLECTED;
    const round = Math.floor(index / taskTypes.length);
    const fortieth = Math.floor(index / 40);
    // Rebalance tasks with the default reason can only end with a deploy session, so give half of them another reason.
    // For collected vehicles, which are 40 apart, `round` is always even. Adding `fortieth` makes them alternate as
    // well.
    const reasons =
      (round + fortieth) % 2 ? {...reasonByTaskType, rebalance: reasonByTaskType.collect} : reasonByTaskType;
    const tasks = random.next() < 0.2 && type !== VehicleTaskType.COLLECT ? [type, VehicleTaskType.COLLECT] : [type];
    const hoursAgo = (max: number) => now - random.integer(1, max * 60) * 60;
    const scanned = random.pickPositionNear(position, 250);
    const dropOff = random.next() < 0.5 ? position : random.pickPositionNear(position, 120);
    return withVehicleDefaults(id, {
      ...position,
      name: `${vehicle_type === VehicleType.EBIKE ? 'B' : 'S'}${id}`,
      vehicle_type,
      vehicle_model: random.pick(modelsByVehicleType[vehicle_type]),
      city_name: city.name,
      features: Object.values(VehicleFeatureEnum).filter(() => random.next() < 0.25),
      is_helmet_lock_code_present: index % 2 === 1,
      in_state_since_ts: hoursAgo(96),
      last_update: isLost ? hoursAgo(72) : now - random.integer(5, 300),
      last_scanned_ts: hoursAgo(200),
      last_scanned_lat: scanned.lat,
      last_scanned_lng: scanned.lng,
      last_finished_order_time: hoursAgo(60),
      last_finished_order_user_dropoff_lat: dropOff.lat,
      last_finished_order_user_dropoff_lng: dropOff.lng,
      last_finished_safety_check_time: hoursAgo(160),
      safety_check_interval_hours: 168,
      charge: type === VehicleTaskType.BATTERY_SWAP ? random.integer(0, 30) : random.integer(15, 100),
      vehicle_tasks: tasks.map(task_type =>
        withTaskDefaults(id, {
          task_type,
          ...(isCollected && {state: VehicleTaskState.IN_PROGRESS}),
          priority: taskPriorities[(index + round) % taskPriorities.length]!,
          created: hoursAgo(48),
          open_criteria_reasons: [{criteria: reasons[task_type]}],
        }),
      ),
      vehicle_recent_track: makeRecentTrack(random, position),
      ...(random.next() < 0.6 && {
        licence_plate: `${random.pick(['AKL', 'BNR', 'DVE', 'KTM'])} ${String(id % 1000).padStart(3, '0')}`,
        last_licence_plate_replacement_time: hoursAgo(900),
      }),
      ...(random.next() < 0.8 && {
        photo: {...dropOff, created: hoursAgo(60), path: `${BACKEND_ORIGIN}/__photos/parked-${id}.png`},
      }),
      ...(isLost && {iot_id: 65536 + id, vehicle_search_attempts: random.integer(0, 4)}),
      ...(isCollected && {
        held_by: collectedVehicleHolderIds[Math.floor(fortieth / 2) % collectedVehicleHolderIds.length],
      }),
      ...condition,
    }) as StoredVehicle;
  });
}
