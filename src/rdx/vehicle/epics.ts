import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {getVehicleParkingPhotoUrlAsyncAction, getVehicleRecentTrackAsyncAction} from './actions';
import {vehicleDetailsEpic} from './details/epics';
import {vehicleCableLockUnlockEpic, vehicleHelmetLockEpic, vehicleTakePhotoEpic} from './equipment/epics';
import {vehicleLockEpic} from './lock/epics';
import {stopRingingVehicleEpic, vehicleRingingEpic} from './ring/epics';
import {normaliseVehicleParkingPhoto} from './vehicleRecords';
import {watchFocusedVehicleEpic} from './watchFocusedVehicleEpic';

const getVehicleRecentTrackEpic = createRequestEpic(
  getVehicleRecentTrackAsyncAction,
  async ({vehicle_id}, {serverApi}) => {
    const {vehicle_recent_track} = await serverApi.rentalOrderCharger.vehicleGetRecentTrack({vehicle_id});
    return {vehicleId: vehicle_id, vehicleRecentTrack: vehicle_recent_track};
  },
);

const getVehicleParkingPhotoEpic = createRequestEpic(
  getVehicleParkingPhotoUrlAsyncAction,
  async ({vehicle_id}, {serverApi}) => {
    const {photo} = await serverApi.rentalUploader.chargerGetVehicleParkingPhoto({vehicle_id});
    return {vehicleId: vehicle_id, vehicleParkingPhoto: photo ? normaliseVehicleParkingPhoto(photo) : null};
  },
);

const vehicleParkingPhotoEpics = combineEpics(getVehicleParkingPhotoEpic);
const vehicleRecentTrackEpics = combineEpics(getVehicleRecentTrackEpic);

/**
 * Keep this order. Each action passes through the epics one after another, so reordering them would also reorder the
 * actions that they dispatch.
 */
export const vehicleEpic = combineEpics(
  watchFocusedVehicleEpic,
  vehicleDetailsEpic,
  vehicleLockEpic,
  vehicleRingingEpic,
  vehicleHelmetLockEpic,
  vehicleCableLockUnlockEpic,
  vehicleParkingPhotoEpics,
  vehicleRecentTrackEpics,
  stopRingingVehicleEpic,
  vehicleTakePhotoEpic,
);
