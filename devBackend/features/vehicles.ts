import {z} from 'zod';

import {VehicleDetailsContext} from '../../src/gen/didodoVazaz/enums/VehicleDetailsContext';
import {VehicleHandleType} from '../../src/gen/didodoVazaz/enums/VehicleHandleType';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {CollectableVehicle} from '../../src/gen/didodoVazaz/records/CollectableVehicle';
import type {VehicleDetailsRecord} from '../../src/gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../src/gen/didodoVazaz/records/VehicleHandle';
import type {VehicleTask} from '../../src/gen/didodoVazaz/records/VehicleTask';
import {endpoints as search} from '../../src/gen/didodoVazaz/rentalOpsSearch/endpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {endpoints as uploader} from '../../src/gen/didodoVazaz/rentalUploader/endpoints';
import {throwApiError} from '../apiError';
import {type City, defaultCity, findCity, secondCity} from '../cities';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {groupByResponsibilityArea} from '../groupByResponsibilityArea';
import type {SeededRandom} from '../seededRandom';
import {filterValuesSchema, isListedVehicle, matchesFilters} from '../vehicles/filterVehicles';
import {makeVehicles} from '../vehicles/makeVehicles';
import {makeWorkshopVehicles} from '../vehicles/makeWorkshopVehicles';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {type PartialVehicle, withTaskDefaults, withVehicleDefaults} from '../vehicles/withVehicleDefaults';
import {getOpenTasks} from '../vehicleTasks';

const toVehiclesById = (vehicles: StoredVehicle[]) =>
  Object.fromEntries(vehicles.map(vehicle => [vehicle.vehicle_id, vehicle]));

/** Returns a function that checks if a vehicle has this code. Hyphens are ignored, so 123456 matches 123-456. */
export const createUuidMatcher = (code: string) => {
  const digits = code.replace('-', '');
  return ({uuid}: StoredVehicle) => uuid?.replace('-', '') === digits;
};

export const vehicleHandleSchema = z.object({
  type: z.enum(VehicleHandleType),
  value: z.union([z.string(), z.number()]),
});

export function findVehicle({vehicles}: Pick<DevState, 'vehicles'>, {type, value}: VehicleHandle): StoredVehicle {
  const isSought =
    type === VehicleHandleType.UUID
      ? createUuidMatcher(String(value))
      : ({frame_vin}: StoredVehicle) => frame_vin === value;
  const found = type === VehicleHandleType.ID ? vehicles[value] : Object.values(vehicles).find(isSought);
  return found ?? throwApiError(404, 'VEHICLE_NOT_FOUND');
}

export const findVehicleByUuid = (state: DevState, uuid: string) =>
  findVehicle(state, {type: VehicleHandleType.UUID, value: uuid});

export function toListedVehicle(vehicle: StoredVehicle): CollectableVehicle {
  const {vehicle_id, name, lat, lng, charge, vehicle_type: type, state, iot_id} = vehicle;
  const tasks = getOpenTasks(vehicle).map(({task_type, priority}) => ({task_type, priority}));
  return {vehicle_id, name, lat, lng, charge, type, state, tasks, ...(iot_id && {iot_id})};
}

/** Converts a vehicle to the record that the API returns. If its time for a test is up, the vehicle is locked. */
function toVehicleDetails(vehicle: StoredVehicle): VehicleDetailsRecord {
  const {
    vehicle_recent_track: _track,
    photo: _photo,
    missing_spare_part_report: _missing,
    used_spare_part_report: _used,
    repair_history: _history,
    iot_status: _iotStatus,
    display_errors: _displayErrors,
    rfid_tag: _tag,
    is_maintenance_top_offender: _isTopOffender,
    triage_settings: _triageSettings,
    triage: _triage,
    vehicle_issues_to_inspect: _toInspect,
    vehicle_issues_to_resolve: _toResolve,
    vehicle_resolved_issues: _resolved,
    reports: _reports,
    held_by: _holder,
    booked_by: _booker,
    prepared_by: _preparer,
    checked_by: _checker,
    search_reports: _searches,
    before_collect: _before,
    battery_compartment: _compartment,
    battery_compartment_run: _run,
    is_helmet_locked: _helmet,
    is_cable_locked: _cable,
    unlocked_for_test_until,
    ...record
  } = vehicle;
  return {
    ...record,
    ...((unlocked_for_test_until ?? 0) > getNowInSeconds() && {unlocked_for_test_until}),
    vehicle_tasks: getOpenTasks(vehicle),
  };
}

