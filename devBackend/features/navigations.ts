import {z} from 'zod';

import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {calculateDistance} from '../../src/utils/calculateDistance';
import {throwApiError} from '../apiError';
import {findCity} from '../cities';
import {createIsInsideArea} from '../createIsInsideArea';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {isListedVehicle} from '../vehicles/filterVehicles';
import {hasOpenTask, hasUnstartedTask} from '../vehicleTasks';
import type {User} from './users';
import {toListedVehicle} from './vehicles';

export interface BatterySwapNavigation {
  id: number;
  user_id: number;
  tasks_to_complete: number;
  charger_responsibility_area_id?: number;
  revealed_vehicle_ids: number[];
  is_ended: boolean;
}

const {BATTERY_SWAP} = VehicleTaskType;
const VEHICLES_REVEALED_PER_SWAP = 2;

export const findRunningNavigation = ({navigations: all}: DevState, {id}: User) =>
  Object.values(all).find(({user_id, is_ended}) => user_id === id && !is_ended);

function getRunningNavigation(state: DevState, user: User, id: number | string): BatterySwapNavigation {
  const found = findRunningNavigation(state, user);
  return found && String(found.id) === String(id) ? found : throwApiError(400, 'NOT_EXISTS');
}

const navigationIdSchema = z.object({navigation_id: z.union([z.number(), z.string()])});

export const navigations: BackendFeature = {
  seed: () => ({navigations: {}}),
  handlers: [
    createEndpointHandler(endpoints.chargerNavigationStart, {
      body: z.object({
        tasks_to_complete: z.number().int().min(1),
        charger_responsibility_area_id: z.number().optional(),
      }),
      handle: ({state, user, body}) => {
        if (findRunningNavigation(state, user)) throwApiError(400, 'CHARGER_ALREADY_HAS_OPEN_BATTERY_SWAP_SESSION');
        const {charger_responsibility_area_id: areaId} = body;
        if (areaId !== undefined && !state.city_areas[areaId]) throwApiError(400, 'NOT_EXISTS');
        const id = getNextId(state.navigations);
        state.navigations[id] = {id, user_id: user.id, ...body, revealed_vehicle_ids: [], is_ended: false};
        return {navigation_id: id};
      },
    }),
    createEndpointHandler(endpoints.chargerNavigationGetRevealedVehicles, {
      body: navigationIdSchema,
      handle: ({state, user, query, body}) => {
        const navigation = getRunningNavigation(state, user, body.navigation_id);
        const {revealed_vehicle_ids: ids, charger_responsibility_area_id: areaId, tasks_to_complete} = navigation;
        const revealed = ids.flatMap(id => state.vehicles[id] ?? []);
        const swapped = revealed.filter(vehicle => !hasOpenTask(vehicle, BATTERY_SWAP)).length;
        const isDone = swapped >= tasks_to_complete;

        const city = findCity(query);
        const area = areaId === undefined ? undefined : state.city_areas[areaId];
        const isInside = area ? createIsInsideArea(area) : () => true;
        const place = query.gps_lat ? {lat: Number(query.gps_lat), lng: Number(query.gps_lng)} : city.center;
        const missing = isDone ? 0 : Math.max(0, VEHICLES_REVEALED_PER_SWAP * (swapped + 1) - revealed.length);
        const added = Object.values(state.vehicles)
          .filter(vehicle => vehicle.city_name === city.name && !ids.includes(vehicle.vehicle_id))
          .filter(vehicle => isListedVehicle(vehicle) && hasUnstartedTask(vehicle, BATTERY_SWAP) && isInside(vehicle))
          .sort((a, b) => calculateDistance(place, a) - calculateDistance(place, b))
          .slice(0, missing);
        if (!revealed.length && !added.length) throwApiError(400, 'NO_JOBS_IN_THE_AREA');
        ids.push(...added.map(({vehicle_id}) => vehicle_id));
        return {
          vehicles: [...revealed, ...added].map(toListedVehicle),
          is_navigation_complete: isDone || (!added.length && swapped === revealed.length),
        };
      },
    }),
    createEndpointHandler(endpoints.chargerNavigationEnd, {
      body: navigationIdSchema,
      handle: ({state, user, body}) => {
        getRunningNavigation(state, user, body.navigation_id).is_ended = true;
      },
    }),
  ],
};
