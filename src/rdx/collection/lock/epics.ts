import {combineEpics} from 'redux-observable';
import {map} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {changeVehicleLockStateAction, lockAfterTestAsyncActions, unlockForTestAsyncActions} from './actions';
import {selectUnlockedUntil} from './selectors';

/**
 * Locks the vehicle if it's unlocked, and vice versa. If the unlock time is up, the vehicle may or may not have locked
 * itself, so send a lock request to be sure.
 */
const changeLockStateEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(changeVehicleLockStateAction),
    map(({payload: vehicle_uuid}) =>
      selectUnlockedUntil(state$.value, vehicle_uuid)
        ? lockAfterTestAsyncActions.request({vehicle_uuid})
        : unlockForTestAsyncActions.request({vehicle_uuid}),
    ),
  );

const unlockForTestEpic = createRequestEpic(unlockForTestAsyncActions, async ({vehicle_uuid}, {serverApi}) => {
  const response = await serverApi.rentalOrderCharger.vehicleUnlockForTest({vehicle_uuid});
  return {vehicle_uuid, unlockedUntil: response.unlocked_for_test_until};
});

const lockAfterTestEpic = createRequestEpic(lockAfterTestAsyncActions, async ({vehicle_uuid}, {serverApi}) => {
  await serverApi.rentalOrderCharger.vehicleLockAfterTest({vehicle_uuid});
  return {vehicle_uuid};
});

export const collectionUnlockForTestEpic = combineEpics(changeLockStateEpic, unlockForTestEpic, lockAfterTestEpic);
