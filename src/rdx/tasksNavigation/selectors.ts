import {createSelector} from 'reselect';

import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';
import {isBatterySwapped} from './isBatterySwapped';

export const selectInitNavigationState = (state: RootState) => state.tasksNavigation.initNavigation;

const selectStartNavigationSlice = (state: RootState) => state.tasksNavigation.startNavigation;
export const selectIsNavigationStartRequestInProgress = (state: RootState) =>
  selectStartNavigationSlice(state).requestState === NetworkRequestState.STARTED;
export const selectNavigationStartRequestError = (state: RootState) => selectStartNavigationSlice(state).requestError;

const selectEndNavigationSlice = (state: RootState) => state.tasksNavigation.endNavigation;
export const selectIsNavigationEndRequestInProgress = (state: RootState) =>
  selectEndNavigationSlice(state).requestState === NetworkRequestState.STARTED;
export const selectNavigationEndRequestError = (state: RootState) => selectEndNavigationSlice(state).requestError;

/** True while a navigation is starting or ending. If that fails, stays true until the worker has dismissed the error. */
export const selectIsNavigationChangePending = (state: RootState) =>
  [selectStartNavigationSlice(state), selectEndNavigationSlice(state)].some(
    ({requestState}) => requestState === NetworkRequestState.STARTED || requestState === NetworkRequestState.ERROR,
  );

const selectActiveNavigationSlice = (state: RootState) => state.tasksNavigation.activeNavigation;
export const selectNavigationVehiclesRequestError = (state: RootState) =>
  selectActiveNavigationSlice(state).requestError;
export const selectActiveNavigationId = (state: RootState) => selectActiveNavigationSlice(state).activeNavigationId;
export const selectIsNavigationGivenUp = (state: RootState) => selectActiveNavigationSlice(state).isGivenUp;
export const selectActiveNavigationVehiclesList = (state: RootState) => selectActiveNavigationSlice(state).vehicles;
export const selectIsWaitingForVehicle = (state: RootState) => selectActiveNavigationSlice(state).isWaitingForVehicle;
export const selectServicedVehicleIds = (state: RootState) => selectActiveNavigationSlice(state).servicedVehicleIds;
const selectCurrentVehicleIds = (state: RootState) => selectActiveNavigationSlice(state).currentVehicleIds;

export const selectCurrentShownVehicles = createSelector(
  [selectActiveNavigationVehiclesList, selectCurrentVehicleIds],
  (vehicles, currentIds) => vehicles.filter(({vehicle_id: id}) => currentIds.has(id)),
);

/**
 * Vehicle that the worker leaves when they go to the next one while no card is open. That's one whose battery they have
 * swapped in the meantime, or else the one that they were led to.
 */
export const selectVehicleToLeave = (state: RootState) =>
  selectActiveNavigationVehiclesList(state).find(
    vehicle => isBatterySwapped(vehicle) && !selectServicedVehicleIds(state).has(vehicle.vehicle_id),
  ) ?? selectCurrentShownVehicles(state)[0];

/** True if there are more vehicles after the current one. */
export const selectActiveNavigationHasMoreVehicles = (state: RootState) =>
  selectCurrentVehicleIds(state).size > 1 || selectActiveNavigationSlice(state).nextVehicleIds.size > 0;

/** True if the server has reported that the navigation is complete, even if the worker is still at the last vehicle. */
export const selectAreNavigationTasksCompleted = (state: RootState) =>
  selectActiveNavigationSlice(state).isNavigationComplete === true;

export const selectIsActiveNavigationComplete = (state: RootState) => {
  const {isNavigationComplete, currentVehicleIds, nextVehicleIds} = selectActiveNavigationSlice(state);
  return isNavigationComplete === true && !currentVehicleIds.size && !nextVehicleIds.size;
};

/**
 * ID of the active navigation, or null if it's ending or has ended. `selectActiveNavigationId` keeps returning the ID
 * in that case, because the map and the end screen still need it.
 *
 * Compares the IDs, because a late response can contain the ended navigation again.
 */
export const selectRunningNavigationId = (state: RootState) => {
  const {requestState, requestPayload} = selectEndNavigationSlice(state);
  const id = selectActiveNavigationId(state);
  const isEnded = requestState === NetworkRequestState.SUCCESS && requestPayload?.navigation_id === id;
  return isEnded || selectIsNavigationEndRequestInProgress(state) ? null : id;
};
