import type {EntityId} from '../../gen/didodoVazaz/records/freeForm';
import type {RevealedVehicles} from '../../gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {createAction, createAsyncAction} from '../helpers/actions';

interface WithNavigationId {
  navigation_id: EntityId;
}

export interface NavigationStartOptions {
  /** If this is 0, no navigation starts. */
  tasksNumber: number;
  /** Null or undefined for the whole city. */
  cityAreaId?: number | null;
}

/** Omitted options keep their previous values. */
export const initNavigationStartAction = createAction<Partial<NavigationStartOptions>>(
  '@tasksNavigation/INIT_NAVIGATION_START',
);
export const clearInitNavigationStartStateAction = createAction('@tasksNavigation/CLEAR_INIT_NAVIGATION_START_STATE');

export const clearStartNavigationStateAction = createAction('@tasksNavigation/CLEAR_START_STATE');
export const startNavigationAsyncAction = createAsyncAction<
  {tasks_to_complete: number; charger_responsibility_area_id?: number},
  WithNavigationId
>('@tasksNavigation/START_REQUEST', {resetOn: [clearStartNavigationStateAction]});

export const clearEndNavigationStateAction = createAction('@tasksNavigation/CLEAR_END_STATE');
export const endNavigationAsyncAction = createAsyncAction<WithNavigationId>('@tasksNavigation/END_REQUEST', {
  resetOn: [clearEndNavigationStateAction],
});

export const endActiveNavigationAction = createAction('@tasksNavigation/END_ACTIVE_NAVIGATION');
/**
 * Ends the running navigation without showing its end screen, because the worker has moved on. Does nothing if no
 * navigation is running.
 */
export const giveUpNavigationAction = createAction('@tasksNavigation/GIVE_UP');
export const clearActiveNavigationStateAction = createAction('@tasksNavigation/CLEAR_ACTIVE_NAVIGATION_STATE');
/** `vehicleId` is the vehicle that the worker leaves, if there is one. */
export const goToNextVehicleAction = createAction<{vehicleId?: number}>('@tasksNavigation/GO_TO_NEXT_VEHICLE');

export const startPollingActiveNavigationVehiclesAction = createAction('@tasksNavigation/GET_VEHICLES_POLLING_START');
export const stopPollingActiveNavigationVehiclesAction = createAction('@tasksNavigation/GET_VEHICLES_POLLING_STOP');

/**
 * After each of these actions, the navigation may be over or another one may be active. They therefore stop polling the
 * navigation's vehicles and drop the response to a pending vehicle request.
 */
export const navigationChangeActions = [
  stopPollingActiveNavigationVehiclesAction,
  startNavigationAsyncAction.success,
  endNavigationAsyncAction.success,
  clearEndNavigationStateAction,
  clearActiveNavigationStateAction,
  getTasksNavigationConfigurationAsyncAction.success,
] as const;
export const getVehiclesAsyncAction = createAsyncAction<WithNavigationId, RevealedVehicles>(
  '@tasksNavigation/GET_VEHICLES_REQUEST',
  {dropResponseOn: navigationChangeActions},
);
export const dismissGetVehiclesErrorAction = createAction('@tasksNavigation/DISMISS_GET_VEHICLES_ERROR');
