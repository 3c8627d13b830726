import isEqual from 'fast-deep-equal';
import {combineEpics} from 'redux-observable';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  of,
  startWith,
  switchMap,
  takeUntil,
  timer,
  withLatestFrom,
} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {vehicleStateAsyncActions} from '../../service/vehicleAndReports/actions';
import {deriveContextFromNavigationStack} from '../deriveContextFromNavigationStack';
import {selectSelectedVehicleId} from '../selectors';
import {makeVehicleHandleForId} from '../vehicleHandles';
import {
  getVehicleDetailsAction,
  getVehicleDetailsAsyncAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from './actions';
import {selectVehicleDetailsIsLoadingByHandle} from './selectors';

const {request, success, failure} = getVehicleDetailsAsyncAction;

const getVehicleDetailsRequestEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getVehicleDetailsAction),
    filter(({payload}) => !selectVehicleDetailsIsLoadingByHandle(state$.value, payload.vehicleHandle)),
    map(({payload}) => request(payload)),
  );

const getVehicleDetailsEpic: AppEpic = (action$, _state$, {serverApi}) =>
  action$.pipe(
    ofAction(request),
    switchMap(({payload: {vehicleHandle, isScanned, inBackground, isVehicleStateRequired}}) =>
      defer(() =>
        serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({
          vehicle_handle: vehicleHandle,
          is_scanned: isScanned,
          context: deriveContextFromNavigationStack(),
        }),
      ).pipe(
        mergeMap(details => [
          success({vehicleHandle, details}),
          ...(isVehicleStateRequired
            ? [vehicleStateAsyncActions.request({vehicle_handle: vehicleHandle, inBackground})]
            : []),
        ]),
        catchError((error: Error) => of(failure({vehicleHandle, error, inBackground}))),
      ),
    ),
  );

const pollVehiclesDetailsEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(pollVehicleDetailsStartAction),
    switchMap(({payload}) => {
      const selectedId = selectSelectedVehicleId(state$.value);
      const vehicleHandle = payload?.vehicleHandle ?? (selectedId ? makeVehicleHandleForId(selectedId) : undefined);
      if (!vehicleHandle) return EMPTY;
      const isSameVehicle = (handle: VehicleHandle) => isEqual(handle, vehicleHandle);
      const isRunning$ = merge(
        action$.pipe(
          ofAction(request),
          map(started => isSameVehicle(started.payload.vehicleHandle)),
        ),
        merge(action$.pipe(ofAction(success)), action$.pipe(ofAction(failure))).pipe(
          filter(ended => isSameVehicle(ended.payload.vehicleHandle)),
          map(() => false),
        ),
      ).pipe(startWith(selectVehicleDetailsIsLoadingByHandle(state$.value, vehicleHandle)));
      const period = payload?.period ?? appConfig.vehicleDetailsPollingInterval;
      return timer(payload?.dueTime ?? appConfig.vehicleDetailsPollingInterval, period).pipe(
        withLatestFrom(isRunning$),
        // A new request would drop the answer that is on its way, and with a slow network every one.
        filter(([, isRunning]) => !isRunning),
        map(() => request({vehicleHandle, isScanned: false, inBackground: true})),
        takeUntil(action$.pipe(ofAction(pollVehiclesDetailsStopAction))),
      );
    }),
  );

export const vehicleDetailsEpic = combineEpics(
  getVehicleDetailsRequestEpic,
  getVehicleDetailsEpic,
  pollVehiclesDetailsEpic,
);
