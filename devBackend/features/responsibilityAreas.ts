import {z} from 'zod';

import {ChargerResponsibilityAreaScheduleState} from '../../src/gen/didodoVazaz/enums/ChargerResponsibilityAreaScheduleState';
import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import {RecurrenceMode} from '../../src/gen/didodoVazaz/enums/RecurrenceMode';
import {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {chargerEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/chargerEndpoints';
import {throwApiError} from '../apiError';
import {cities, findCity} from '../cities';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {getNowInSeconds} from '../getNowInSeconds';
import {getResponsibilityAreas} from '../groupByResponsibilityArea';
import {managerRoles as roles} from '../roles';
import type {User} from './users';

export interface StoredSchedule {
  area_id: number;
  charger_id: number;
  /** Unix timestamp in seconds. */
  start_datetime: number;
  /** Null if the schedule has no end. */
  end_datetime: number | null;
}

const {PENDING, ACTIVE, INACTIVE} = ChargerResponsibilityAreaScheduleState;
const SECONDS_PER_DAY = 86_400;

/** Start and end are in days from now. The area number is the last three digits of the area's ID. */
const scheduleSeeds: [areaNumber: number, chargerId: number, start: number, end: number | null][] = [
  [1, 107, -30, null],
  [2, 101, -2, 5],
  [2, 110, -20, -6],
  [2, 111, 4, 11],
  [3, 109, -1, null],
  [4, 101, -9, -2],
  [4, 112, -3, 4],
  [6, 113, 2, null],
];

function makeSampleSchedules(): StoredSchedule[] {
  // Start and end schedules on the hour, as people usually do.
  const hour = Math.floor(getNowInSeconds() / 3600) * 3600;
  return cities.flatMap(city =>
    scheduleSeeds.map(([area, charger_id, start, end]) => ({
      area_id: city.id * 1000 + area,
      charger_id,
      start_datetime: hour + start * SECONDS_PER_DAY,
      end_datetime: end === null ? null : hour + end * SECONDS_PER_DAY,
    })),
  );
}

function getScheduleState({start_datetime, end_datetime}: StoredSchedule) {
  if (start_datetime > getNowInSeconds()) return PENDING;
  return end_datetime !== null && end_datetime <= getNowInSeconds() ? INACTIVE : ACTIVE;
}

const toDriverFields = ({id, first_name, last_name}: Pick<User, 'id' | 'first_name' | 'last_name'>) => ({
  charger_id: id,
  charger_first_name: first_name,
  charger_last_name: last_name,
});

const isDriver = ({roles: own}: User) =>
  own.includes(ChargerType.CONTRACTOR) || own.includes(ChargerType.ADVANCED_CONTRACTOR);

const listSchedules = ({responsibility_schedules, users}: DevState, areaId: number) =>
  Object.entries(responsibility_schedules)
    .filter(([, {area_id}]) => area_id === areaId)
    .map(([id, schedule]) => {
      const {charger_id, start_datetime, end_datetime} = schedule;
      return {
        ...toDriverFields(users[charger_id] ?? {id: charger_id, first_name: '', last_name: ''}),
        id: Number(id),
        state: getScheduleState(schedule),
        schedule_rule_dto: {start_datetime, end_datetime},
      };
    });

const getScheduleById = ({responsibility_schedules}: DevState, id: number) =>
  responsibility_schedules[id] ?? throwApiError(400, 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_NOT_FOUND');

/**
 * Throws an API error if the period ends before it starts, or if the driver is already responsible for the area during
 * that time.
 */
function assertValidSchedulePeriod(
  {responsibility_schedules}: DevState,
  schedule: StoredSchedule,
  ownId?: number,
): void {
  const endOf = ({end_datetime}: StoredSchedule) => end_datetime ?? Infinity;
  if (endOf(schedule) <= schedule.start_datetime) throwApiError(400, 'INVALID_PERIOD');
  const overlaps = Object.entries(responsibility_schedules).some(
    ([id, other]) =>
      Number(id) !== ownId &&
      other.area_id === schedule.area_id &&
      other.charger_id === schedule.charger_id &&
      other.start_datetime < endOf(schedule) &&
      schedule.start_datetime < endOf(other),
  );
  if (overlaps) throwApiError(400, 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_OVERLAP');
}

const schedule_id = z.number();
const schedule_rule_dto = z.object({
  start_datetime: z.number(),
  end_datetime: z.number().nullable(),
  type: z.literal(RecurrenceMode.ONE_OFF),
  timezone: z.string(),
});

export const responsibilityAreas: BackendFeature = {
  seed: () => ({
    responsibility_schedules: Object.fromEntries(makeSampleSchedules().map((schedule, index) => [index + 1, schedule])),
  }),
  handlers: [
    createEndpointHandler(chargerEndpoints.chargerResponsibilityAreaGetList, {
      roles,
      body: z.strictObject({}),
      handle: ({state, query}) => {
        const city = findCity(query);
        return {
          area_list: getResponsibilityAreas(state, city).map(({id, name, index, icon, display_style}) => ({
            id,
            name,
            index: index === undefined ? undefined : Number(index),
            icon: icon && {lat: icon.lat, lng: icon.lng},
            // Areas are translucent on the map, but the list shows their color as a solid badge.
            display_style: {fill_color: display_style.icon_color},
            area_schedules: listSchedules(state, id),
          })),
        };
      },
    }),
    createEndpointHandler(chargerEndpoints.chargerResponsibilityAreaGetChargerProfileList, {
      roles,
      body: z.object({filter: z.strictObject({})}),
      handle: ({state, query}) => {
        const city = findCity(query);
        const drivers = Object.values(state.users).filter(
          user => isDriver(user) && user.cities.some(({id}) => id === city.id),
        );
        return {charger_profile_list: drivers.map(toDriverFields)};
      },
    }),
    createEndpointHandler(endpoints.chargerResponsibilityAreaScheduleCreate, {
      roles,
      body: z.object({area_id: z.number(), charger_id: z.number(), schedule_rule_dto}),
      handle: ({state, body: {area_id, charger_id, schedule_rule_dto: rule}}) => {
        const driver = state.users[charger_id];
        if (state.city_areas[area_id]?.type !== RentalCityAreaType.CHARGER_RESPONSIBILITY)
          throwApiError(400, 'NOT_EXISTS');
        if (!driver || !isDriver(driver)) throwApiError(400, 'NOT_EXISTS');
        const {start_datetime, end_datetime} = rule;
        const schedule = {area_id, charger_id, start_datetime, end_datetime};
        assertValidSchedulePeriod(state, schedule);
        state.responsibility_schedules[getNextId(state.responsibility_schedules)] = schedule;
      },
    }),
    createEndpointHandler(endpoints.chargerResponsibilityAreaScheduleUpdate, {
      roles,
      body: z.object({schedule_id, schedule_rule_dto}),
      handle: ({state, body: {schedule_id: id, schedule_rule_dto: rule}}) => {
        const {start_datetime, end_datetime} = rule;
        const schedule = {...getScheduleById(state, id), start_datetime, end_datetime};
        assertValidSchedulePeriod(state, schedule, id);
        state.responsibility_schedules[id] = schedule;
      },
    }),
    createEndpointHandler(endpoints.chargerResponsibilityAreaScheduleDeactivate, {
      roles,
      body: z.object({schedule_id}),
      handle: ({state, body: {schedule_id: id}}) => {
        getScheduleById(state, id);
        delete state.responsibility_schedules[id];
      },
    }),
  ],
};
