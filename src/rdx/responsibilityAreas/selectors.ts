import {createSelector} from 'reselect';

import {getCityAreasCentroid} from '../cityArea/selectors';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

type Slice = keyof RootState['responsibilityAreas'];

const isIn = (requestState: NetworkRequestState, slice: Slice) => (state: RootState) =>
  state.responsibilityAreas[slice].requestState === requestState;
const errorOf = (slice: Slice) => (state: RootState) => state.responsibilityAreas[slice].requestError ?? null;

export const selectAreasList = (state: RootState) => state.responsibilityAreas.areas.data;
export const selectIsAreasLoading = isIn(NetworkRequestState.STARTED, 'areas');
export const selectAreasError = errorOf('areas');

export const selectAreaById = createSelector(
  [selectAreasList, (_state: RootState, areaId: number) => areaId],
  (areas, areaId) => areas.find(({id}) => id === areaId),
);
export const selectAreaScheduleById = createSelector(
  [selectAreaById, (_state: RootState, _areaId: number, scheduleId: number) => scheduleId],
  (area, scheduleId) => area?.area_schedules.find(({id}) => id === scheduleId),
);
export const selectAreaOfSchedule = (state: RootState, scheduleId?: number) =>
  selectAreasList(state).find(({area_schedules}) => area_schedules.some(({id}) => id === scheduleId));
/** Another object for each loaded list. */
export const selectAreasCentroid = createSelector([selectAreasList], getCityAreasCentroid);

export const selectIsCreateScheduleInProgress = isIn(NetworkRequestState.STARTED, 'createSchedule');
export const selectIsCreateScheduleSuccessful = isIn(NetworkRequestState.SUCCESS, 'createSchedule');
export const selectCreateScheduleError = errorOf('createSchedule');

export const selectIsUpdateScheduleInProgress = isIn(NetworkRequestState.STARTED, 'updateSchedule');
export const selectIsUpdateScheduleSuccessful = isIn(NetworkRequestState.SUCCESS, 'updateSchedule');
export const selectUpdateScheduleError = errorOf('updateSchedule');

export const selectIsRemoveScheduleInProgress = isIn(NetworkRequestState.STARTED, 'removeSchedule');
export const selectIsRemoveScheduleSuccessful = isIn(NetworkRequestState.SUCCESS, 'removeSchedule');
export const selectRemoveScheduleError = errorOf('removeSchedule');

export const selectDriversList = (state: RootState) => state.responsibilityAreas.drivers.data;
export const selectIsDriversLoading = isIn(NetworkRequestState.STARTED, 'drivers');
export const selectIsDriversLoaded = (state: RootState) => state.responsibilityAreas.drivers.isLoaded;
export const selectDriversError = errorOf('drivers');
export const selectDriverById = createSelector(
  [selectDriversList, (_state: RootState, driverId: number) => driverId],
  (drivers, driverId) => drivers.find(({charger_id}) => charger_id === driverId),
);