function createVehicleClusterInfo(state: DevState, city: City, vehicles: StoredVehicle[]) {
  const {groups, outside} = groupByResponsibilityArea(state, city, vehicles);
  const clusters = groups.map(({area, centroid, items}) => ({
    area_id: area.id,
    centroid,
    vehicle_count: items.length,
    vehicles: items.map(toListedVehicle),
  }));
  return {clusters, non_clustered_vehicles: outside.map(toListedVehicle)};
}

export const vehicles: BackendFeature = {
  seed: random => ({
    vehicles: toVehiclesById([
      ...makeVehicles(random, defaultCity, 320),
      ...makeVehicles(random, secondCity, 60, 5001),
      ...makeWorkshopVehicles(),
    ]),
  }),
  dataSets: {
    // Add vehicles around the worker, so that the map is full when it opens.
    'all-features': (state, random) => {
      Object.assign(state.vehicles, toVehiclesById(makeVehicles(random, defaultCity, 60, 2001, 700)));
    },
    ...Object.fromEntries(
      [0, 500, 5_000, 20_000].map(count => [
        `vehicles-${count}`,
        (state: DevState, random: SeededRandom) =>
          void (state.vehicles = toVehiclesById(makeVehicles(random, defaultCity, count))),
      ]),
    ),
  },
  completeRecord: {
    vehicles(id, given, known) {
      if (!known) return withVehicleDefaults(Number(id), given as PartialVehicle);
      const tasks = given.vehicle_tasks?.map(task => withTaskDefaults(Number(id), task as Partial<VehicleTask>));
      return {...given, ...(tasks && {vehicle_tasks: tasks})};
    },
  },
  handlers: [
    createEndpointHandler(search.chargerGetVehiclesByCity, {
      body: z.object({request_cluster_info: z.boolean(), filter_values_v2: filterValuesSchema}),
      handle: ({state, query, body}) => {
        const city = findCity(query);
        const inCity = Object.values(state.vehicles).filter(({city_name}) => city_name === city.name);
        const listed = inCity.filter(
          vehicle => isListedVehicle(vehicle) && matchesFilters(vehicle, body.filter_values_v2),
        );
        const lost = inCity.filter(({state: itsState, iot_id}) => itsState === VehicleState.LOST && iot_id);
        return {
          ...(body.request_cluster_info
            ? {cluster_info: createVehicleClusterInfo(state, city, listed)}
            : {vehicles: listed.map(toListedVehicle)}),
          lost_vehicles: Object.fromEntries(lost.map(vehicle => [vehicle.iot_id, toListedVehicle(vehicle)])),
        };
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleGetDetailsByIdentifier, {
      body: z.object({
        vehicle_handle: vehicleHandleSchema,
        is_scanned: z.boolean().optional(),
        is_scanned_by_bluetooth: z.boolean().optional(),
        context: z.enum(VehicleDetailsContext).optional(),
      }),
      handle: ({state, query, body}) => {
        const vehicle = findVehicle(state, body.vehicle_handle);
        if (body.is_scanned || body.is_scanned_by_bluetooth) {
          vehicle.last_scanned_ts = getNowInSeconds();
          if (query.gps_lat && query.gps_lng) {
            vehicle.last_scanned_lat = Number(query.gps_lat);
            vehicle.last_scanned_lng = Number(query.gps_lng);
          }
        }
        return toVehicleDetails(vehicle);
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleGetRecentTrack, {
      handle: ({state, query}) => {
        const {vehicle_recent_track} = findVehicle(state, {type: VehicleHandleType.ID, value: query.vehicle_id ?? ''});
        return {vehicle_recent_track};
      },
    }),
    createEndpointHandler(uploader.chargerGetVehicleParkingPhoto, {
      body: z.object({vehicle_id: z.number()}),
      handle: ({state, body}) => {
        const {photo} = findVehicle(state, {type: VehicleHandleType.ID, value: body.vehicle_id});
        return {...(photo && {photo})};
      },
    }),
  ],
};
