import {combineEpics} from 'redux-observable';
import {defer, filter, map, mergeMap} from 'rxjs';

import {navigationService} from '../../../app/navigation/navigationService';
import {tellFailureAction} from '../../failures/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {selectVehicleInFront} from '../../helpers/vehicleInFront';
import {
  lockUnlockVehicleCableDismissErrorAction,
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

const createCableEpic = (
  asyncAction: typeof lockVehicleCableAsyncAction,
  operation: 'vehicleCableLockLock' | 'vehicleCableLockUnlock',
  titleIntlId: string,
) =>
  createRequestEpic(
    asyncAction,
    (payload, {serverApi}) => defer(() => serverApi.rentalOrderCharger[operation](payload)).pipe(map(() => payload)),
    {
      // Each vehicle waits for an answer of its own.
      key: ({vehicle_uuid}) => vehicle_uuid,
      toFailure: (error, {vehicle_uuid}) => ({vehicle_uuid, titleIntlId, error}),
    },
  );

const {lockCable, unlockCable} = $tk.views.ScooterMenu;
const lockVehicleCableEpic = createCableEpic(lockVehicleCableAsyncAction, 'vehicleCableLockLock', lockCable);
const unlockVehicleCableEpic = createCableEpic(unlockVehicleCableAsyncAction, 'vehicleCableLockUnlock', unlockCable);

/** A list of vehicles has no card that could tell it, and a card may have been left. */
const tellCableFailureEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(lockVehicleCableAsyncAction.failure),
    filter(({payload}) => selectVehicleInFront(state$.value) !== payload.vehicle_uuid),
    mergeMap(({payload: {vehicle_uuid, titleIntlId, error}}) => [
      lockUnlockVehicleCableDismissErrorAction({vehicle_uuid}),
      tellFailureAction({titleIntlId, names: [vehicle_uuid], error}),
    ]),
  );

export const vehicleCableLockUnlockEpic = combineEpics(
  lockVehicleCableEpic,
  unlockVehicleCableEpic,
  tellCableFailureEpic,
);

const takePhotoEpic = createRequestEpic(
  takePhotoAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.vehicleAiModuleTakePhoto(payload),
  {
    // Not in the promise: it goes on after a newer request or a logout.
    andThen: ({image_url: mediaUri}, _payload, _state, isLate) => {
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
