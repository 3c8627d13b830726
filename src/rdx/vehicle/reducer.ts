import {combineReducers} from 'redux';

import {type FocusedVehicleCode, keepStatePerVehicle, setFocusedVehicleAction} from '../helpers/focusedVehicle';
import {createReducer, keepPreviousIfEqual, on} from '../helpers/reducers';
import {
  getVehicleParkingPhotoUrlAsyncAction,
  getVehicleRecentTrackAsyncAction,
  removeSelectedVehicleAction,
  setSelectedVehicleAction,
} from './actions';
import {vehicleDetailsReducer} from './details/reducer';
import {vehicleCableLockUnlockReducer, vehicleHelmetLockReducer, vehicleTakePhotoReducer} from './equipment/reducer';
import {vehicleLockReducer} from './lock/reducer';
import {vehicleRingReducer} from './ring/reducer';
import type {VehicleParkingPhoto, VehicleTrackPoints} from './vehicleRecords';

const selectedVehicleReducer = createReducer<{id: number | null}>({id: null}, [
  on(setSelectedVehicleAction, (state, id) => keepPreviousIfEqual(state, {id})),
  on(removeSelectedVehicleAction, state => keepPreviousIfEqual(state, {id: null})),
]);

const getRecentTrackReducer = createReducer<Record<string, VehicleTrackPoints>>({}, [
  on(getVehicleRecentTrackAsyncAction.success, (tracks, {vehicleId, vehicleRecentTrack}) =>
    keepPreviousIfEqual(tracks, {...tracks, [vehicleId]: vehicleRecentTrack}),
  ),
]);

/** Parking photos, keyed by vehicle ID. Null if the backend has no photo. */
const getVehiclePhotoReducer = createReducer<Record<string, VehicleParkingPhoto | null>>({}, [
  on(getVehicleParkingPhotoUrlAsyncAction.success, (photos, {vehicleId, vehicleParkingPhoto}) =>
    keepPreviousIfEqual(photos, {...photos, [vehicleId]: vehicleParkingPhoto}),
  ),
]);

const focusedVehicleReducer = createReducer<{code?: FocusedVehicleCode}>({}, [
  on(setFocusedVehicleAction, (_, code) => ({code})),
]);

export const vehicleReducer = combineReducers({
  selectedVehicle: selectedVehicleReducer,
  focusedVehicle: focusedVehicleReducer,
  details: vehicleDetailsReducer,
  recentTracksById: getRecentTrackReducer,
  photosById: getVehiclePhotoReducer,
  vehicleRing: vehicleRingReducer,
  vehicleLock: keepStatePerVehicle(vehicleLockReducer),
  vehicleHelmetLock: keepStatePerVehicle(vehicleHelmetLockReducer),
  vehicleCableLock: vehicleCableLockUnlockReducer,
  vehicleTakePhoto: keepStatePerVehicle(vehicleTakePhotoReducer),
});
