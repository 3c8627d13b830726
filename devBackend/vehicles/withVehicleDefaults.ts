import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {VehicleTask} from '../../src/gen/didodoVazaz/records/VehicleTask';
import {defaultCity, findNearestCity} from '../cities';
import {getNowInSeconds} from '../getNowInSeconds';
import type {StoredVehicle} from './StoredVehicle';

/** Missing fields get default values. Set a field to null to create a vehicle without it. */
export type PartialVehicle = {[K in keyof Omit<StoredVehicle, 'vehicle_tasks'>]?: StoredVehicle[K] | null} & {
  vehicle_tasks?: Partial<VehicleTask>[] | null;
};

const SECONDS_PER_HOUR = 3600;

export const withTaskDefaults = (vehicleId: number, given: Partial<VehicleTask>): VehicleTask => ({
  vehicle_id: vehicleId,
  task_type: VehicleTaskType.COLLECT,
  state: VehicleTaskState.OPENED,
  priority: VehicleTaskPriority.NORMAL,
  created: getNowInSeconds() - 2 * SECONDS_PER_HOUR,
  open_criteria_reasons: [],
  ...given,
});

/** Adds default values: the vehicle is near the center of the default city and has one open task. */
export function withVehicleDefaults<Given extends PartialVehicle>(id: number, given: Given) {
  const code = String(id).padStart(6, '0');
  const lat = given.lat ?? defaultCity.center.lat + 0.001;
  const lng = given.lng ?? defaultCity.center.lng;
  return {
    vehicle_id: id,
    uuid: `${code.slice(0, 3)}-${code.slice(3)}`,
    frame_vin: `LMR${String(id).padStart(14, '0')}`,
    iot: `IOT${String(id).padStart(8, '0')}`,
    name: `V${id}`,
    vehicle_type: VehicleType.SCOOTER,
    vehicle_model: given.vehicle_type === VehicleType.EBIKE ? VehicleModel.OKAI_EBIKE : VehicleModel.ES_MAX_SWAPPABLE,
    city_name: findNearestCity({lat, lng}).name,
    features: [],
    state: VehicleState.OPERATIONAL,
    in_state_since_ts: getNowInSeconds() - 48 * SECONDS_PER_HOUR,
    lat,
    lng,
    last_update: getNowInSeconds() - 60,
    last_location_ts: getNowInSeconds() - 60,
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
    vehicle_tasks: (given.vehicle_tasks ?? [{}]).map(task => withTaskDefaults(id, task)),
  };
}
