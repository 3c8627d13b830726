import type {UnknownAction} from 'redux';
import {filter, map, merge, take, takeWhile, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {ActionCreator} from '../../helpers/actions';
import {withInFlightFlag} from '../../helpers/createPollEpic';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsIsLoading} from '../details/selectors';
import {makeVehicleHandleForUuid} from '../vehicleHandles';
import type {LockFailure} from './actions';

interface PollVehicleDetailsUntilOptions {
  vehicleUuid: string;
  successActionCondition: (details: VehicleDetailsRecord) => boolean;
  successAction: ActionCreator<void>;
  failureAction: ActionCreator<LockFailure>;
  numberOfRetries?: number;
}

/** Polls the vehicle until it reports the expected change or the time is up. A failed request doesn't end the poll. */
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
    const vehicleHandle = makeVehicleHandleForUuid(vehicleUuid);

    const requests$ = timer(0, period).pipe(
      take(numberOfRetries),
      map(() => getVehicleDetailsAsyncAction.request({vehicleHandle, inBackground: true})),
      // Skip a tick while the previous check is in flight or while the worker is waiting for another vehicle. Otherwise,
      // this check would replace the pending request.
      withInFlightFlag(getVehicleDetailsAsyncAction, action$, state$),
      filter(([, isInFlight]) => !isInFlight && !selectVehicleDetailsIsLoading(state$.value)),
      map(([request]) => request),
    );
    const outcome$ = merge(
      action$.pipe(
        ofAction(getVehicleDetailsAsyncAction.success),
        filter(({payload: {details}}) => details.uuid === vehicleUuid && successActionCondition(details)),
        map(() => successAction()),
      ),
      timer(numberOfRetries * period).pipe(
        map(() => failureAction({response: {code: 0, message: 'VehicleLockUnlockUpdateError'}})),
      ),
    ).pipe(take(1));
    const isOver = (action: UnknownAction) => successAction.match(action) || failureAction.match(action);
    return merge(outcome$, requests$).pipe(takeWhile(action => !isOver(action), true));
  };
