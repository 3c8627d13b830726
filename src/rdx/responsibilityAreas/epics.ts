import {combineEpics} from 'redux-observable';
import {map} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {createPollEpic} from '../helpers/createPollEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {
  createScheduleAsyncAction,
  getAreasWithSchedulesAsyncAction,
  getDriversAsyncAction,
  removeScheduleAsyncAction,
  startPollingAreasWithSchedulesAction,
  stopPollingAreasWithSchedulesAction,
  updateScheduleAsyncAction,
} from './actions';

/** The map reloads the areas itself when the worker comes back from a form, but a removal happens on the map. */
const refreshAreasWithSchedulesEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(removeScheduleAsyncAction.success),
    map(() => getAreasWithSchedulesAsyncAction.request()),
  );

const getAreasWithSchedulesEpic = createRequestEpic(getAreasWithSchedulesAsyncAction, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerResponsibilityAreaGetList({}),
);

const pollAreasWithSchedulesEpic = createPollEpic(getAreasWithSchedulesAsyncAction, {
  start: [startPollingAreasWithSchedulesAction],
  stop: [stopPollingAreasWithSchedulesAction],
  period: () => appConfig.cityAreasPollingInterval,
});

const createScheduleEpic = createRequestEpic(createScheduleAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleCreate(payload),
);

const updateScheduleEpic = createRequestEpic(updateScheduleAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleUpdate(payload),
);

const removeScheduleEpic = createRequestEpic(removeScheduleAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOperationUser.chargerResponsibilityAreaScheduleDeactivate(payload),
);

const getDriversEpic = createRequestEpic(getDriversAsyncAction, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerResponsibilityAreaGetChargerProfileList({filter: {}}),
);

export const responsibilityAreasEpic = combineEpics(
  refreshAreasWithSchedulesEpic,
  getAreasWithSchedulesEpic,
  pollAreasWithSchedulesEpic,
  createScheduleEpic,
  updateScheduleEpic,
  removeScheduleEpic,
  getDriversEpic,
);
