import {combineEpics} from 'redux-observable';
import {catchError, defer, EMPTY, filter, map, mergeMap, of, switchMap, take, takeUntil, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {type AppEpic, ofAction, runLatestRequest} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsIsLoading} from '../details/selectors';
import {makeVehicleHandleForId} from '../vehicleHandles';
import {isVehicleUnlocked} from '../vehicleRecords';
import {type LockFailure, lockVehicleAsyncAction, unlockVehicleAsyncAction} from './actions';
import {pollVehicleDetailsUntilEpic} from './pollVehicleDetailsUntilEpic';

const {unlockCountDownTimerBuffer: buffer} = appConfig;

/**
 * Reloads the vehicle when the time for which it was unlocked is up. Retries a few times, because the vehicle may take
 * a while to report that it's locked.
 */
const reloadVehicleDetailsAfterUnlockEpic: AppEpic = (action$, state$) => {
  const {success, failure} = getVehicleDetailsAsyncAction;
  const detailsLoaded$ = action$.pipe(ofAction(success));
  const detailsRequestEnded$ = action$.pipe(ofAction(success, failure));
  return detailsLoaded$.pipe(
    mergeMap(({payload: {details}}) => {
      if (!isVehicleUnlocked(details)) return EMPTY;
      const timeLeft = details.unlocked_for_test_until! * 1000 - Date.now();
      if (timeLeft < -3 * buffer) return EMPTY;
      const {vehicle_id: id} = details;
      return timer(timeLeft < 0 ? buffer : timeLeft).pipe(
        // Wait for a pending request to complete. Otherwise, this one would replace it while the worker is waiting for
        // the response.
        switchMap(() => (selectVehicleDetailsIsLoading(state$.value) ? detailsRequestEnded$.pipe(take(1)) : of(null))),
        map(() =>
          getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(id), inBackground: true}),
        ),
        takeUntil(detailsLoaded$.pipe(filter(({payload}) => payload.details.vehicle_id === id))),
      );
    }),
  );
};

/** Sends a lock or unlock command, then polls the vehicle until it reports the change. */
const createLockOrUnlockEpic =
  <Request extends {vehicleUuid: string}>(
    asyncAction: AsyncActionCreators<Request, void, LockFailure>,
    call: (payload: Request, api: EpicDependencies['serverApi']['rentalOrderCharger']) => Promise<unknown>,
    successActionCondition: (details: VehicleDetailsRecord, wasPhoneLocked: boolean) => boolean,
  ): AppEpic =>
  (action$, state$, dependencies) =>
    runLatestRequest(asyncAction, action$, state$, payload =>
      defer(() => call(payload, dependencies.serverApi.rentalOrderCharger)).pipe(
        mergeMap(() =>
          pollVehicleDetailsUntilEpic({
            vehicleUuid: payload.vehicleUuid,
            successActionCondition,
            successAction: asyncAction.success,
            failureAction: asyncAction.failure,
          })(action$, state$, dependencies),
        ),
        catchError((error: Error) => of(asyncAction.failure(error))),
        map(action => [action]),
      ),
    );

const lockVehicleEpic = createLockOrUnlockEpic(
  lockVehicleAsyncAction,
  ({vehicleUuid: vehicle_uuid, vehicleState}, api) =>
    vehicleState === VehicleState.OPERATIONAL
      ? api.vehicleLockAfterTest({vehicle_uuid})
      : api.serviceLockAfterTest({vehicle_uuid}),
  details => !isVehicleUnlocked(details),
);

const unlockVehicleEpic = createLockOrUnlockEpic(
  unlockVehicleAsyncAction,
  ({vehicleUuid: vehicle_uuid, vehicleState, toPark}, api) =>
    vehicleState === VehicleState.OPERATIONAL
      ? api.vehicleUnlockForTest({vehicle_uuid, ...(toPark !== undefined && {to_park: toPark})})
      : api.serviceUnlockForTest({vehicle_uuid}),
  // While the phone was locked, the time for which the vehicle was unlocked may have run out.
  (details, wasPhoneLocked) => wasPhoneLocked || isVehicleUnlocked(details),
);

export const vehicleLockEpic = combineEpics(reloadVehicleDetailsAfterUnlockEpic, lockVehicleEpic, unlockVehicleEpic);
