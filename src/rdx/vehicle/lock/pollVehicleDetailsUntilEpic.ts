import type {UnknownAction} from 'redux';
import {distinctUntilChanged, EMPTY, filter, map, merge, switchMap, takeWhile, timer, withLatestFrom} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {isCurrentAppStateBackground} from '../../appState/selectors';
import {watchWasPhoneLocked} from '../../appState/watchWasPhoneLocked';
import type {ActionCreator} from '../../helpers/actions';
import {watchIsInFlight} from '../../helpers/createPollEpic';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsIsLoading} from '../details/selectors';
import {makeVehicleHandleForUuid} from '../vehicleHandles';
import type {LockFailure} from './actions';

interface PollVehicleDetailsUntilOptions {
  vehicleUuid: string;
  /** `wasPhoneLocked` is true if the phone was locked for at least 10 seconds since the poll started. */
  successActionCondition: (details: VehicleDetailsRecord, wasPhoneLocked: boolean) => boolean;
  successAction: ActionCreator<void>;
  failureAction: ActionCreator<LockFailure>;
  numberOfRetries?: number;
}

/**
 * Polls the vehicle until it reports the expected change. Fails if the vehicle hasn't reported it by the time all checks
 * are done. A failed check doesn't end the poll.
 */
export const pollVehicleDetailsUntilEpic =
  ({
    vehicleUuid,
    successActionCondition,
    successAction,
    failureAction,
    numberOfRetries = 3,
  }: PollVehicleDetailsUntilOptions): AppEpic =>
  (action$, state$) => {
    const {unlockCountDownTimerBuffer: period} = appConfig;
    const request = {vehicleHandle: makeVehicleHandleForUuid(vehicleUuid), inBackground: true};

    // Timers stop while the phone is locked. Start over when the worker returns, because the last check is outdated.
    const ticks$ = state$.pipe(
      map(isCurrentAppStateBackground),
      distinctUntilChanged(),
      switchMap(isInBackground => (isInBackground ? EMPTY : timer(0, period))),
    );
    const requestsOrFailure$ = ticks$.pipe(
      // Skip a tick while the previous check is in flight or while the worker is waiting for another vehicle. Otherwise,
      // this check would replace the pending request.
      withLatestFrom(watchIsInFlight(getVehicleDetailsAsyncAction, action$, state$)),
      filter(([, isInFlight]) => !isInFlight(request) && !selectVehicleDetailsIsLoading(state$.value)),
      // Check at least twice, even if the first response is so slow that all other ticks were skipped. The vehicle may
      // report the change only after the first check.
      map(([tick], index) =>
        tick < numberOfRetries || index < 2
          ? getVehicleDetailsAsyncAction.request(request)
          : failureAction({response: {code: 0, message: 'VehicleLockUnlockUpdateError'}}),
      ),
    );
    const success$ = action$.pipe(
      ofAction(getVehicleDetailsAsyncAction.success),
      withLatestFrom(watchWasPhoneLocked(state$)),
      filter(
        ([{payload}, wasPhoneLocked]) =>
          payload.details.uuid === vehicleUuid && successActionCondition(payload.details, wasPhoneLocked),
      ),
      map(() => successAction()),
    );
    const isOver = (action: UnknownAction) => successAction.match(action) || failureAction.match(action);
    return merge(success$, requestsOrFailure$).pipe(takeWhile(action => !isOver(action), true));
  };
