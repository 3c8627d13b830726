import {createSelector} from 'reselect';

import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectInitNavigationState = (state: RootState) => state.tasksNavigation.initNavigation;

const selectStart = (state: RootState) => state.tasksNavigation.startNavigation;
export const selectIsNavigationStartRequestInProgress = (state: RootState) =>
  selectStart(state).requestState === NetworkRequestState.STARTED;
export const selectNavigationStartRequestError = (state: RootState) => selectStart(state).requestError;

const selectEnd = (state: RootState) => state.tasksNavigation.endNavigation;
export const selectIsNavigationEndRequestInProgress = (state: RootState) =>
  selectEnd(state).requestState === NetworkRequestState.STARTED;
export const selectNavigationEndRequestError = (state: RootState) => selectEnd(state).requestError;

const selectActiveNavigation = (state: RootState) => state.tasksNavigation.activeNavigation;
export const selectNavigationVehiclesRequestError = (state: RootState) => selectActiveNavigation(state).requestError;
export const selectActiveNavigationId = (state: RootState) => selectActiveNavigation(state).activeNavigationId;
export const selectIsNavigationGivenUp = (state: RootState) => selectActiveNavigation(state).isGivenUp;
export const selectActiveNavigationVehiclesList = (state: RootState) => selectActiveNavigation(state).vehicles;
export const selectServicedVehicleIds = (state: RootState) => selectActiveNavigation(state).servicedVehicleIds;
const selectCurrentVehicleIds = (state: RootState) => selectActiveNavigation(state).currentVehicleIds;

export const selectCurrentShownVehicles = createSelector(
  [selectActiveNavigationVehiclesList, selectCurrentVehicleIds],
  (vehicles, currentIds) => vehicles.filter(({vehicle_id: id}) => currentIds.has(id)),
);

/** A single current vehicle is not more than the one at hand. */
export const selectActiveNavigationHasMoreVehicles = (state: RootState) =>
  selectCurrentVehicleIds(state).size > 1 || selectActiveNavigation(state).nextVehicleIds.size > 0;

export const selectIsActiveNavigationComplete = (state: RootState) => {
  const {isNavigationComplete, currentVehicleIds, nextVehicleIds} = selectActiveNavigation(state);
  return isNavigationComplete === true && !currentVehicleIds.size && !nextVehicleIds.size;
};

/** Null from its end on, though the map and the end screen still read it and a late configuration may name it again. */
export const selectRunningNavigationId = (state: RootState) => {
  const {requestState, requestPayload} = selectEnd(state);
  const id = selectActiveNavigationId(state);
  const isEnded = requestState === NetworkRequestState.SUCCESS && requestPayload?.navigation_id === id;
  return isEnded || selectIsNavigationEndRequestInProgress(state) ? null : id;
};
