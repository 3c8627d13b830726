import {combineEpics} from 'redux-observable';
import {defer, map} from 'rxjs';

import {navigationService} from '../../../app/navigation/navigationService';
import {createRequestEpic} from '../../helpers/epics';
import {
  lockVehicleCableAsyncAction,
  lockVehicleHelmetAsyncAction,
  takePhotoAsyncAction,
  unlockVehicleCableAsyncAction,
  unlockVehicleHelmetAsyncAction,
} from './actions';

const unlockVehicleHelmetEpic = createRequestEpic(unlockVehicleHelmetAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleHelmetUnlock(payload),
);

const lockVehicleHelmetEpic = createRequestEpic(lockVehicleHelmetAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.vehicleHelmetLock(payload);
});

export const vehicleHelmetLockEpic = combineEpics(unlockVehicleHelmetEpic, lockVehicleHelmetEpic);

const createCableLockOrUnlockEpic = (
  asyncAction: typeof lockVehicleCableAsyncAction,
  operation: 'vehicleCableLockLock' | 'vehicleCableLockUnlock',
) =>
  createRequestEpic(
    asyncAction,
    (payload, {serverApi}) => defer(() => serverApi.rentalOrderCharger[operation](payload)).pipe(map(() => payload)),
    {
      // Use a separate key for each vehicle. Otherwise, a request for one vehicle would replace a pending request for
      // another.
      key: ({vehicle_uuid}) => vehicle_uuid,
      toFailure: (error, {vehicle_uuid}) => ({vehicle_uuid, error}),
    },
  );

export const vehicleCableLockUnlockEpic = combineEpics(
  createCableLockOrUnlockEpic(lockVehicleCableAsyncAction, 'vehicleCableLockLock'),
  createCableLockOrUnlockEpic(unlockVehicleCableAsyncAction, 'vehicleCableLockUnlock'),
);

const takePhotoEpic = createRequestEpic(
  takePhotoAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.vehicleAiModuleTakePhoto(payload),
  {
    // Navigate here, not in the request function. That function also completes after a newer request or a logout, when
    // the photo must not open.
    andThen: (_payload, _state, {response: {image_url: mediaUri}, isLate}) => {
      if (!isLate) {
        navigationService.navigate('MediaViewerScreen', {
          mediaList: [{mediaUri, titleIntlId: $tk.screenTitles.imageFromScooterCamera, timestamp: Date.now()}],
        });
      }
      return [];
    },
  },
);

export const vehicleTakePhotoEpic = combineEpics(takePhotoEpic);
