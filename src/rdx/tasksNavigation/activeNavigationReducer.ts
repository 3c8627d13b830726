import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {EntityId} from '../../gen/didodoVazaz/records/freeForm';
import type {RevealedVehicles} from '../../gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {isResponseLost} from '../../http/isResponseLost';
import {workerChangeActions} from '../../session/workerChangeActions';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {setSelectedVehicleAction} from '../vehicle/actions';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {
  clearActiveNavigationStateAction,
  clearEndNavigationStateAction,
  dismissGetVehiclesErrorAction,
  endActiveNavigationAction,
  endNavigationAsyncAction,
  getVehiclesAsyncAction,
  goToNextVehicleAction,
  initNavigationStartAction,
  startNavigationAsyncAction,
  stopPollingActiveNavigationVehiclesAction,
} from './actions';
import {isBatterySwapped} from './isBatterySwapped';
import {isNoTasksError} from './isNoTasksError';

export interface ActiveNavigationSlice {
  activeNavigationId: EntityId | null;
  /**
   * Navigation that may still be running after a login or logout, or after the response to an end request was lost. The
   * other fields keep its progress until the server reports whether it's still active.
   */
  leftNavigationId?: EntityId | null;
  /**
   * True if the worker has ended the navigation, but the server may not know yet. If the server still reports it as
   * active, the app ends it instead of opening it.
   */
  isGivenUp: boolean;
  isNavigationComplete: boolean | null;
  /** Vehicles from the last response, in the server's order. Their tasks can be newer than that response. */
  vehicles: readonly CollectableVehicle[];
  /**
   * Vehicles that the app no longer leads to. Each press on "Go to next vehicle" adds the vehicle that the worker leaves
   * and all others whose battery has been swapped.
   */
  servicedVehicleIds: ReadonlySet<number>;
  /** Vehicles in the current batch. */
  currentVehicleIds: ReadonlySet<number>;
  /** All vehicles in `nextVehicleQueue`, as a set for fast lookups. */
  nextVehicleIds: ReadonlySet<number>;
  /** Upcoming batches, in the order in which the server revealed them. */
  nextVehicleQueue: readonly (readonly number[])[];
  /** True from the start, and again after each press on "Go to next vehicle", until a vehicle's card opens. */
  isWaitingForVehicle: boolean;
  requestState: NetworkRequestState;
  requestError?: Error;
}

const initialState: ActiveNavigationSlice = {
  activeNavigationId: null,
  isGivenUp: false,
  isNavigationComplete: null,
  vehicles: [],
  servicedVehicleIds: new Set(),
  currentVehicleIds: new Set(),
  nextVehicleIds: new Set(),
  nextVehicleQueue: [],
  isWaitingForVehicle: true,
  requestState: NetworkRequestState.NOT_REQUESTED,
};

/**
 * Removes the task lists if all of them are empty although the navigation isn't complete. In that case, the server
 * doesn't list any tasks, so an empty list doesn't mean that the vehicle's battery has been swapped.
 */
const removeEmptyTaskLists = ({vehicles, is_navigation_complete}: RevealedVehicles): readonly CollectableVehicle[] =>
  !is_navigation_complete && vehicles.every(({tasks}) => tasks?.length === 0)
    ? vehicles.map(({tasks: _, ...vehicle}) => vehicle)
    : vehicles;

/** Adds newly revealed vehicles. Known vehicles are kept, even if they're missing from the response. */
function processResponseVehicles(
  state: ActiveNavigationSlice,
  vehicles: readonly CollectableVehicle[],
): ActiveNavigationSlice {
  const {servicedVehicleIds, currentVehicleIds, nextVehicleIds, nextVehicleQueue} = state;
  const knownIdSets = [servicedVehicleIds, currentVehicleIds, nextVehicleIds];
  const revealed = vehicles.map(({vehicle_id: id}) => id).filter(id => !knownIdSets.some(ids => ids.has(id)));
  if (!revealed.length) return state;
  if (!currentVehicleIds.size && !nextVehicleIds.size) return {...state, currentVehicleIds: new Set(revealed)};
  return {
    ...state,
    nextVehicleIds: new Set([...nextVehicleIds, ...revealed]),
    nextVehicleQueue: [...nextVehicleQueue, revealed],
  };
}

/**
 * Moves on from the given vehicle and from all others whose battery has been swapped. Drops vehicles that the server no
 * longer lists, for example because a customer is riding them. If the server lists them again, they are added as new
 * ones.
 */
