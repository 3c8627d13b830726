import {z} from 'zod';

import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {calculateDistance} from '../../src/utils/calculateDistance';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {findCity} from '../findCity';
import {makeAreaTest} from '../makeAreaTest';
import {nextId} from '../nextId';
import {refuse} from '../refuse';
import {hasOpenWork, openTasksOf} from '../vehicles/filterVehicles';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import type {User} from './users';
import {toListed} from './vehicles';

interface Navigation {
  id: number;
  user_id: number;
  tasks_to_complete: number;
  charger_responsibility_area_id?: number;
  revealed_vehicle_ids: number[];
  is_ended: boolean;
}

declare module '../devState' {
  interface DevState {
    /** By id: the guided rounds of battery swaps. */
    navigations: Record<string, Navigation>;
  }
}

const REVEALED_AT_ONCE = 2;

export const findRunningNavigation = ({navigations: all}: DevState, {id}: User) =>
  Object.values(all).find(({user_id, is_ended}) => user_id === id && !is_ended);

function getRunningNavigation(state: DevState, user: User, id: number | string): Navigation {
  const found = findRunningNavigation(state, user);
  return found && String(found.id) === String(id) ? found : refuse(400, 'NOT_EXISTS');
}

const isSwapped = (vehicle: StoredVehicle) =>
  !openTasksOf(vehicle).some(({task_type}) => task_type === VehicleTaskType.BATTERY_SWAP);

const waitsForSwap = (vehicle: StoredVehicle) =>
  hasOpenWork(vehicle) &&
  openTasksOf(vehicle).some(
    ({task_type, state}) => task_type === VehicleTaskType.BATTERY_SWAP && state === VehicleTaskState.OPENED,
  );

const ofNavigation = z.object({navigation_id: z.union([z.number(), z.string()])});

export const navigations: Feature = {
  seed: () => ({navigations: {}}),
  answers: [
    answer(endpoints.chargerNavigationStart, {
      body: z.object({
        tasks_to_complete: z.number().int().min(1),
        charger_responsibility_area_id: z.number().optional(),
      }),
      handle: ({state, user, body}) => {
        if (findRunningNavigation(state, user)) refuse(400, 'CHARGER_ALREADY_HAS_OPEN_BATTERY_SWAP_SESSION');
        const {charger_responsibility_area_id: areaId} = body;
        if (areaId !== undefined && !state.city_areas[areaId]) refuse(400, 'NOT_EXISTS');
        const id = nextId(state.navigations);
        state.navigations[id] = {id, user_id: user.id, ...body, revealed_vehicle_ids: [], is_ended: false};
        return {navigation_id: id};
      },
    }),
    answer(endpoints.chargerNavigationGetRevealedVehicles, {
      body: ofNavigation,
      handle: ({state, user, query, body}) => {
        const navigation = getRunningNavigation(state, user, body.navigation_id);
        const {revealed_vehicle_ids: ids, charger_responsibility_area_id: areaId, tasks_to_complete} = navigation;
        const revealed = ids.flatMap(id => state.vehicles[id] ?? []);
        const swapped = revealed.filter(isSwapped).length;
        const isDone = swapped >= tasks_to_complete;

        const city = findCity(state, query);
        const area = areaId === undefined ? undefined : state.city_areas[areaId];
        const isInside = area ? makeAreaTest(area) : () => true;
        const place = query.gps_lat ? {lat: Number(query.gps_lat), lng: Number(query.gps_lng)} : city.centre;
        const missing = isDone ? 0 : Math.max(0, REVEALED_AT_ONCE * (swapped + 1) - revealed.length);
        const added = Object.values(state.vehicles)
          .filter(vehicle => vehicle.city_name === city.name && !ids.includes(vehicle.vehicle_id))
          .filter(vehicle => waitsForSwap(vehicle) && isInside(vehicle))
          .sort((a, b) => calculateDistance(place, a) - calculateDistance(place, b))
          .slice(0, missing);
        if (!revealed.length && !added.length) refuse(400, 'NO_JOBS_IN_THE_AREA');
        ids.push(...added.map(({vehicle_id}) => vehicle_id));
        return {
          vehicles: [...revealed, ...added].map(toListed),
          is_navigation_complete: isDone || (!added.length && swapped === revealed.length),
        };
      },
    }),
    answer(endpoints.chargerNavigationEnd, {
      body: ofNavigation,
      handle: ({state, user, body}) => {
        getRunningNavigation(state, user, body.navigation_id).is_ended = true;
      },
    }),
  ],
};
