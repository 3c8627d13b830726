import {combineEpics} from 'redux-observable';

import {appConfig} from '../../app/config/appConfig';
import type {DriverProfile, ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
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
import {selectAreaById, selectAreaOfSchedule, selectDriverById} from './selectors';

const loadAreas = () => [getAreasWithSchedulesAsyncAction.request()];

/** The map loads them itself when the worker comes back from a form, but one that was left early may be saved later. */
const loadAreasIfLate = (_answer: unknown, _payload: unknown, _state: RootState, isLate: boolean) =>
  isLate ? loadAreas() : [];

const getNames = (driver?: DriverProfile, area?: ResponsibilityArea): string[] => {
  const driverName = [driver?.charger_first_name, driver?.charger_last_name].filter(Boolean).join(' ');
  return [driverName, area?.name].filter(name => !!name) as string[];
};

function describeSchedule({schedule_id}: {schedule_id: number}, state: RootState): string[] {
  const area = selectAreaOfSchedule(state, schedule_id);
  return getNames(
    area?.area_schedules.find(({id}) => id === schedule_id),
    area,
  );
}

const getAreasWithSchedulesEpic = createRequestEpic(getAreasWithSchedulesAsyncAction, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerResponsibilityAreaGetList({}),
);

const pollAreasWithSchedulesEpic = createPollEpic(getAreasWithSchedulesAsyncAction, {
  start: [startPollingAreasWithSchedulesAction],
  stop: [stopPollingAreasWithSchedulesAction],
  period: () => appConfig.cityAreasPollingInterval,
});

const createScheduleEpic = createRequestEpic(
  createScheduleAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleCreate(payload),
  {
    about: ({area_id, charger_id}, state) =>
      getNames(selectDriverById(state, charger_id), selectAreaById(state, area_id)),
    andThen: loadAreasIfLate,
  },
);

const updateScheduleEpic = createRequestEpic(
  updateScheduleAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleUpdate(payload),
  {about: describeSchedule, andThen: loadAreasIfLate},
);

const removeScheduleEpic = createRequestEpic(
  removeScheduleAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleDeactivate(payload),
  {about: describeSchedule, andThen: loadAreas, reload: loadAreas},
);

const getDriversEpic = createRequestEpic(getDriversAsyncAction, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerResponsibilityAreaGetChargerProfileList({filter: {}}),
);

export const responsibilityAreasEpic = combineEpics(
  getAreasWithSchedulesEpic,
  pollAreasWithSchedulesEpic,
  createScheduleEpic,
  updateScheduleEpic,
  removeScheduleEpic,
  getDriversEpic,
);
