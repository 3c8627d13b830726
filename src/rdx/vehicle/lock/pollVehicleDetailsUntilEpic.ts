import type {UnknownAction} from 'redux';
import {filter, map, merge, take, takeWhile, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {ActionCreator} from '../../helpers/actions';
import {withInFlightFlag} from '../../helpers/createPollEpic';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsByUuid, selectVehicleDetailsIsLoading} from '../details/selectors';
import {selectIsAnotherVehicleSelected} from '../selectors';
import {makeVehicleHandleForUuid, serializeVehicleHandle} from '../vehicleHandles';
import type {LockFailure} from './actions';

interface PollVehicleDetailsUntilOptions {
  vehicleUuid: string;
  successActionCondition: (details: VehicleDetailsRecord) => boolean;
  successAction: ActionCreator<void>;
  failureAction: ActionCreator<LockFailure>;
  numberOfRetries?: number;
}

/** Polls the vehicle until it reports the expected change, a request fails or the time is up. */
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
    const key = serializeVehicleHandle(vehicleHandle);

    const requests$ = timer(0, period).pipe(
      take(numberOfRetries),
      map(() => {
        const id = selectVehicleDetailsByUuid(state$.value, vehicleUuid)?.vehicle_id;
        const inBackground = selectIsAnotherVehicleSelected(state$.value, id);
        return getVehicleDetailsAsyncAction.request({vehicleHandle, ...(inBackground && {inBackground})});
      }),
      // Skip a tick while another request is in flight, unless that is a background refresh. Otherwise, this one could
      // replace the request for a vehicle that the worker has opened in the meantime.
      withInFlightFlag(getVehicleDetailsAsyncAction, action$, state$, ({inBackground = false}) => inBackground),
      filter(([, isInFlight]) => !isInFlight && !selectVehicleDetailsIsLoading(state$.value)),
      map(([request]) => request),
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
