import {createAction, createAsyncAction} from '../helpers/actions';
import type {VehicleParkingPhoto, VehicleTrackPoints} from './vehicleRecords';

export const setSelectedVehicleAction = createAction<number>('@vehicle/SET_SELECTED_VEHICLE_ID');
export const removeSelectedVehicleAction = createAction('@vehicle/DELETE_SELECTED_VEHICLE_ID');

export const getVehicleRecentTrackAsyncAction = createAsyncAction<
  {vehicle_id: number},
  {vehicleId: number; vehicleRecentTrack: VehicleTrackPoints}
>({
  request: '@vehicle/REQUEST_VEHICLE_RECENT_TRACK_START',
  success: '@vehicle/REQUEST_VEHICLE_RECENT_TRACK_SUCCESS',
  failure: '@vehicle/REQUEST_VEHICLE_RECENT_TRACK_FAILURE',
});
export const getVehicleRecentTrackAction = (vehicleId: number) =>
  getVehicleRecentTrackAsyncAction.request({vehicle_id: vehicleId});

export const getVehicleParkingPhotoUrlAsyncAction = createAsyncAction<
  {vehicle_id: number},
  {vehicleId: number; vehicleParkingPhoto: VehicleParkingPhoto | null}
>({
  request: '@vehicle/REQUEST_VEHICLE_PARKING_PHOTO_URL_START',
  success: '@vehicle/REQUEST_VEHICLE_PARKING_PHOTO_URL_SUCCESS',
  failure: '@vehicle/REQUEST_VEHICLE_PARKING_PHOTO_URL_FAILURE',
});
export const getVehicleParkingPhotoAction = (vehicleId: number) =>
  getVehicleParkingPhotoUrlAsyncAction.request({vehicle_id: vehicleId});
