import mapValues from 'lodash/mapValues';
import type {Reducer} from 'redux';

import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {createReducer, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {replaceQrPlate} from '../../service/replaceQrPlate/actions';
import {vehicleStateForRepairResetStateAction} from '../../service/vehicleAndReports/actions';
import {
  getVehicleDetailsClearReferenceForMap,
  getVehicleDetailsReferenceForMap,
  makeVehicleHandleForUuid,
  serializeVehicleHandle,
} from '../vehicleHandles';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from './actions';

interface VehicleHandleRequestState {
  networkState: NetworkRequestState;
  error: Error | null;
}

export interface VehicleDetailsState {
  /** Latest details of every vehicle loaded since the last login or logout, keyed by vehicle ID. */
  detailsByIdentifierMap: Record<string, VehicleDetailsRecord>;
  /** Request state of each vehicle handle, keyed by the serialized handle. See `serializeVehicleHandle`. */
  detailsStateByHandleMap: Record<string, VehicleHandleRequestState>;
  /** Maps serialized vehicle handles to vehicle IDs. Null if the vehicle no longer has that handle. */
  handleReferenceMap: Record<string, number | null>;
  /** Serialized handle from the last foreground request. `networkState` and `error` refer to its vehicle. */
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

/**
 * Returns the ID of the vehicle with the given serialized handle. If the handle isn't an ID, returns null until the
 * vehicle has loaded.
 */
export function findVehicleIdByHandleKey(
  {handleReferenceMap}: VehicleDetailsState,
  key: string,
): string | number | null {
  return key.startsWith('ID:') ? key.slice(3) : (handleReferenceMap[key] ?? null);
}

/**
 * True if the request is for the vehicle that the worker is waiting for, or if they aren't waiting for any. Otherwise,
 * its result must not appear on the awaited vehicle's card.
 */
function isForAwaitedVehicle(
  state: VehicleDetailsState,
  key: string,
  vehicleId = findVehicleIdByHandleKey(state, key),
): boolean {
  const {awaitedKey} = state;
  if (awaitedKey === null || awaitedKey === key) return true;
  const awaitedId = findVehicleIdByHandleKey(state, awaitedKey);
  return awaitedId !== null && String(awaitedId) === String(vehicleId);
}

/**
 * Resets the request state of handles whose request was dropped or replaced by a newer one. These handles won't get a
 * response, so they would otherwise stay in the loading state forever.
 */
function resetReplacedHandleStates(
  state: VehicleDetailsState,
  newKey?: string,
): VehicleDetailsState['detailsStateByHandleMap'] {
  return mapValues(state.detailsStateByHandleMap, (handleState, key) => {
    if (key === newKey || handleState.networkState !== NetworkRequestState.STARTED) return handleState;
    const hasRecord = state.detailsByIdentifierMap[findVehicleIdByHandleKey(state, key) ?? ''];
    return {...handleState, networkState: hasRecord ? NetworkRequestState.SUCCESS : NetworkRequestState.NOT_REQUESTED};
  });
}

/** Applies the changes but keeps references to unchanged fields, so that polling doesn't cause re-renders. */
function change(state: VehicleDetailsState, changes: Partial<VehicleDetailsState>): VehicleDetailsState {
  const kept = mapValues(changes, (value, key) =>
    keepPreviousIfEqual<unknown>(state[key as keyof VehicleDetailsState], value),
  ) as Partial<VehicleDetailsState>;
  return keepPreviousIfEqual(state, {...state, ...kept});
}

export const vehicleDetailsReducer: Reducer<VehicleDetailsState> = createReducer(initialState, [
  on(vehicleStateForRepairResetStateAction, state =>
    change(state, {
      detailsStateByHandleMap: resetReplacedHandleStates(state),
      networkState: NetworkRequestState.NOT_REQUESTED,
    }),
  ),
  on(getVehicleDetailsAsyncAction.request, (state, {vehicleHandle, inBackground}) => {
    const key = serializeVehicleHandle(vehicleHandle);
    const networkState = inBackground
      ? (state.detailsStateByHandleMap[key]?.networkState ?? NetworkRequestState.SUCCESS)
      : NetworkRequestState.STARTED;
    // If the worker was waiting for another vehicle, this request has replaced theirs, so stop loading.
    const backgroundChanges = isForAwaitedVehicle(state, key)
      ? {error: null}
      : {networkState: NetworkRequestState.NOT_REQUESTED};
    return change(state, {
      detailsStateByHandleMap: {...resetReplacedHandleStates(state, key), [key]: {networkState, error: null}},
      ...(inBackground ? backgroundChanges : {awaitedKey: key, networkState: NetworkRequestState.STARTED, error: null}),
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
        [id]: keepPreviousIfEqual(state.detailsByIdentifierMap[id], details) ?? details,
      },
      detailsStateByHandleMap: {
        ...state.detailsStateByHandleMap,
        [key]: {networkState: NetworkRequestState.SUCCESS, error: null},
      },
      handleReferenceMap,
      // Use the updated `handleReferenceMap`. It may reveal that this is the vehicle that the worker requested by its
      // frame number.
      ...(isForAwaitedVehicle({...state, handleReferenceMap}, key, id) && {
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
      ...((!inBackground || isForAwaitedVehicle(state, key)) && {
        networkState: NetworkRequestState.ERROR,
        // If the vehicle has already loaded, a failed refresh must not replace its details with an error.
        error: inBackground && state.handleReferenceMap[key] ? null : error,
      }),
    });
  }),
  // Store the details under the new code, as if they had just been loaded. Otherwise, the repair card would have none
  // until its next refresh, because it looks them up by code.
  on(replaceQrPlate.success, (state, {uuid, replacedUuid}) => {
    const vehicleHandle = makeVehicleHandleForUuid(replacedUuid ?? '');
    const id = findVehicleIdByHandleKey(state, serializeVehicleHandle(vehicleHandle));
    const details = state.detailsByIdentifierMap[id ?? ''];
    return details
      ? vehicleDetailsReducer(state, getVehicleDetailsAsyncAction.success({vehicleHandle, details: {...details, uuid}}))
      : state;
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
