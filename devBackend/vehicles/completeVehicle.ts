/*
 * Creates full vehicle and task records from a few given fields. Defaults come first and the given
 * fields are spread over them, so a given value wins even if it is null. The tasks are the
 * exception: they are completed one by one and written last.
 */
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {VehicleTask} from '../../src/gen/didodoVazaz/records/VehicleTask';
import {cityList} from '../features/cities';
import {findCity} from '../findCity';
import type {StoredVehicle} from './StoredVehicle';

/** Fields with null stay null, so that a vehicle can lack what others have. */
export type VehicleInPart = {[K in keyof Omit<StoredVehicle, 'vehicle_tasks'>]?: StoredVehicle[K] | null} & {
  /**
   * Null or a missing list results in one default task, and an empty list in none.
   */
  vehicle_tasks?: Partial<VehicleTask>[] | null;
};

const HOUR = 3600;
const now = () => Math.floor(Date.now() / 1000);

/**
 * An empty `given` results in a collect task that was opened two hours (7200 seconds) ago.
 */
export const completeTask = (vehicleId: number, given: Partial<VehicleTask>): VehicleTask => ({
  vehicle_id: vehicleId,
  task_type: VehicleTaskType.COLLECT,
  state: VehicleTaskState.OPENED,
  priority: VehicleTaskPriority.NORMAL,
  created: now() - 2 * HOUR,
  open_criteria_reasons: [],
  ...given,
});

/** A vehicle near the centre of the first city, with one open task, but for what is given. */
export function completeVehicle<Given extends VehicleInPart>(id: number, given: Given) {
  // 7919 shares no factor with 1,000,000, so the codes repeat only for ids that differ by a
  // multiple of a million. Id 7 gives 55433, padded to `055433`, and so the uuid `055-433`.
  const code = String((id * 7919) % 1_000_000).padStart(6, '0');
  const {centre} = cityList[0]!;
  // A null position falls back to a spot about 110 metres north of the centre, which is used to
  // find the city name. The vehicle itself still gets the null, because `given` is spread later.
  const lat = given.lat ?? centre.lat + 0.001;
  const lng = given.lng ?? centre.lng;
  const cities = Object.fromEntries(cityList.map(city => [city.id, city]));
  return {
    vehicle_id: id,
    uuid: `${code.slice(0, 3)}-${code.slice(3)}`,
    frame_vin: `LMR${String(id).padStart(14, '0')}`,
    iot: `IOT${String(id).padStart(8, '0')}`,
    name: `V${id}`,
    vehicle_type: VehicleType.SCOOTER,
    vehicle_model: given.vehicle_type === VehicleType.EBIKE ? VehicleModel.OKAI_EBIKE : VehicleModel.ES_MAX_SWAPPABLE,
    city_name: findCity({cities}, {gps_lat: String(lat), gps_lng: String(lng)}).name,
    features: [],
    state: VehicleState.OPERATIONAL,
    in_state_since_ts: now() - 48 * HOUR,
    lat,
    lng,
    last_update: now() - 60,
    last_location_ts: now() - 60,
    charge: 80,
    is_battery_faulty: false,
    is_battery_under_risk_of_fire: false,
    is_battery_swappable: true,
    is_battery_compartment_open: false,
    is_force_battery_compartment_open_enabled: false,
    iot_errors: [],
    is_helmet_lock_code_present: false,
    safety_check_required: false,
    vehicle_recent_track: [],
    ...given,
    vehicle_tasks: (given.vehicle_tasks ?? [{}]).map(task => completeTask(id, task)),
  };
}
