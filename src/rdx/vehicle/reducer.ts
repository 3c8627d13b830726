import {combineReducers} from 'redux';

import {type FocusedVehicle, keepStatePerVehicle, setFocusedVehicleAction} from '../helpers/focusedVehicle';
import {createReducer, keepIfEqual, on} from '../helpers/reducers';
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
  on(setSelectedVehicleAction, (state, id) => keepIfEqual(state, {id})),
  on(removeSelectedVehicleAction, state => keepIfEqual(state, {id: null})),
]);

const getRecentTrackReducer = createReducer<Record<string, VehicleTrackPoints>>({}, [
  on(getVehicleRecentTrackAsyncAction.success, (tracks, {vehicleId, vehicleRecentTrack}) =>
    keepIfEqual(tracks, {...tracks, [vehicleId]: vehicleRecentTrack}),
  ),
]);

/** Parking photos, keyed by vehicle ID. Null if the backend has no photo. */
const getVehiclePhotoReducer = createReducer<Record<string, VehicleParkingPhoto | null>>({}, [
  on(getVehicleParkingPhotoUrlAsyncAction.success, (photos, {vehicleId, vehicleParkingPhoto}) =>
    keepIfEqual(photos, {...photos, [vehicleId]: vehicleParkingPhoto}),
  ),
]);

const focusedVehicleReducer = createReducer<{code?: FocusedVehicle}>({}, [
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
