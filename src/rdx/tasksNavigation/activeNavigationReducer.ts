import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {EntityId} from '../../gen/didodoVazaz/records/freeForm';
import {isResponseLost} from '../../http/isResponseLost';
import {workerChangeActions} from '../../session/workerChangeActions';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {createReducer, createRequestFieldHandlers, keepIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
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
import {isNoTasksError} from './isNoTasksError';

export interface ActiveNavigationState {
  activeNavigationId: EntityId | null;
  /** Whose progress the other fields hold until the server tells whether it runs: after a login, a logout or a lost end. */
  leftNavigationId?: EntityId | null;
  /** The worker has ended it, but the server may not know: it is ended, not opened, when the server names it. */
  isGivenUp: boolean;
  isNavigationComplete: boolean | null;
  /** The last answer, in the server's order. */
  vehicles: readonly CollectableVehicle[];
  /** The worker has moved on from these. */
  servicedVehicleIds: ReadonlySet<number>;
  /** The batch being worked on. */
  currentVehicleIds: ReadonlySet<number>;
  /** All that wait in the queue. */
  nextVehicleIds: ReadonlySet<number>;
  /** Batches in the order in which they were revealed. */
  nextVehicleQueue: readonly (readonly number[])[];
  requestState: NetworkRequestState;
  requestError?: Error;
}

const initialState: ActiveNavigationState = {
  activeNavigationId: null,
  isGivenUp: false,
  isNavigationComplete: null,
  vehicles: [],
  servicedVehicleIds: new Set(),
  currentVehicleIds: new Set(),
  nextVehicleIds: new Set(),
  nextVehicleQueue: [],
  requestState: NetworkRequestState.NOT_REQUESTED,
};

/** An id never leaves because an answer lacks it. */
function processResponseVehicles(
  state: ActiveNavigationState,
  vehicles: readonly CollectableVehicle[],
): ActiveNavigationState {
  const {servicedVehicleIds, currentVehicleIds, nextVehicleIds, nextVehicleQueue} = state;
  const held = [servicedVehicleIds, currentVehicleIds, nextVehicleIds];
  const revealed = vehicles.map(({vehicle_id: id}) => id).filter(id => !held.some(ids => ids.has(id)));
  if (!revealed.length) return state;
  if (!currentVehicleIds.size && !nextVehicleIds.size) return {...state, currentVehicleIds: new Set(revealed)};
  return {
    ...state,
    nextVehicleIds: new Set([...nextVehicleIds, ...revealed]),
    nextVehicleQueue: [...nextVehicleQueue, revealed],
  };
}

function processGoToNextVehicleAction(
  state: ActiveNavigationState,
  {vehicleId}: {vehicleId: number},
): ActiveNavigationState {
  const servicedVehicleIds = new Set(state.servicedVehicleIds).add(vehicleId);
  const currentVehicleIds = new Set(state.currentVehicleIds);
  currentVehicleIds.delete(vehicleId);
  const [batch, ...nextVehicleQueue] = state.nextVehicleQueue;
  if (currentVehicleIds.size || !batch) return {...state, servicedVehicleIds, currentVehicleIds};
  const nextVehicleIds = new Set(state.nextVehicleIds);
  for (const id of batch) nextVehicleIds.delete(id);
  return {...state, servicedVehicleIds, currentVehicleIds: new Set(batch), nextVehicleIds, nextVehicleQueue};
}

/** Another one can begin; if the server still names this one, it goes on where it was. */
const leaveNavigation = ({
  activeNavigationId,
  leftNavigationId,
  requestError: _,
  ...state
}: ActiveNavigationState): ActiveNavigationState => ({
  ...state,
  activeNavigationId: null,
  leftNavigationId: activeNavigationId ?? leftNavigationId,
  vehicles: initialState.vehicles,
  requestState: NetworkRequestState.NOT_REQUESTED,
});

export const activeNavigationReducer = createReducer<ActiveNavigationState>(initialState, [
  ...createRequestFieldHandlers(initialState, getVehiclesAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
    dismissErrorOn: [dismissGetVehiclesErrorAction, stopPollingActiveNavigationVehiclesAction],
  }),
  on(getVehiclesAsyncAction.failure, (state, error) =>
    isNoTasksError(error) ? {...state, vehicles: initialState.vehicles} : state,
  ),
  on(getVehiclesAsyncAction.success, (state, {vehicles, is_navigation_complete}) =>
    processResponseVehicles(
      {
        ...state,
        isNavigationComplete: is_navigation_complete,
        vehicles: keepIfEqual(state.vehicles, vehicles),
      },
      vehicles,
    ),
  ),
  on(initNavigationStartAction, state => ({...state, isGivenUp: false})),
  // Without an id it is the one being started.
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
  on(clearActiveNavigationStateAction, () => initialState),
  on(endNavigationAsyncAction.failure, (state, error) => (isResponseLost(error) ? leaveNavigation(state) : state)),
  on(clearEndNavigationStateAction, state => ({...state, isGivenUp: true})),
  on(workerChangeActions, state => ({...leaveNavigation(state), isGivenUp: false})),
]);
