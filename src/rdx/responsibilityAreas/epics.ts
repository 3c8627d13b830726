import {combineEpics} from 'redux-observable';
import {filter, map, merge} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import type {ErrorResponse} from '../api/ErrorResponse';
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
import {selectIsCreateScheduleSuccessful, selectIsUpdateScheduleSuccessful} from './selectors';

const isScheduleGone = (error: Partial<ErrorResponse>) =>
  error.response?.message === 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_NOT_FOUND';

/**
 * The map reloads the areas itself when the worker comes back from a form. But a removal happens on the map, and a form
 * that was left early may be saved only after that reload.
 */
const refreshAreasWithSchedulesEpic: AppEpic = (action$, state$) =>
  merge(
    action$.pipe(ofAction(removeScheduleAsyncAction.success)),
    // An earlier removal whose answer got lost has worked: the list still shows the driver.
    action$.pipe(
      ofAction(removeScheduleAsyncAction.failure),
      filter(({payload}) => isScheduleGone(payload as Partial<ErrorResponse>)),
    ),
    action$.pipe(
      ofAction(createScheduleAsyncAction.success),
      filter(() => !selectIsCreateScheduleSuccessful(state$.value)),
    ),
    action$.pipe(
      ofAction(updateScheduleAsyncAction.success),
      filter(() => !selectIsUpdateScheduleSuccessful(state$.value)),
    ),
  ).pipe(map(() => getAreasWithSchedulesAsyncAction.request()));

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
