import {createAction, createAsyncAction} from '../helpers/actions';
import type {VehicleParkingPhoto, VehicleTrackPoints} from './vehicleRecords';

export const setSelectedVehicleAction = createAction<number>('@vehicle/SET_SELECTED_VEHICLE_ID');
export const removeSelectedVehicleAction = createAction('@vehicle/DELETE_SELECTED_VEHICLE_ID');

export const getVehicleRecentTrackAsyncAction = createAsyncAction<
  {vehicle_id: number},
  {vehicleId: number; vehicleRecentTrack: VehicleTrackPoints}
>('@vehicle/REQUEST_VEHICLE_RECENT_TRACK_START');
export const getVehicleRecentTrackAction = (vehicleId: number) =>
  getVehicleRecentTrackAsyncAction.request({vehicle_id: vehicleId});

export const getVehicleParkingPhotoUrlAsyncAction = createAsyncAction<
  {vehicle_id: number},
  {vehicleId: number; vehicleParkingPhoto: VehicleParkingPhoto | null}
>('@vehicle/REQUEST_VEHICLE_PARKING_PHOTO_URL_START');
export const getVehicleParkingPhotoAction = (vehicleId: number) =>
  getVehicleParkingPhotoUrlAsyncAction.request({vehicle_id: vehicleId});
