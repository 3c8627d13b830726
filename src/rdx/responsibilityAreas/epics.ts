import {combineEpics} from 'redux-observable';

import {appConfig} from '../../app/config/appConfig';
import type {DriverProfile, ResponsibilityArea, SchedulePeriod} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {requireResponseFields} from '../api/requireResponseFields';
import {createPollEpic} from '../helpers/createPollEpic';
import {createRequestEpic} from '../helpers/epics';
import type {RootState} from '../rootState';
import {
  createScheduleAsyncAction,
  getAreasWithSchedulesAsyncAction,
  getDriversAsyncAction,
  removeScheduleAsyncAction,
  startPollingAreasWithSchedulesAction,
  stopPollingAreasWithSchedulesAction,
  updateScheduleAsyncAction,
} from './actions';
import {selectAreaById, selectAreaByScheduleId, selectDriverById} from './selectors';

const createReloadAreasActions = () => [getAreasWithSchedulesAsyncAction.request()];

/**
 * The map reloads the areas when the worker returns from a form. If the response to the form's request arrives after
 * that, the areas must be reloaded again.
 */
const createReloadAreasActionsIfLate = (_payload: unknown, _state: RootState, {isLate}: {isLate: boolean}) =>
  isLate ? createReloadAreasActions() : [];

const getDriverAndAreaNames = (driver?: DriverProfile, area?: ResponsibilityArea): string[] => {
  const driverName = [driver?.charger_first_name, driver?.charger_last_name].filter(Boolean).join(' ');
  return [driverName, area?.name].filter(name => !!name) as string[];
};

function getScheduleTargetNames({schedule_id}: {schedule_id: number}, state: RootState): string[] {
  const area = selectAreaByScheduleId(state, schedule_id);
  return getDriverAndAreaNames(
    area?.area_schedules.find(({id}) => id === schedule_id),
    area,
  );
}

const getAreasWithSchedulesEpic = createRequestEpic(
  getAreasWithSchedulesAsyncAction,
  (_payload, {serverApi}) => serverApi.rentalOrderCharger.chargerResponsibilityAreaGetList({}),
  {check: response => requireResponseFields(response, 'area_list')},
);

const pollAreasWithSchedulesEpic = createPollEpic(getAreasWithSchedulesAsyncAction, {
  start: [startPollingAreasWithSchedulesAction],
  stop: [stopPollingAreasWithSchedulesAction],
  periodMs: () => appConfig.cityAreasPollingInterval,
});

/** Ignores fractions of a second, because the server may round them. */
const isSamePeriod = (a: SchedulePeriod, b: SchedulePeriod) =>
  Math.trunc(a.start_datetime ?? 0) === Math.trunc(b.start_datetime ?? 0) &&
  Math.trunc(a.end_datetime ?? 0) === Math.trunc(b.end_datetime ?? 0);

const createScheduleEpic = createRequestEpic(
  createScheduleAsyncAction,
  async (payload, {serverApi}) => {
    try {
      return await serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleCreate(payload);
    } catch (error) {
      if ((error as Error).message !== 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_OVERLAP') throw error;
      // The schedule may conflict with itself, if an earlier request has created it but the response was lost.
      const {area_list} = await serverApi.rentalOrderCharger.chargerResponsibilityAreaGetList({});
      const schedules = area_list.find(({id}) => id === payload.area_id)?.area_schedules ?? [];
      const isCreated = schedules.some(
        ({charger_id, schedule_rule_dto}) =>
          charger_id === payload.charger_id && isSamePeriod(schedule_rule_dto, payload.schedule_rule_dto),
      );
      if (!isCreated) throw error;
      return {};
    }
  },
  {
    getTargetNames: ({area_id, charger_id}, state) =>
      getDriverAndAreaNames(selectDriverById(state, charger_id), selectAreaById(state, area_id)),
    andThen: createReloadAreasActionsIfLate,
  },
);

const updateScheduleEpic = createRequestEpic(
  updateScheduleAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleUpdate(payload),
  {getTargetNames: getScheduleTargetNames, andThen: createReloadAreasActionsIfLate},
);

const removeScheduleEpic = createRequestEpic(
  removeScheduleAsyncAction,
  async (payload, {serverApi}) => {
    await serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleDeactivate(payload);
    return payload;
  },
  {getTargetNames: getScheduleTargetNames, andThen: createReloadAreasActions, reload: createReloadAreasActions},
);

const getDriversEpic = createRequestEpic(
  getDriversAsyncAction,
  (_payload, {serverApi}) => serverApi.rentalOrderCharger.chargerResponsibilityAreaGetChargerProfileList({filter: {}}),
  {check: response => requireResponseFields(response, 'charger_profile_list')},
);

export const responsibilityAreasEpic = combineEpics(
  getAreasWithSchedulesEpic,
  pollAreasWithSchedulesEpic,
  createScheduleEpic,
  updateScheduleEpic,
  removeScheduleEpic,
  getDriversEpic,
);
