import type {UnknownAction} from 'redux';
import {filter, map, merge, take, takeWhile, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {ActionCreator} from '../../helpers/actions';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction, refreshVehicleDetailsAction} from '../details/actions';
import {makeVehicleHandleForUuid, serializeVehicleHandle} from '../vehicleHandles';
import type {LockFailure} from './actions';

interface PollOptions {
  vehicleUuid: string;
  successActionCondition: (details: VehicleDetailsRecord) => boolean;
  successAction: ActionCreator<void>;
  failureAction: ActionCreator<LockFailure>;
  numberOfRetries?: number;
}

/** Asks for the vehicle until it shows the change that the backend has promised. */
export const pollVehicleDetailsUntilEpic =
  ({vehicleUuid, successActionCondition, successAction, failureAction, numberOfRetries = 3}: PollOptions): AppEpic =>
  action$ => {
    const {unlockCountDownTimerBuffer: period} = appConfig;
    const key = serializeVehicleHandle(makeVehicleHandleForUuid(vehicleUuid));

    const requests$ = timer(0, period).pipe(
      take(numberOfRetries),
      map(() => refreshVehicleDetailsAction(vehicleUuid)),
    );
    const outcome$ = merge(
      action$.pipe(
        ofAction(getVehicleDetailsAsyncAction.success),
        filter(({payload: {details}}) => details.uuid === vehicleUuid && successActionCondition(details)),
        map(() => successAction()),
      ),
      action$.pipe(
        ofAction(getVehicleDetailsAsyncAction.failure),
        filter(({payload}) => serializeVehicleHandle(payload.vehicleHandle) === key),
        map(({payload}) => failureAction(payload.error)),
      ),
      timer(numberOfRetries * period).pipe(
        map(() => failureAction({response: {code: 0, message: 'VehicleLockUnlockUpdateError'}})),
      ),
    ).pipe(take(1));
    const isOver = (action: UnknownAction) => successAction.match(action) || failureAction.match(action);
    return merge(outcome$, requests$).pipe(takeWhile(action => !isOver(action), true));
  };
