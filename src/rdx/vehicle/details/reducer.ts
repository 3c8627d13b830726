import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {createReducer, keepIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  getVehicleDetailsClearReferenceForMap,
  getVehicleDetailsReferenceForMap,
  serializeVehicleHandle,
} from '../vehicleHandles';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from './actions';

interface HandleRequestState {
  networkState: NetworkRequestState;
  error: Error | null;
}

export interface VehicleDetailsState {
  /** By vehicle id: the latest record of every vehicle received since the app started. */
  detailsByIdentifierMap: Record<string, VehicleDetailsRecord>;
  /** By handle key. */
  detailsStateByHandleMap: Record<string, HandleRequestState>;
  /** From handle key to vehicle id; null once the handle has moved to another vehicle. */
  handleReferenceMap: Record<string, number | null>;
  /** The handle that the worker waited for last; the two fields below are about its vehicle. */
  awaitedKey: string | null;
  networkState: NetworkRequestState;
  error: Error | null;
}

const initialState: VehicleDetailsState = {
  detailsByIdentifierMap: {},
  detailsStateByHandleMap: {},
  handleReferenceMap: {},
  awaitedKey: null,
  networkState: NetworkRequestState.NOT_REQUESTED,
  error: null,
};

/** An id leads to its vehicle by itself, every other handle by the reference that an answer made. */
export function findVehicleIdByKey({handleReferenceMap}: VehicleDetailsState, key: string): string | number | null {
  return key.startsWith('ID:') ? key.slice(3) : (handleReferenceMap[key] ?? null);
}

/** What happens to one vehicle in the background must not show on the card of another. */
function isAboutAnotherVehicle(
  state: VehicleDetailsState,
  key: string,
  vehicleId = findVehicleIdByKey(state, key),
): boolean {
  const {awaitedKey} = state;
  if (awaitedKey === null || awaitedKey === key) return false;
  const awaitedId = findVehicleIdByKey(state, awaitedKey);
  return awaitedId === null || String(awaitedId) !== String(vehicleId);
}

/** Only one request runs at a time: a new one leaves the handle before it without an answer. */
function resetReplacedHandles(
  state: VehicleDetailsState,
  newKey: string,
): VehicleDetailsState['detailsStateByHandleMap'] {
  const entries = Object.entries(state.detailsStateByHandleMap).map(([key, handleState]) => {
    if (key === newKey || handleState.networkState !== NetworkRequestState.STARTED) return [key, handleState];
    const hasRecord = state.detailsByIdentifierMap[findVehicleIdByKey(state, key) ?? ''];
    return [
      key,
      {...handleState, networkState: hasRecord ? NetworkRequestState.SUCCESS : NetworkRequestState.NOT_REQUESTED},
    ];
  });
  return Object.fromEntries(entries) as VehicleDetailsState['detailsStateByHandleMap'];
}

/** Keeps every part that the change leaves equal, so that a poll redraws nothing. */
function change(state: VehicleDetailsState, changes: Partial<VehicleDetailsState>): VehicleDetailsState {
  const kept = Object.entries(changes).map(([key, value]) => [
    key,
    keepIfEqual<unknown>(state[key as keyof VehicleDetailsState], value),
  ]);
  return keepIfEqual(state, {...state, ...(Object.fromEntries(kept) as Partial<VehicleDetailsState>)});
}

export const vehicleDetailsReducer = createReducer(initialState, [
  on(getVehicleDetailsAsyncAction.request, (state, {vehicleHandle, inBackground}) => {
    const key = serializeVehicleHandle(vehicleHandle);
    const networkState = inBackground
      ? (state.detailsStateByHandleMap[key]?.networkState ?? NetworkRequestState.SUCCESS)
      : NetworkRequestState.STARTED;
    return change(state, {
      detailsStateByHandleMap: {...resetReplacedHandles(state, key), [key]: {networkState, error: null}},
      ...(inBackground
        ? {error: isAboutAnotherVehicle(state, key) ? state.error : null}
        : {awaitedKey: key, networkState: NetworkRequestState.STARTED, error: null}),
    });
  }),
  on(getVehicleDetailsAsyncAction.success, (state, {vehicleHandle, details}) => {
    const key = serializeVehicleHandle(vehicleHandle);
    const {vehicle_id: id} = details;
    const previous = state.detailsByIdentifierMap[state.handleReferenceMap[key] ?? ''];
    const handleReferenceMap = {
      ...state.handleReferenceMap,
      ...(previous && getVehicleDetailsClearReferenceForMap(previous)),
      ...getVehicleDetailsReferenceForMap(details),
    };
    return change(state, {
      detailsByIdentifierMap: {
        ...state.detailsByIdentifierMap,
        [id]: keepIfEqual(state.detailsByIdentifierMap[id], details) ?? details,
      },
      detailsStateByHandleMap: {
        ...state.detailsStateByHandleMap,
        [key]: {networkState: NetworkRequestState.SUCCESS, error: null},
      },
      handleReferenceMap,
      // Only the answer may tell that the awaited frame number is this vehicle's.
      ...(!isAboutAnotherVehicle({...state, handleReferenceMap}, key, id) && {
        networkState: NetworkRequestState.SUCCESS,
        error: null,
      }),
    });
  }),
  on(getVehicleDetailsAsyncAction.failure, (state, {vehicleHandle, error, inBackground}) => {
    const key = serializeVehicleHandle(vehicleHandle);
    return change(state, {
      detailsStateByHandleMap: {
        ...state.detailsStateByHandleMap,
        [key]: {networkState: NetworkRequestState.ERROR, error},
      },
      ...(!(inBackground && isAboutAnotherVehicle(state, key)) && {
        networkState: NetworkRequestState.ERROR,
        // A failed refresh is no reason to hide what is known.
        error: inBackground && state.handleReferenceMap[key] ? null : error,
      }),
    });
  }),
  on(dismissVehicleDetailsError, (state, {vehicleHandle}) => {
    const key = vehicleHandle ? serializeVehicleHandle(vehicleHandle) : '';
    const handleState = state.detailsStateByHandleMap[key];
    return change(state, {
      ...(handleState && {
        detailsStateByHandleMap: {...state.detailsStateByHandleMap, [key]: {...handleState, error: null}},
      }),
      error: null,
    });
  }),
]);
