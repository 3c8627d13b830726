import {createSelector} from 'reselect';

import {getCityAreasCentroid} from '../cityArea/selectors';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectAreasList = (state: RootState) => state.responsibilityAreas.areas.data;
export const selectIsAreasLoading = (state: RootState) =>
  state.responsibilityAreas.areas.requestState === NetworkRequestState.STARTED;
export const selectAreAreasLoaded = (state: RootState) => state.responsibilityAreas.areas.isLoaded;
export const selectAreasError = (state: RootState) => state.responsibilityAreas.areas.requestError ?? null;

export const selectAreaById = createSelector(
  [selectAreasList, (_state: RootState, areaId: number) => areaId],
  (areas, areaId) => areas.find(({id}) => id === areaId),
);
export const selectAreaScheduleById = createSelector(
  [selectAreaById, (_state: RootState, _areaId: number, scheduleId: number) => scheduleId],
  (area, scheduleId) => area?.area_schedules.find(({id}) => id === scheduleId),
);
export const selectAreaByScheduleId = (state: RootState, scheduleId?: number) =>
  selectAreasList(state).find(({area_schedules}) => area_schedules.some(({id}) => id === scheduleId));
/** Returns a new object each time the areas are loaded, so that the map is centered again. */
export const selectAreasCentroid = createSelector([selectAreasList], getCityAreasCentroid);

export const selectIsCreateScheduleInProgress = (state: RootState) =>
  state.responsibilityAreas.createSchedule.requestState === NetworkRequestState.STARTED;
export const selectIsCreateScheduleSuccessful = (state: RootState) =>
  state.responsibilityAreas.createSchedule.requestState === NetworkRequestState.SUCCESS;
export const selectCreateScheduleError = (state: RootState) =>
  state.responsibilityAreas.createSchedule.requestError ?? null;

export const selectIsUpdateScheduleInProgress = (state: RootState) =>
  state.responsibilityAreas.updateSchedule.requestState === NetworkRequestState.STARTED;
export const selectIsUpdateScheduleSuccessful = (state: RootState) =>
  state.responsibilityAreas.updateSchedule.requestState === NetworkRequestState.SUCCESS;
export const selectUpdateScheduleError = (state: RootState) =>
  state.responsibilityAreas.updateSchedule.requestError ?? null;

export const selectIsRemoveScheduleInProgress = (state: RootState) =>
  state.responsibilityAreas.removeSchedule.requestState === NetworkRequestState.STARTED;
export const selectIsRemoveScheduleSuccessful = (state: RootState) =>
  state.responsibilityAreas.removeSchedule.requestState === NetworkRequestState.SUCCESS;
export const selectRemoveScheduleError = (state: RootState) =>
  state.responsibilityAreas.removeSchedule.requestError ?? null;

export const selectDriversList = (state: RootState) => state.responsibilityAreas.drivers.data;
export const selectIsDriversLoading = (state: RootState) =>
  state.responsibilityAreas.drivers.requestState === NetworkRequestState.STARTED;
export const selectAreDriversLoaded = (state: RootState) => state.responsibilityAreas.drivers.isLoaded;
export const selectDriversError = (state: RootState) => state.responsibilityAreas.drivers.requestError ?? null;
export const selectDriverById = createSelector(
  [selectDriversList, (_state: RootState, driverId: number) => driverId],
  (drivers, driverId) => drivers.find(({charger_id}) => charger_id === driverId),
);