function processGoToNextVehicleAction(
  state: ActiveNavigationSlice,
  {vehicleId}: {vehicleId?: number},
): ActiveNavigationSlice {
  const servicedVehicleIds = new Set(state.servicedVehicleIds);
  const remainingIds = new Set<number>();
  for (const vehicle of state.vehicles) {
    const {vehicle_id: id} = vehicle;
    if (id === vehicleId || isBatterySwapped(vehicle)) servicedVehicleIds.add(id);
    else remainingIds.add(id);
  }
  const [current, ...nextVehicleQueue] = [[...state.currentVehicleIds], ...state.nextVehicleQueue]
    .map(batch => batch.filter(id => remainingIds.has(id)))
    .filter(batch => batch.length > 0);
  return {
    ...state,
    servicedVehicleIds,
    currentVehicleIds: new Set(current),
    nextVehicleIds: new Set(nextVehicleQueue.flat()),
    nextVehicleQueue,
    isWaitingForVehicle: true,
  };
}

/**
 * Makes room for another navigation, but keeps the progress of this one. If the server later reports that this
 * navigation is still active, it continues where it left off.
 */
const withoutActiveNavigation = ({
  activeNavigationId,
  leftNavigationId,
  requestError: _,
  ...state
}: ActiveNavigationSlice): ActiveNavigationSlice => ({
  ...state,
  activeNavigationId: null,
  leftNavigationId: activeNavigationId ?? leftNavigationId,
  vehicles: initialState.vehicles,
  requestState: NetworkRequestState.NOT_REQUESTED,
});

export const activeNavigationReducer = createReducer<ActiveNavigationSlice>(initialState, [
  ...createRequestFieldHandlers(initialState, getVehiclesAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
    dismissErrorOn: [dismissGetVehiclesErrorAction, stopPollingActiveNavigationVehiclesAction],
  }),
  on(getVehiclesAsyncAction.failure, (state, error) =>
    isNoTasksError(error) ? {...state, vehicles: initialState.vehicles} : state,
  ),
  on(getVehiclesAsyncAction.success, (state, response) =>
    processResponseVehicles(
      {
        ...state,
        isNavigationComplete: response.is_navigation_complete,
        vehicles: keepPreviousIfEqual(state.vehicles, removeEmptyTaskLists(response)),
      },
      response.vehicles,
    ),
  ),
  // The details show a battery swap earlier than the next poll. The worker may go to the next vehicle before that.
  on(getVehicleDetailsAsyncAction.success, (state, {details: {vehicle_id, vehicle_tasks: tasks}}) => {
    const isOutdated = (vehicle: CollectableVehicle) =>
      vehicle.vehicle_id === vehicle_id && !isBatterySwapped(vehicle) && isBatterySwapped({vehicle_id, tasks});
    return state.vehicles.some(isOutdated)
      ? {...state, vehicles: state.vehicles.map(vehicle => (isOutdated(vehicle) ? {...vehicle, tasks} : vehicle))}
      : state;
  }),
  on(initNavigationStartAction, state => ({...state, isGivenUp: false})),
  // A navigation that is still starting has no ID yet, so it can't be ended. Mark it as canceled, so that the app ends
  // it once it has started.
  on(endActiveNavigationAction, state =>
    state.activeNavigationId === null ? {...initialState, isGivenUp: true} : state,
  ),
  on(startNavigationAsyncAction.success, ({isGivenUp}, {navigation_id}) => ({
    ...initialState,
    isGivenUp,
    activeNavigationId: navigation_id,
  })),
  on(getTasksNavigationConfigurationAsyncAction.success, (state, configuration) => {
    const activeNavigationId = configuration?.active_navigation_id || null;
    const {leftNavigationId, isGivenUp} = state;
    if (leftNavigationId) {
      return activeNavigationId === leftNavigationId
        ? {...state, leftNavigationId: null, activeNavigationId}
        : {...initialState, activeNavigationId};
    }
    return activeNavigationId === state.activeNavigationId ? state : {...initialState, isGivenUp, activeNavigationId};
  }),
  on(goToNextVehicleAction, processGoToNextVehicleAction),
  on(setSelectedVehicleAction, state => (state.isWaitingForVehicle ? {...state, isWaitingForVehicle: false} : state)),
  on(clearActiveNavigationStateAction, () => initialState),
  on(endNavigationAsyncAction.failure, (state, error) =>
    isResponseLost(error) ? withoutActiveNavigation(state) : state,
  ),
  on(clearEndNavigationStateAction, state => ({...state, isGivenUp: true})),
  on(workerChangeActions, state => ({
    ...withoutActiveNavigation(state),
    isGivenUp: false,
    isWaitingForVehicle: true,
  })),
]);
