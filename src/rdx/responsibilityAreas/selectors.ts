import {createSelector} from 'reselect';

import {getCityAreasCentroid} from '../cityArea/selectors';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

type RequestSliceName = keyof RootState['responsibilityAreas'];

const createIsInRequestStateSelector =
  (requestState: NetworkRequestState, slice: RequestSliceName) => (state: RootState) =>
    state.responsibilityAreas[slice].requestState === requestState;
const createErrorSelector = (slice: RequestSliceName) => (state: RootState) =>
  state.responsibilityAreas[slice].requestError ?? null;

export const selectAreasList = (state: RootState) => state.responsibilityAreas.areas.data;
export const selectIsAreasLoading = createIsInRequestStateSelector(NetworkRequestState.STARTED, 'areas');
export const selectAreAreasLoaded = (state: RootState) => state.responsibilityAreas.areas.isLoaded;
export const selectAreasError = createErrorSelector('areas');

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

export const selectIsCreateScheduleInProgress = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'createSchedule',
);
export const selectIsCreateScheduleSuccessful = createIsInRequestStateSelector(
  NetworkRequestState.SUCCESS,
  'createSchedule',
);
export const selectCreateScheduleError = createErrorSelector('createSchedule');

export const selectIsUpdateScheduleInProgress = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'updateSchedule',
);
export const selectIsUpdateScheduleSuccessful = createIsInRequestStateSelector(
  NetworkRequestState.SUCCESS,
  'updateSchedule',
);
export const selectUpdateScheduleError = createErrorSelector('updateSchedule');

export const selectIsRemoveScheduleInProgress = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'removeSchedule',
);
export const selectIsRemoveScheduleSuccessful = createIsInRequestStateSelector(
  NetworkRequestState.SUCCESS,
  'removeSchedule',
);
export const selectRemoveScheduleError = createErrorSelector('removeSchedule');

export const selectDriversList = (state: RootState) => state.responsibilityAreas.drivers.data;
export const selectIsDriversLoading = createIsInRequestStateSelector(NetworkRequestState.STARTED, 'drivers');
export const selectAreDriversLoaded = (state: RootState) => state.responsibilityAreas.drivers.isLoaded;
export const selectDriversError = createErrorSelector('drivers');
export const selectDriverById = createSelector(
  [selectDriversList, (_state: RootState, driverId: number) => driverId],
  (drivers, driverId) => drivers.find(({charger_id}) => charger_id === driverId),
);
