import type {DriverProfile, ResponsibilityArea, ScheduleRule} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {createAction, createAsyncAction} from '../helpers/actions';

interface ScheduleRulePayload {
  schedule_rule_dto: ScheduleRule;
}

export const startPollingAreasWithSchedulesAction = createAction(
  '@responsibilityAreas/START_AREAS_WITH_SCHEDULES_POLLING',
);
export const stopPollingAreasWithSchedulesAction = createAction(
  '@responsibilityAreas/STOP_AREAS_WITH_SCHEDULES_POLLING',
);
export const getAreasWithSchedulesAsyncAction = createAsyncAction<void, {area_list: ResponsibilityArea[]}>(
  '@responsibilityAreas/GET_AREAS_WITH_SCHEDULES_REQUEST',
  // After leaving the feature, the worker may select another city. The response would then contain the wrong areas.
  {dropResponseOn: [stopPollingAreasWithSchedulesAction]},
);
export const dismissGetAreasWithSchedulesErrorAction = createAction(
  '@responsibilityAreas/DISMISS_GET_AREAS_WITH_SCHEDULES_ERROR',
);

export const clearCreateScheduleStateAction = createAction('@responsibilityAreas/DISMISS_CREATE_SCHEDULE_ERROR');
export const createScheduleAsyncAction = createAsyncAction<
  {area_id: number; charger_id: number} & ScheduleRulePayload,
  unknown
>('@responsibilityAreas/CREATE_SCHEDULE_REQUEST', {
  resetOn: [clearCreateScheduleStateAction],
  failureTitle: $tk.views.ResponsibilityAreaScheduleCreateScreen.screenTitle,
});

export const clearUpdateScheduleStateAction = createAction('@responsibilityAreas/DISMISS_UPDATE_SCHEDULE_ERROR');
export const updateScheduleAsyncAction = createAsyncAction<{schedule_id: number} & ScheduleRulePayload, unknown>(
  '@responsibilityAreas/UPDATE_SCHEDULE_REQUEST',
  {
    resetOn: [clearUpdateScheduleStateAction],
    failureTitle: $tk.views.ResponsibilityAreaScheduleUpdateScreen.screenTitle,
  },
);

export const clearRemoveScheduleStateAction = createAction('@responsibilityAreas/DISMISS_REMOVE_SCHEDULE_ERROR');
export const removeScheduleAsyncAction = createAsyncAction<{schedule_id: number}, {schedule_id: number}>(
  '@responsibilityAreas/REMOVE_SCHEDULE_REQUEST',
  {
    resetOn: [clearRemoveScheduleStateAction],
    failureTitle: $tk.views.ResponsibilityAreasScreen.schedules.removeConfirm.title,
  },
);

export const getDriversAsyncAction = createAsyncAction<void, {charger_profile_list: DriverProfile[]}>(
  '@responsibilityAreas/GET_DRIVERS_REQUEST',
);
export const dismissGetDriversErrorAction = createAction('@responsibilityAreas/DISMISS_GET_DRIVERS_ERROR');
